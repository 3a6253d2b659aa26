namespace Convoy.Game;

/// <summary>Widgets of the store. A "Go" beside a "Trans" is the template of the cells in that parent.</summary>
public sealed class StoreUi : Component
{
    public Node property_ui, moneyImg;
    public Button backBtn;

    // The two pages.
    public Toggle regularBtn, limitedBtn;
    public Node comGo, timeLimitGo;

    // The chapter pack.
    public Node chapterNullGo, chapterFullGo, chapterAwardTrans, chapterAwardItem, chapter_rp;
    public Text chapterText, nulltext;
    public Button chapterBtn, chapterLeftBtn, chapterRightBtn;

    public Node diamondGo, diamondTrans, moneyGo, moneyTrans;

    // The field cabinet.
    public Node cabinetsGo, cabinetsTrans;
    public Text cabinets_re_diamond_bmp, cabinets_diamond_bmp, cabinets_re_ad_bmp, cabinets_auto_refresh_text;
    public Button cabinets_diamond_refresh, cabinets_ad_refresh;

    // The four boxes, and the level of the troop boxes.
    public Node suipianGo, suipianGo2, equipGo, equipGo2;
    public Text suipian_lv_text, suipian_exp_bmp;
    public Image suipian_lv_slider;

    // Gift packs: a template each for ordinary, hunting and arsenal packs.
    public Node giftGo, giftGo2, giftGo3, giftTrans;

    /// <summary>The note for an empty gift page, and the dot on its tab while it has gifts.</summary>
    public Node giftNullGo, gift_rp;
}
