namespace Convoy.Engine;

public sealed partial class Node
{
    /// <summary>
    /// Copies a template or a live object with its flags, fields and local placement. References inside the tree point
    /// into the copy, others stay. The copy stands whole before its first callback runs.
    /// </summary>
    public static Node Clone(Node source, Node? parent) => throw new NotImplementedException();
}
