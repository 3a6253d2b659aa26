/*
 * Copies a component's settings by reflection onto another of exactly the same runtime type. Only
 * public instance properties and fields declared by that type are copied; inherited ones keep the
 * destination's values. Objects they refer to are shared, not cloned.
 */
using System.Reflection;

namespace Convoy.Game;

public static class ComponentExtensions
{
    const BindingFlags k_own_settings = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    /// <summary>Adds a copy of the component, with the settings that its own type declares.</summary>
    public static T? AddComponent<T>(this Node target, T source) where T : Component =>
        GetCopyOf((T)target.Add(source.GetType()), source);

    public static T? GetCopyOf<T>(this T destination, T source) where T : Component
    {
        var type = source.GetType();
        // Compares runtime types, not T, so a subclass of the source's type is refused too.
        if (destination.GetType() != type)
        {
            Log.Error($"The type \"{destination.GetType().FullName}\" of \"{destination}\" "
                + $"does not match the type \"{type.FullName}\" of \"{source}\"!");
            return null;
        }
        foreach (var property in type.GetProperties(k_own_settings))
        {
            if (property.GetMethod is not { IsPublic: true } || property.SetMethod is not { IsPublic: true }) continue;
            try { property.SetValue(destination, property.GetValue(source)); }
            catch (TargetInvocationException) { }                   // a property whose setter throws keeps its value
        }
        // Runs after the properties, so public fields end with the source's values even if a
        // setter changed them.
        foreach (var field in type.GetFields(k_own_settings)) field.SetValue(destination, field.GetValue(source));
        return destination;
    }
}
