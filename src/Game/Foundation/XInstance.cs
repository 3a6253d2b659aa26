namespace Convoy.Game;

/// <summary>
/// Host objects: named objects that survive every scene load and carry the framework's singletons, at most one component of each type.
/// The host "instance" also carries this component, which runs one-shot waits.
/// </summary>
public sealed class XInstance : Component
{
    const string k_default_name = "instance";

    static readonly Dictionary<string, Dictionary<Type, Component>> mn_s_s = [];
    static readonly Dictionary<string, Node> go_s = [];

    public static XInstance? getInstance(bool isCreate) => getInstance<XInstance>(isCreate);

    public static T? getInstance<T>(bool isCreate) where T : Component, new() => getInstance<T>(k_default_name, isCreate);

    /// <summary>The component of that type on the host object. The host itself is always created.</summary>
    public static T? getInstance<T>(string a_name, bool isCreate) where T : Component, new()
    {
        var found = getMn<T>(a_name);
        return found == null && isCreate ? addMn<T>(a_name) : found;
    }

    public static T? getMn<T>(string a_name) where T : Component
    {
        var mn_s = getMnS(a_name);
        if (!mn_s.TryGetValue(typeof(T), out var found)) return null;
        if (found != null) return (T)found;
        mn_s.Remove(typeof(T));
        return null;
    }

    public static T? addMn<T>(string a_name) where T : Component, new()
    {
        if (!mn_s_s.TryGetValue(a_name, out var mn_s) || mn_s.ContainsKey(typeof(T)) || go_s[a_name] == null) return null;
        var added = go_s[a_name].Add<T>();
        mn_s[typeof(T)] = added;
        return added;
    }

    /// <summary>The components on a host object by their type.</summary>
    public static Dictionary<Type, Component> getMnS(string a_name)
    {
        if (mn_s_s.TryGetValue(a_name, out var mn_s) && go_s[a_name] != null) return mn_s;
        var host = new Node(a_name);
        host.Persist();
        go_s[a_name] = host;
        return mn_s_s[a_name] = [];
    }

    /// <summary>Runs the callback once after the wait. Unlike a delayed call it survives scene loads.</summary>
    public static Routine StartInvokeAfter(Action? cb, float time, bool is_realtime) =>
        getInstance(true)!.StartRoutine(InvokeAfter(cb, time, is_realtime));

    public static void StopInvokeAfter(Routine? handle) => handle?.Stop();

    static IEnumerator<Wait> InvokeAfter(Action? cb, float time, bool is_realtime)
    {
        yield return is_realtime ? Wait.RealSeconds(time) : Wait.Seconds(time);
        cb?.Invoke();
    }
}
