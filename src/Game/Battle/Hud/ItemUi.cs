namespace Convoy.Game;

/// <summary>Widgets of an item button.</summary>
public sealed class ItemUi : Component
{
    /// <summary>Shown while the button is pressed.</summary>
    public Node light_go;

    /// <summary>The visible part of the button.</summary>
    public Node this_go;

    public Text num_text;
    public Image icon_img;

    /// <summary>Covers the fraction of the cool-down that is left.</summary>
    public Image mask_cd;
}
