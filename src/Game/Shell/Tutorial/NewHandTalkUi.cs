namespace Convoy.Game;

/// <summary>Widgets of a tutorial dialogue.</summary>
public sealed class NewHandTalkUi : Component
{
    public Image icon, gray_bg;
    public Animator icon_ani;
    public Text name_text, talk_text;

    /// <summary>Covers the whole screen.</summary>
    public Button this_btn;

    /// <summary>The talk box, and its other parent for talks about something at the bottom of the screen.</summary>
    public Node ui_s, center;
}
