namespace Convoy.Game;

/// <summary>Widgets of a pop-up that describes a box.</summary>
public sealed class StoreInfoUi : Component
{
    public Node trans, item, open, free, time, rp_free;
    public Button back, openBtn, freeBtn;
    public Text title, timeText, numText;
    public Image icon;
}
