namespace Convoy.Engine;

/// <summary>
/// Holds back creation callbacks while a clone or a scene is built, so that the whole tree stands, with poses,
/// references and colliders, before the first of them runs.
/// </summary>
static class Waking
{
    static readonly List<Node> held = [];

    public static bool Held(Node node)
    {
        for (int i = 0; i < held.Count; i++)
            if (ReferenceEquals(held[i], node.Root)) return true;
        return false;
    }

    public static void Hold(Node root) => held.Add(root);

    public static void Release(Node root)
    {
        held.Remove(root);
        root.Settle();
    }

    public static void Reset() => held.Clear();
}
