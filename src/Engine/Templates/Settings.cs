/*
 * Finds by reflection what can be set on a type, and keeps the list for each type after the first
 * request. Of builds it from DeclaredBy, level by level; Find looks up a name from a file in it,
 * and Copy uses it to carry values from one object to another.
 */
using System.Reflection;

namespace Convoy.Engine;

/// <summary>The settings of each type, inherited ones included.</summary>
static class Settings
{
    static readonly Dictionary<Type, Setting[]> known = [];

    public static Setting[] Of(Type type)
    {
        if (known.TryGetValue(type, out var found)) return found;
        var settings = new List<Setting>();
        // Goes from the type up to its bases and inserts each level in front, so inherited
        // settings come first. A name declared again in a derived class hides that of the base.
        for (var level = type; level != typeof(Component) && level != typeof(object) && level is not null; level = level.BaseType)
            settings.InsertRange(0, DeclaredBy(level).Where(setting => settings.TrueForAll(below => below.Name != setting.Name)));
        // The loop stops before Component, so Enabled is added by hand, as the last setting.
        if (type.IsSubclassOf(typeof(Component))) settings.Add(new Setting(typeof(Component).GetProperty(nameof(Component.Enabled))!));
        return known[type] = [.. settings];
    }

    /// <summary>Those that a file can fill, for messages.</summary>
    public static string Names(Type type) =>
        string.Join(", ", Of(type).Where(setting => setting.CopyMode != CopyMode.None).Select(setting => setting.Name));

    /// <summary>
    /// The target must have the source's type or derive from it, since the settings are those of
    /// the source.
    /// </summary>
    public static void Copy(object from, object to)
    {
        foreach (var setting in Of(from.GetType()))
        {
            if (setting.CopyMode == CopyMode.None) continue;
            try
            {
                object? value = setting.Get(from);
                // A getter or setter that throws costs only its own setting; the error is logged
                // and the others are still copied.
                setting.Set(to, setting.CopyMode == CopyMode.Same ? value : Copies.Of(value));
            }
            catch (TargetInvocationException fault) { Log.Error($"copy of {setting.Name} of {from}", fault.InnerException!); }
        }
    }

    /// <summary>The case of the first letter does not matter: "order" finds Order.</summary>
    public static Setting? Find(Type type, string name)
    {
        // Kept as second choice while the search goes on, because an exact match further down
        // wins.
        Setting? near = null;
        foreach (var setting in Of(type))
        {
            if (setting.Name == name) return setting;
            if (setting.Name.Length == name.Length && setting.Name.AsSpan(1).SequenceEqual(name.AsSpan(1))
                && char.ToLowerInvariant(setting.Name[0]) == char.ToLowerInvariant(name[0])) near = setting;
        }
        return near;
    }

    static IEnumerable<Setting> DeclaredBy(Type type)
    {
        // The attribute is not inherited here: it removes the members this class declares, while
        // base and derived classes are judged by their own.
        if (type.IsDefined(typeof(LiveAttribute), false)) yield break;
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        foreach (var field in type.GetFields(own))
            if (!field.IsInitOnly && !field.IsDefined(typeof(LiveAttribute))) yield return new Setting(field);
        foreach (var property in type.GetProperties(own))
            if (property.GetMethod is { IsPublic: true } && property.SetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0
                && !property.IsDefined(typeof(LiveAttribute))) yield return new Setting(property);
    }
}
