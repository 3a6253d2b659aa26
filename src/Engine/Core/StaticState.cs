using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Convoy.Engine;

/// <summary>
/// Resets the game's static fields when a world ends, so that tests and benchmarks can run many games in one process. A field
/// gets its initial value back, a singleton is constructed again, and a read-only collection that began empty is cleared.
/// </summary>
public static class StaticState
{
    static readonly HashSet<Assembly> tracked = [];
    static readonly List<Action> resets = [];

    /// <summary>Records the initial values. Call it before any code of the assembly has changed them.</summary>
    public static void Track(Assembly assembly)
    {
        if (!tracked.Add(assembly)) return;
        foreach (var field in FieldsOf(assembly))
            if (ResetFor(field) is { } reset) resets.Add(reset);
    }

    /// <summary>The static fields that belong to a world, including those of generic base classes.</summary>
    public static IEnumerable<FieldInfo> FieldsOf(Assembly assembly) => assembly.GetTypes()
        .SelectMany(type => WithBases(type).Where(level => level.Assembly == assembly))
        .Distinct()
        .Where(type => !type.ContainsGenericParameters && !IsGenerated(type))
        .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        .Where(field => !field.IsLiteral && !field.IsDefined(typeof(KeptAcrossWorldsAttribute)));

    internal static void Restore()
    {
        foreach (var reset in resets) reset();
    }

    static Action? ResetFor(FieldInfo field)
    {
        object? initial = field.GetValue(null);
        if (field.IsInitOnly)
        {
            if (initial is not IEnumerable items || items.GetEnumerator().MoveNext()) return null;
            return initial.GetType().GetMethod("Clear", Type.EmptyTypes)?.CreateDelegate<Action>(initial);
        }
        if (initial is null or ValueType or string or Delegate or Array) return () => field.SetValue(null, initial);
        return () => field.SetValue(null, Activator.CreateInstance(initial.GetType(), nonPublic: true));
    }

    static IEnumerable<Type> WithBases(Type type)
    {
        for (var level = type; level is not null; level = level.BaseType) yield return level;
    }

    static bool IsGenerated(Type type) =>
        type.Name.StartsWith('<') || type.IsDefined(typeof(CompilerGeneratedAttribute)) || type.DeclaringType is { } outer && IsGenerated(outer);
}
