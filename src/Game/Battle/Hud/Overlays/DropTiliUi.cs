namespace Convoy.Game;

/// <summary>Widgets of the floating energy number.</summary>
public sealed class DropTiliUi : Component
{
    public Node bmpTxt_trans;
    public XBmpNum bmpTxt;
    public UiGroup canvasGroup;
}
