using System.Numerics;

namespace Convoy.Engine;

public sealed partial class Node
{
    readonly List<Node> children = [];
    Node? parent;

    public Node? Parent => parent is null || parent.Ended ? null : parent;

    public Node Root => parent is null ? this : parent.Root;

    public int ChildCount => children.Count;

    /// <summary>In drawing order. Do not keep it over a change of the tree: use <see cref="ChildrenNow"/> for that.</summary>
    public IReadOnlyList<Node> Children => children;

    /// <summary>A copy, safe to iterate while children are added, moved or destroyed.</summary>
    public Node[] ChildrenNow => [.. children];

    /// <summary>The child at <paramref name="index"/>, null outside the list.</summary>
    public Node? Child(int index) => index >= 0 && index < children.Count ? children[index] : null;

    /// <summary>Index among the siblings; a larger value is clamped.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Ended || Siblings is not { } list) return;
            list.Remove(this);
            list.Insert(Math.Clamp(value, 0, list.Count), this);
            NotifyParent();
        }
    }

    /// <summary>The scene's list of root objects that holds this one; null for a child or a template.</summary>
    internal List<Node>? Home;

    List<Node>? Siblings => parent is null ? Home : parent.children;

    /// <summary>Moves this object below another, or to the scene's roots. Keeps either the world or the local transform.</summary>
    public void SetParent(Node? newParent, bool keepWorldPose = true)
    {
        if (Ended || newParent is { Ended: true } or { Tearing: true } || ReferenceEquals(newParent, parent)) return;
        for (var up = newParent; up is not null; up = up.parent)
            if (ReferenceEquals(up, this)) { Log.Error($"{PathName} cannot be parented to its own descendant {newParent!.PathName}"); return; }

        bool saved = Tearing;
        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        Siblings?.Remove(this);
        NotifyParent();
        Place(newParent);
        if (keepWorldPose)
        {
            Rotation = rotation;
            LocalScale = Ratio(scale, newParent?.WorldScale ?? Vector3.One);
            Position = position;
        }
        RefreshState(saved);
    }

    /// <summary>The first child of that name, or the object at a path such as "rotate/dead"; inactive ones too.</summary>
    public Node? Find(string path)
    {
        int slash = path.IndexOf('/');
        string first = slash < 0 ? path : path[..slash];
        foreach (var child in children)
        {
            if (child.Name != first) continue;
            if (slash < 0) return child;
            if (child.Find(path[(slash + 1)..]) is { } found) return found;
        }
        return null;
    }

    /// <summary>The first active object of that name in the loaded scenes.</summary>
    public static Node? FindActive(string name) => Scenes.FindActive(name);

    internal Node? FindActiveBelow(string name)
    {
        if (!ActiveInTree) return null;
        if (Name == name) return this;
        foreach (var child in children)
            if (child.FindActiveBelow(name) is { } found) return found;
        return null;
    }

    /// <summary>Attaches an object that is in no scene to a parent or to the scene's roots. Its callbacks run from then on.</summary>
    internal void Enter(Node? newParent)
    {
        if (Ended || newParent is { Ended: true })
        {
            Finish();
            return;
        }
        Place(newParent);
        RefreshState();
    }

    /// <summary>
    /// Turns the children of this node, the root of a scene file, into the scene's roots. All exist before the first callback.
    /// </summary>
    internal void EnterAsScene()
    {
        Node[] roots = [.. children];
        children.Clear();
        foreach (var root in roots) root.Place(null);
        foreach (var root in roots) root.SpreadActive();
        Lifecycle.Settle(roots);
    }

    void Place(Node? newParent)
    {
        parent = newParent;
        Home = newParent is null ? Scenes.RootList : null;
        Siblings!.Add(this);
        NotifyParent();
        MarkMoved();
    }

    static Vector3 Ratio(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? a.X : a.X / b.X, b.Y == 0 ? a.Y : a.Y / b.Y, b.Z == 0 ? a.Z : a.Z / b.Z);
}
