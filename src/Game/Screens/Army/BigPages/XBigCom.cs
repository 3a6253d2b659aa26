namespace Convoy.Game;

/// <summary>
/// A page that shows a list of cards together with the one that is selected. The army screen's tabs do the same work, so no
/// button of the game leads here.
/// </summary>
public abstract class XBigCom<TSelf> : GameScreen<TSelf, BigBingZhongUi> where TSelf : XBigCom<TSelf>, new()
{
    const int k_attr_rows = 10;

    /// <summary>The ids of the cards, in the order in which they are shown.</summary>
    protected readonly List<string> ids = [];

    protected AttrRows attrs;

    /// <summary>Empty while the list is.</summary>
    public string Selected { get; protected set; } = "";

    protected CommonCultivateUi Panel => ui.common_cultivate;

    protected static XDataMgr Data => XDataMgr.instance;
    protected static XStaticMgr Tables => XStaticMgr.instance;

    protected override void Start()
    {
        Init();
        InitUi();
    }

    protected virtual void Init()
    {
        attrs = new(Panel.attr_item, Panel.attr_trans, k_attr_rows);
        Bind(ui.close_btn, CloseThenCallBack);
        XGetZiChanUi.OpenOnClick(ui.money_btn, player => player.add_money_num, XSdkHelper.k_position_zhudong_money,
            XStaticTypeS.k_t_money, XPlayerController.actionGetFreeMoneyNum());
    }

    protected abstract void InitUi();

    protected void SelectFirstIfNone()
    {
        if (Selected == "" && ids.Count > 0) Selected = ids[0];
    }

    protected void ShowDetails(string name, int lv, string desc, string picture)
    {
        XLanguage.ChangeText(Panel.card_title_text, name);
        XLanguage.ChangeText(Panel.card_desc_text, desc);
        Panel.card_lv_text.Content = ArmyTexts.Level(lv);
        XUIManager.ShowIcon(Panel.card_icom, picture);
    }

    /// <summary>Shows the lock, the recruit button, or the next level.</summary>
    protected void ShowBlock(bool isUnlocked, bool isOwned, int chapter, int stage)
    {
        Panel.card_lcok_go.Active = !isUnlocked;
        Panel.card_hecheng_go.Active = isUnlocked && !isOwned;
        Panel.card_lvup_go.Active = isUnlocked && isOwned;
        Panel.card_need_lock.Content = ArmyTexts.UnlockPoint(chapter, stage, ' ');
    }

    protected void ShowCosts(LevelCost? next, string? pieces)
    {
        Panel.lvup_go.Active = next is not null;
        Panel.max_lv_go.Active = next is null;
        Panel.card_lvup_need_card.Content = pieces ?? "";
        Panel.card_lvup_need_money.Content = next?.ColouredMoney ?? "";
    }
}
