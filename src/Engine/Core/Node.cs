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
        if (parent is null)
        {
            Scenes.AddRoot(this);
            RefreshState();
        }
        else parent.AdoptNew(this);
    }

    Node(string name, bool stored)
    {
        Name = name;
        Stored = stored;
    }

    public string Name { get; set; }

    /// <summary>Root of a template: its callbacks never run.</summary>
    internal bool Stored { get; private set; }

    /// <summary>An object outside every scene, to be filled and cloned; its callbacks never run.</summary>
    public static Node NewTemplate(string name) => new(name, stored: true);

    /// <summary>Names from the root to this object, for messages.</summary>
    public string PathName => parent is null ? Name : $"{parent.PathName}/{Name}";

    public override string ToString() => Name;
}
