namespace Convoy.Game;

/// <summary>Widgets that the large troop page and the large item page share.</summary>
public sealed class CommonCultivateUi : Component
{
    // What is selected.
    public Text card_title_text, card_lv_text, card_desc_text;
    public Image card_icom, light, bingzhong_quality;
    public Node card_3d_trans, bingzhong_quality_go;

    /// <summary>One of them shows: raising it, recruiting it, or its lock.</summary>
    public Node card_lvup_go, card_hecheng_go, card_lcok_go;

    // The next level: its costs, the arrow that it can be paid, and the light when it was gained.
    public Node lvup_go, lvup_arrow_go, lvup_light;
    public Text card_lvup_need_money, card_lvup_need_card;
    public Image bing_suipian;
    public Button card_lvup_btn;

    /// <summary>Replaces the costs at the maximum level.</summary>
    public Node max_lv_go;

    // Recruiting, with the fragments collected so far.
    public Button card_hecheng_btn;
    public Text card_hecheng_text, card_need_lock, activeText;
    public Node activeGo;
    public Image activeImg;

    public Node attr_item, attr_trans, kangxing_go, kangxing_item, kangxing_trans;

    // The speciality: the buttons that open and close its panel, the template of a line, and their parent.
    public Button bingzhong_info, texing_btn;
    public Node bingzhong_jiacheng_go, bingzhong_jiacheng, bingzhong_jiacheng_trans;
    public Text bingzhong_texing_desc;

    // The list, and the templates of its cards.
    public ScrollView card_scroll;
    public Node card_trans, bingzhong_card_go, prop_card_go;
}
