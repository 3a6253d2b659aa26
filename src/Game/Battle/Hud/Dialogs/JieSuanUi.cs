namespace Convoy.Game;

/// <summary>Widgets of the simple result panel.</summary>
public sealed class JieSuanUi : Component
{
    public Node[] starS;
    public Button continue_btn;

    /// <summary>Templates of a good and of a troop.</summary>
    public Node? wupin_pre, bing_pre;

    /// <summary>Parent of the goods.</summary>
    public Node wupin_trans;

    public Node? bing_trans;
    public Image[] winbg_img;
    public Image losebg_img;
    public Animator? star_ani;
    public Animator down_ani;

    /// <summary>Shown after everything else.</summary>
    public Node[] down_box;
}
