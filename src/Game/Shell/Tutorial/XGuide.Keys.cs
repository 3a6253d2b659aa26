namespace Convoy.Game;

// Click keys: the names under which screens register the widgets that a tutorial step may wait for.
public sealed partial class XGuide
{
    readonly Dictionary<string, Node> clickKeyTransS = [], clickShowTransS = [];

    /// <param name="frame">What the tutorial's frame is drawn around, if not the widget itself.</param>
    public void regClickKey(string key, Node? widget, Node? frame = null)
    {
        if (widget == null) return;
        clickKeyTransS[key] = widget;
        clickShowTransS[key] = frame == null ? widget : frame;
    }

    public void regClickKey(string key, Component? widget, Component? frame = null) =>
        regClickKey(key, widget == null ? null : widget.Node, frame == null ? null : frame.Node);

    /// <summary>None for a key without a living widget.</summary>
    public Node? getClickKeyTrans(string key) => Living(clickKeyTransS, key);

    public Node? getClickShowTrans(string key) => Living(clickShowTransS, key);

    static Node? Living(Dictionary<string, Node> widgets, string key)
    {
        if (!widgets.TryGetValue(key, out var widget)) return null;
        if (widget != null) return widget;
        widgets.Remove(key);
        return null;
    }
}
