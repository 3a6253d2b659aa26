namespace Convoy.Game;

/// <summary>Widgets of the toast.</summary>
public sealed class NewTipsUi : Component
{
    public Text tips_text, show_tips_text;
    public UiRect tips_text_rect, tips_img_rect;
    public Image tips_img;

    /// <summary>The group that rises.</summary>
    public Node tips_go;

    /// <summary>Fades the group.</summary>
    public UiGroup cg;
}
