namespace Convoy.Engine;

/// <summary>
/// An object of a scene, a screen or a template: a name, a place in the tree, a pose, a switch, and components that
/// give it behaviour. A <see cref="UiRect"/> among them makes it a rectangle of the interface.
/// </summary>
public sealed partial class Node : EngineObject
{
    public Node(string name = "", Node? parent = null)
    {
        Name = name;
        Enter(parent);
    }

    /// <summary>Outside every scene.</summary>
    Node(string name, bool _) => Name = name;

    public string Name { get; set; }

    /// <summary>One of <see cref="Layers"/>. Clones keep it; children do not inherit it.</summary>
    public int Layer { get; set; }

    /// <summary>
    /// An object outside every scene, to be filled and cloned. No callback of its tree runs, and objects made below it
    /// stay outside too.
    /// </summary>
    public static Node NewTemplate(string name) => new(name, false);

    /// <summary>Names from the root to this object, for messages.</summary>
    public string PathName => parent is null ? Name : $"{parent.PathName}/{Name}";

    public override string ToString() => Name;
}
