namespace Convoy.Game;

/// <summary>Widgets of the patrol.</summary>
public sealed class XunLuoUi : Component
{
    /// <summary>Template and parent of the cards.</summary>
    public Node award_go, award_trans;

    /// <summary>The rules, the time on patrol, and the longest time that counts.</summary>
    public Text award_desc_text, xunluo_time, big_xunluo_time;

    /// <summary>Fills up to the longest time.</summary>
    public Image time_fill;

    /// <summary>Shown while there are no cards.</summary>
    public Node empty_go;

    /// <summary>Leave, collect, collect twice for an advert.</summary>
    public Button back_btn, lingqu_btn, dou_lingqu_btn;
}
