namespace Convoy.Game;

/// <summary>Four pictures of gestures.</summary>
public sealed class JiaoXueUi : Component
{
    public Node quan_bg, down_bg, click_screen, drag_show_bg;
}
