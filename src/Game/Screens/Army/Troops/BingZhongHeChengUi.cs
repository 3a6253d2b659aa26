namespace Convoy.Game;

/// <summary>Widgets of the screen that reveals a new troop.</summary>
public sealed class BingZhongHeChengUi : Component
{
    /// <summary>The quality as a drawn word, and the two lights in its colour.</summary>
    public Image bingzhong_quality, bingzhong_light, bingzhong_light_2;

    public Image card_icon;
    public Text card_title_text, card_lv_text, attr_desc;
    public Node attr_item, attr_trans, card_3d_trans;

    /// <summary>Over the whole screen.</summary>
    public Button back_btn;
}
