namespace Convoy.Game;

public static partial class XTools
{
    const string k_pool = "ClonePoolEff_";

    /// <summary>Logged once per path: some templates are requested on every shot.</summary>
    static readonly HashSet<string> missing = [];

    /// <summary>By template path, so that asking for an effect builds no string.</summary>
    static readonly Dictionary<string, string> poolNames = [];

    /// <summary>An active copy beside the source, with the same name.</summary>
    public static Node Clone(Node source)
    {
        var copy = Node.Clone(source, source.Parent);
        copy.Active = true;
        return copy;
    }

    /// <summary>An active copy of the template at the scene's root, or null when there is no such template.</summary>
    public static Node? Clone(string path)
    {
        var template = Resources.Template(path);
        if (template == null)
        {
            if (missing.Add(path)) Log.Warning($"there is no template '{path}'");
            return null;
        }
        var copy = Clone(template);
        foreach (var canvas in copy.GetAllBelow<Canvas>())
            if (canvas.Node.Get<CanvasScaler>() != null && canvas.Node.Get<UiRaycaster>() != null) canvas.Camera = Camera.Main;
        return copy;
    }

    /// <summary>An effect that ends by itself after the time in its template.</summary>
    /// <param name="is_hide">Hide it at its end instead of destroying it.</param>
    public static Node? CloneEffect(string path, bool is_hide, Action? callback) => Armed(Clone(path), is_hide, callback);

    public static Node? CloneEffect(Node? source, bool is_hide, Action? callback) =>
        source == null ? null : Armed(Clone(source), is_hide, callback);

    /// <summary>
    /// An effect from its pool, to which it returns at its end. The caller places it. After a scene load a kept reference
    /// may be dead; after the end it may belong to another user.
    /// </summary>
    public static Node? ClonePoolEff(string path, Action? callback = null)
    {
        if (!poolNames.TryGetValue(path, out string? pool)) poolNames[path] = pool = k_pool + path;
        var effect = XPoolMgr.instance.Pop<Node>(pool).Alive() ?? Clone(path);
        if (effect == null) return null;
        var marker = effect.GetOrAdd<ParticleSystemTime>();
        if (marker.pool is null) (marker.pool, marker.scale) = (pool, effect.LocalScale);
        effect.LocalScale = marker.scale;                           // it keeps the size of its last parent when it is detached
        (marker.is_in_pool, effect.Active) = (false, true);
        LaterDestroyEffect(marker, true, callback);
        return effect;
    }

    /// <summary>Reschedules the end of an effect.</summary>
    public static void LaterDestroyEffect(ParticleSystemTime marker, bool is_hide, Action? callback)
    {
        XLater.Cancel(marker.iT);
        marker.iT = 0;
        marker.cb = callback;
        marker.is_hide = is_hide;
        if (marker.time > 0) marker.iT = XLater.Do(marker.TimeUp, marker.time, marker.is_realtime);
    }

    /// <summary>Shows a hidden effect again and reschedules its end.</summary>
    public static void LaterDestroyEffect(Node? effect)
    {
        var marker = Marker(effect);
        if (marker == null) return;
        marker.Node.Active = true;
        LaterDestroyEffect(marker, marker.is_hide, marker.cb);
    }

    /// <summary>Ends an effect now.</summary>
    public static void DestroyEffect(Node? effect)
    {
        var marker = Marker(effect);
        if (marker == null) return;
        XLater.Cancel(marker.iT);
        marker.iT = 0;
        if (marker.is_hide)
        {
            marker.Node.SetParent(null);
            marker.Node.Active = false;
        }
        else marker.Node.Destroy();
        if (marker.is_in_pool) return;                              // ended twice: two users must never get the same object
        marker.is_in_pool = marker.pool is not null;
        marker.cb?.Invoke();
        if (marker.pool is not null) XPoolMgr.instance.Push(marker.pool, effect);
    }

    /// <summary>Stops all emitters in the tree; live particles play out.</summary>
    public static void StopEffect(Node effect)
    {
        foreach (var particles in effect.GetAllBelow<Particles>(inactiveToo: true)) particles.Stop();
    }

    static ParticleSystemTime? Marker(Node? effect) => effect == null ? null : effect.Get<ParticleSystemTime>();

    static Node? Armed(Node? effect, bool is_hide, Action? callback)
    {
        if (effect == null) return null;
        LaterDestroyEffect(effect.GetOrAdd<ParticleSystemTime>(), is_hide, callback);
        return effect;
    }
}
