namespace Convoy.Game;

/// <summary>The player's troops as a list of cards, and the page of each.</summary>
public sealed partial class XArmyBingUi : ArmyTab
{
    /// <summary>Null while the army screen is closed.</summary>
    public static XArmyBingUi? self { get; private set; }

    /// <summary>The troop whose page is open; empty in the list.</summary>
    public string cur_bing_id = "";

    public ArmyBingUi ui { get; private set; }

    public string CurBingId { get => cur_bing_id; set => cur_bing_id = value; }

    public bool IsBingZhongInfoUI() => ui.bing_info.Active && cur_bing_id != "";

    /// <summary>The line-up first, then the other recruited troops, those that collect fragments, and the locked ones.</summary>
    public static List<string> SortBings() =>
        [.. Data.playerBingS!.playerbing_s.OrderBy(id => SortKey(Data.GetBing(id)!, Tables.GetSbingzhongTable(id)!))];

    protected override void Awake()
    {
        self = this;
        ui = Node.Need<ArmyBingUi>();
        Connect(ui.bings, ui.bing_info, ui.lvupGo_ani, ui.bingzhong_jiacheng_go);
        InitPage();
        InitEquipment();
        CreateCards();
    }

    protected override void UpdatePage()
    {
        UpdateBingInfo();
        UpdteEquip();
        UpdatePosEquip();
        UpdateTalent();
        UpdateRed();
    }

    protected override void OnDestroy()
    {
        if (self == this) self = null;
    }

    static (int group, int rank, int level, int order) SortKey(XBing troop, SBingZhongTable row)
    {
        if (troop.isShangZhen > 0) return (0, -row.quality, troop.lv, row.order);
        if (troop.isActivated > 0) return (1, -row.quality, -troop.lv, row.order);
        if (troop.isUnlocked > 0) return (ArmyActions.HasFragmentsToRecruit(troop.sid) ? 2 : 3, -row.quality, -troop.lv, row.order);
        return (4, row.chapter, row.stage, 0);
    }

    /// <summary>The cards keep their places until the next visit, so none slips away from under the player's hand.</summary>
    void CreateCards()
    {
        foreach (string id in SortBings())
        {
            var card = Cells.Add(ui.bing_item, ui.bing_item_trans).Add<XItemCardBingZhongUi>();
            card.Node.Name = $"troop_{id}";
            card.SetId(id, () => OpenBing(id));
            if (card.Node.SiblingIndex == 0) XGuide.instance.regClickKey("第一个兵种卡牌", card.GetBtn());
        }
    }

    public void OpenBing(string id)
    {
        if (Data.GetBing(id) is null) return;
        XRedPoint.instance.ClickNewBingCard(id);
        cur_bing_id = id;
        ShowState(false, true);
    }

    void BackToList()
    {
        cur_bing_id = "";
        OnClickAttrTog();
        OnClickBack();
    }
}
