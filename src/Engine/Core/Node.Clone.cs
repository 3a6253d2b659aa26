namespace Convoy.Engine;

public sealed partial class Node
{
    /// <summary>
    /// Copies a template or a live object with its flags, fields and local placement. References inside the tree point
    /// into the copy, others stay. The copy stands whole before its first callback runs.
    /// </summary>
    public static Node Clone(Node source, Node? parent)
    {
        var copy = Copy(source);
        copy.Enter(parent);
        return copy;
    }

    /// <summary>The copy outside every scene, made of <see cref="NewTemplate"/> and what is added to it: nothing of it runs yet.</summary>
    internal static Node Copy(Node source) => throw new NotImplementedException();
}
