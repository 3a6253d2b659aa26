namespace Convoy.Game;

/// <summary>Widgets of the battle tab.</summary>
public sealed class MainStartUi : Component
{
    /// <summary>The tab's root.</summary>
    public Node this_go;

    public Animator this_ani;

    /// <summary>Receives the resource bar.</summary>
    public Node property_ui;

    /// <summary>Where coins start that fly into the bar.</summary>
    public Node air_start_trans;

    public Text lv_text;
    public Image lv_slider;

    // The chapter: its name, and a picture for each of its rewards. The map folds into the box when it closes.
    public Text chapter_desc;
    public Node chapter_award, chapter_item, chapter_trans, chapter_box;

    // What a start costs.
    public Node danyao_num_go, qiyou_num_go;
    public Text danyao_num, qiyou_num;

    public Button star_btn, set_btn, map_btn, gm_btn;

    /// <summary>Free top-ups.</summary>
    public Button zuanshi_btn, danyao_btn, qiyou_btn, money_btn;

    // Line-up, patrol, tasks, sign-in, event. "rp" are badges, "tips" bubbles.
    public Button buzhen_btn, xunluo_btn, task_btn, signBtn, action_gift_btn;
    public Node xunluo_go, task_go, signGo, action_gift_go;
    public Node rp_zhenrong, rp_xunluo, rp_task, rp_sign, action_gift_rp;
    public Node buzhen_tips, xunluo_tips;
    public Text buzhen_tips_text;

    // Gifts of the store that are there for a time.
    public MainShopPopupItem shop_popup_danyao, shop_popup_lie_sha;
}
