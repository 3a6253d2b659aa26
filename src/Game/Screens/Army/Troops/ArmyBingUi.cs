namespace Convoy.Game;

/// <summary>Widgets of the army's troop tab.</summary>
public sealed class ArmyBingUi : Component
{
    /// <summary>The list, its card template, and the parent of the cards.</summary>
    public Node bings, bing_item, bing_item_trans;

    // The page of one troop: who it is.
    public Node bing_info;
    public Button bing_info_back;
    public Image card_icon, card_quality, card_light;
    public Text card_name_text, card_lv_text;

    // What can be done with it. The fragments and both buttons lie inside unlockGo.
    public Node unlockGo, lockGo, max_lv_go, lvupGo, lvupGo_ani, lvup_rp;
    public Text lockLv, suipian_bmp, lvup_bmp;
    public Image suipian_img, suipian_slider;
    public Button lvupBtn, hechengBtn;

    // The two halves below it, their tabs and the badges of these.
    public Toggle attrs_tog, equip_tog;
    public Node attr_go, equip_go, attr_tog_mark, equip_tog__mark;
    public Node rp_attrs, rp_equip, lvup_equip;

    /// <summary>Templates and parents of the attribute, resistance and talent rows.</summary>
    public Node attr_item, attr_trans, kangxing_item, kangxing_trans, talentItem, talentTrans;

    /// <summary>The talent stones that the player holds, of kinds 1 to 3.</summary>
    public Text[] stoneTexts = [];

    // The panel with the troop's speciality, the template of one of its lines, and their parent.
    public Button texing_btn;
    public Node bingzhong_jiacheng_go, bingzhong_jiacheng, bingzhong_jiacheng_trans;
    public Image bingzhong_icon;
    public Text bingzhong_desc, bingzhong_texing_desc;

    /// <summary>The equipment slots, slot 1 first.</summary>
    public Node[] posItems = [];

    // One for each set: its tag, and how many of its pieces count.
    public Node[] suits = [];
    public Text[] suitstext = [];

    // All equipment of the player.
    public UiRect eqyupscroll;
    public Node equip_item, equip_item_trans, no_equip_go;

    /// <summary>The tools above the list, and the bar that takes their place while pieces are picked for melting.</summary>
    public Node equipsGo, sellGo;

    public Button equip_quality_hight, equip_quality_low, quick_melt_btn, start_melt_btn;
    public Text start_melt_text;

    /// <summary>Pick all pieces of qualities 1 to 4.</summary>
    public Toggle euqip_quality, euqip_quality2, euqip_quality3, euqip_quality4;
}
