namespace Convoy.Game;

/// <summary>Widgets of one attribute row.</summary>
public sealed class ItemAttrUi : Component
{
    /// <summary>The row's plate, which holds all that is visible of it.</summary>
    public Image btn;

    public Image icon;
    public Text name_text, num_text;

    /// <summary>What the next level changes; only rows of the level-up dialog have it.</summary>
    public Text? next_text;

    // The box that a tap opens: the attribute's name, and what it means.
    public Node desc_go;
    public Text desc_text, hint_text;
}
