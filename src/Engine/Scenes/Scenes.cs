namespace Convoy.Engine;

/// <summary>The loaded scene, the objects that survive loads, and the way from one scene to the next.</summary>
public static class Scenes
{
    static readonly List<Node> roots = [], lasting = [];
    static SceneLoad? loading;

    /// <summary>Name of the loaded scene, empty before the first.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>Root objects of the loaded scene.</summary>
    public static IReadOnlyList<Node> Roots => roots;

    /// <summary>Root objects that survive loads.</summary>
    public static IReadOnlyList<Node> Lasting => lasting;

    /// <summary>
    /// Loads the scene of that name in place of the present one. The old objects end, and the new ones are made, in the
    /// first frame after the load is ready and allowed.
    /// </summary>
    public static SceneLoad Load(string name) => loading = new SceneLoad(name);

    /// <summary>All active components of a type, in tree order.</summary>
    public static List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var root in roots) root.CollectBelow(found);
        foreach (var root in lasting) root.CollectBelow(found);
        return found;
    }

    public static T? Find<T>() where T : class
    {
        foreach (var root in roots)
            if (root.GetBelow<T>() is { } found) return found;
        foreach (var root in lasting)
            if (root.GetBelow<T>() is { } found) return found;
        return null;
    }

    internal static Node? FindActive(string name)
    {
        foreach (var root in roots)
            if (root.FindActiveBelow(name) is { } found) return found;
        foreach (var root in lasting)
            if (root.FindActiveBelow(name) is { } found) return found;
        return null;
    }

    internal static void AddRoot(Node node) => roots.Add(node);

    internal static List<Node>? RootsWith(Node node) => roots.Contains(node) ? roots : lasting.Contains(node) ? lasting : null;

    internal static bool Holds(Node root) => RootsWith(root) is not null;

    internal static void Forget(Node node)
    {
        roots.Remove(node);
        lasting.Remove(node);
    }

    internal static void Persist(Node node)
    {
        if (node.Parent is not null) Log.Error($"{node.PathName}: only a root object can survive a load");
        else if (roots.Remove(node)) lasting.Add(node);
    }

    internal static void Step()
    {
        if (loading is not { } load || !load.Advance()) return;
        loading = null;
        if (load.Template is { } template)
        {
            foreach (var root in roots.ToArray()) root.DestroyNow();
            Current = load.Name;
            foreach (var root in template.ChildrenNow) Node.Clone(root, null);
        }
        else Log.Error($"scene '{load.Name}' does not exist; '{Current}' stays");
        load.Finish();
    }

    internal static void Reset()
    {
        foreach (var root in roots.ToArray()) root.DestroyNow();
        foreach (var root in lasting.ToArray()) root.DestroyNow();
        roots.Clear();
        lasting.Clear();
        loading = null;
        Current = "";
    }
}
