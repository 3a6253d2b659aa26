namespace Convoy.Engine;

/// <summary>
/// A game object in a scene, a screen or a template: a name, a parent, a transform, an active flag and components. A
/// <see cref="UiRect"/> component makes it a UI element.
/// </summary>
public sealed partial class Node : EngineObject
{
    public Node(string name = "", Node? parent = null)
    {
        Name = name;
        Enter(parent);
    }

    /// <summary>Creates a node that is in no scene.</summary>
    Node(string name, bool _) => Name = name;

    public string Name { get; set; }

    /// <summary>One of <see cref="Layers"/>. Clones keep it; children do not inherit it.</summary>
    public int Layer { get; set; }

    /// <summary>
    /// An object that is in no scene, to be filled and cloned. No callback of its tree runs, and objects made below it stay outside
    /// too.
    /// </summary>
    public static Node NewTemplate(string name) => new(name, false);

    /// <summary>Names from the root to this object, for messages.</summary>
    public string PathName => parent is null ? Name : $"{parent.PathName}/{Name}";

    public override string ToString() => Name;
}
