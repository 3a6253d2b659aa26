namespace Convoy.Game;

/// <summary>Widgets of the result of a match.</summary>
public sealed class PvpJieSuanUi : Component
{
    public PvpShowPointUI point;
    public Node winGo, loseGo;
    public Node item, itemTrans;

    /// <summary>Shows a reward that has only one entry.</summary>
    public ZiChanItemUi item_ui;

    public Node btns;
    public Button backBtn, adBtn;
}
