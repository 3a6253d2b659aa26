namespace Convoy.Engine;

/// <summary>The loaded scene, the objects that survive loads, and scene loading.</summary>
public static class Scenes
{
    static readonly List<Node> roots = [], lasting = [];
    static readonly Queue<SceneLoad> loads = [];

    /// <summary>Name of the loaded scene, empty before the first.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>Root objects of the loaded scene.</summary>
    public static IReadOnlyList<Node> Roots => roots;

    /// <summary>Root objects that survive loads.</summary>
    public static IReadOnlyList<Node> Lasting => lasting;

    internal static List<Node> RootList => roots;

    /// <summary>Whether there is a scene of that name.</summary>
    public static bool Has(string name) => TemplateOf(name) is not null;

    internal static Node? TemplateOf(string name) => Resources.Template($"scenes/{name}");

    /// <summary>
    /// Loads the scene of that name in place of the current one. The old objects are destroyed, and the new ones are made, in the first
    /// frame after the load is ready and allowed. Several loads run one after another.
    /// </summary>
    public static SceneLoad Load(string name)
    {
        var load = new SceneLoad(name);
        loads.Enqueue(load);
        return load;
    }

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

    internal static void Persist(Node node)
    {
        if (node.Parent is not null) Log.Error($"{node.PathName}: only a root object can survive a load");
        else if (roots.Remove(node))
        {
            lasting.Add(node);
            node.Home = lasting;
        }
    }

    internal static void Step()
    {
        if (loads.Count == 0 || !loads.Peek().Advance()) return;
        var load = loads.Dequeue();
        load.Finish(Switch(load));
    }

    internal static void Reset()
    {
        EndAll(lastingToo: true);
        loads.Clear();
        Current = "";
    }

    /// <summary>False when the old scene stayed.</summary>
    static bool Switch(SceneLoad load)
    {
        if (load.Template == null)
        {
            Log.Error($"scene '{load.Name}' does not exist; staying in '{Current}'");
            return false;
        }
        Node scene;
        try { scene = Node.Copy(load.Template!); }
        catch (Exception fault)
        {
            Log.Error($"scene '{load.Name}' failed to load; staying in '{Current}'", fault);
            return false;
        }
        EndAll(lastingToo: false);
        Current = load.Name;
        scene.EnterAsScene();
        return true;
    }

    /// <summary>Destruction callbacks may create new objects; these are destroyed too.</summary>
    static void EndAll(bool lastingToo)
    {
        for (int round = 0; ; round++)
        {
            Node[] all = lastingToo ? [.. roots, .. lasting] : [.. roots];
            if (all.Length == 0) return;
            if (round == 10)
            {
                Log.Error($"'{all[0].Name}' is created again whenever it is destroyed");
                roots.Clear();
                if (lastingToo) lasting.Clear();
                return;
            }
            foreach (var root in all) root.DestroyNow();
        }
    }
}
