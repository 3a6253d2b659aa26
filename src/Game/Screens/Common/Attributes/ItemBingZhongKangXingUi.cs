namespace Convoy.Game;

/// <summary>Widgets of one resistance row.</summary>
public sealed class ItemBingZhongKangXingUi : Component
{
    public Image btn;

    /// <summary>The kind of damage; its background and the drawn word distinguish a resistance from a weakness.</summary>
    public Image icon, icon_bg, icon_quality;

    public Node desc_go;
    public Text desc_text;

    /// <summary>The same text on the row itself, where there is room for it.</summary>
    public Text? desc_text1;
}
