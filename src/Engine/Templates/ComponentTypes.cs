using System.Reflection;

namespace Convoy.Engine;

/// <summary>The component classes that templates name. The engine's own are known; other projects register theirs at the start.</summary>
public static class ComponentTypes
{
    static readonly HashSet<Assembly> assemblies = [];
    static readonly Dictionary<string, HashSet<Type>> byName = new(StringComparer.Ordinal);

    static ComponentTypes() => Register(typeof(Component).Assembly);

    public static void Register(Assembly assembly)
    {
        if (!assemblies.Add(assembly)) return;
        foreach (var type in assembly.GetTypes())
            if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsGenericTypeDefinition) Register(type);
    }

    public static void Register(Type type)
    {
        if (!byName.TryGetValue(type.Name, out var types)) byName[type.Name] = types = [];
        types.Add(type);
    }

    /// <summary>Throws <see cref="FormatException"/> with the reason when there is not exactly one.</summary>
    internal static Type Find(string name)
    {
        if (!byName.TryGetValue(name, out var types)) throw new FormatException($"unknown component '{name}'");
        return types.Count == 1 ? types.First()
            : throw new FormatException($"'{name}' matches several components: {string.Join(", ", types.Select(type => type.FullName))}");
    }
}
