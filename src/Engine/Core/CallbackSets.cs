/*
 * Finds by reflection which per-frame callbacks a component type overrides and keeps the answer
 * per type, so that Lifecycle can put a waking component only into the update lists it needs.
 */
using System.Reflection;

namespace Convoy.Engine;

static class CallbackSets
{
    static readonly Dictionary<Type, CallbackSet> known = [];

    public static CallbackSet Of(Type type)
    {
        if (known.TryGetValue(type, out var set)) return set;
        if (Overrides(type, nameof(Component.Update))) set |= CallbackSet.Update;
        if (Overrides(type, nameof(Component.LateUpdate))) set |= CallbackSet.LateUpdate;
        if (Overrides(type, nameof(Component.OnTriggerEnter), typeof(Collider))
            || Overrides(type, nameof(Component.OnTriggerStay), typeof(Collider))
            || Overrides(type, nameof(Component.OnTriggerExit), typeof(Collider))) set |= CallbackSet.Trigger;
        return known[type] = set;
    }

    /// <summary>
    /// An override inherited from an intermediate class counts too, as only Component's own
    /// declaration is ruled out.
    /// </summary>
    static bool Overrides(Type type, string method, params Type[] parameters) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, parameters)!.DeclaringType != typeof(Component);
}
