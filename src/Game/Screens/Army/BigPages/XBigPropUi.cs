/*
 * Lists the battle items as cards beside a panel for the selected one. Init builds the card list
 * and InitUi wires the panel. Update sorts the ids again, fits the cards to them, and then
 * refreshes the panel from Selected, which a tap on a card sets. Cards and panel each compare a
 * snapshot first, so texts and pictures are only written again after a change.
 */
namespace Convoy.Game;

/// <summary>The large page of battle items.</summary>
public sealed class XBigPropUi : XBigCom<XBigPropUi>
{
    /// <summary>What each card shows.</summary>
    readonly List<(string id, int lv, int isUnlocked)> shownCards = [];

    CellList<ItemCardPropUi> cards;
    /// <summary>
    /// lacksMoney is part of the snapshot so that the panel is also drawn again when the player's
    /// money crosses the price while the item stays the same.
    /// </summary>
    LastShown<(string id, int lv, int isUnlocked, LevelCost? cost, bool? lacksMoney)> shown;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_big_prop_ui, back_cb).Node;

    protected override void Init()
    {
        base.Init();
        cards = new(Panel.prop_card_go, Panel.card_trans, CreateCard);
    }

    protected override void InitUi()
    {
        Panel.bingzhong_quality_go.Active = Panel.bingzhong_info.Node.Active = Panel.kangxing_go.Active = false;
        Bind(Panel.card_lvup_btn, () => ArmyActions.AskLvUp(XComLvUpUi.k_item, Selected, OnLvUp));
        XGuide.instance.regClickKey("【道具】升级按钮", Panel.card_lvup_btn);
    }

    protected override void Update()
    {
        // Sorting comes first: the default selection is the first id in this order, and card i
        // shows ids[i].
        XArmyItemUi.ItemSort(ids);
        SelectFirstIfNone();
        cards.Resize(ids.Count);
        for (int i = 0; i < ids.Count; i++) UpdateCard(i, Data.GetItem(ids[i])!);
        UpdatePanel();
    }

    ItemCardPropUi CreateCard(Node node)
    {
        var card = node.Need<ItemCardPropUi>();
        // Adds one snapshot per card, so that UpdateCard can use the same index in both lists. The
        // default has a null id and so differs from the state of a real item, which makes a new
        // card draw itself.
        shownCards.Add(default);
        // card.id is read at the tap, because sorting may have given the card to another item
        // since it was created.
        Bind(card.btn, () => XRedPoint.instance.ClickNewPropCard(Selected = card.id), XGameConsts.k_small_clcik);
        return card;
    }

    void UpdateCard(int index, XItem item)
    {
        var card = cards[index];
        // Marks and highlight are set before the early return, since they can change while level
        // and unlock state don't.
        ArmyBadges.Show(card.rp_go, XRedPoint.k_prop_card, card.lvup_go, XRedPoint.k_prop_card_lvup, item.sid);
        card.light_go.Active = item.sid == Selected;
        var state = (item.sid, item.lv, item.isUnlocked);
        if (shownCards[index] == state) return;
        shownCards[index] = state;
        (card.id, card.Node.Name) = (item.sid, $"item_{item.sid}");
        card.ShowItem(Tables.GetSitemTable(item.sid)!, item.isUnlocked > 0);
        card.lv_text.Content = ArmyTexts.Level(item.lv);
    }

    void UpdatePanel()
    {
        if (Data.GetItem(Selected) is not { } item || Tables.GetSitemTable(Selected) is not { } row) return;
        Panel.lvup_arrow_go.Active = XRedPoint.instance.IsRed(XRedPoint.k_prop_card_lvup, Selected);
        var next = LevelCost.Of(XComLvUpUi.k_item, Selected);
        if (!shown.Changed((Selected, item.lv, item.isUnlocked, next, next?.LacksMoney))) return;
        ShowDetails(row.name, item.lv, row.desc, row.info_icon);
        attrs.Show(Selected, AttrTexts.Item(Selected, item.lv));
        // With isOwned fixed to true the recruit button stays hidden, so an item shows either its
        // lock or its next level.
        ShowBlock(item.isUnlocked == 1, isOwned: true, row.chapter, row.stage);
        ShowCosts(next, next?.ColouredNeed);
    }

    void OnLvUp() => ArmyActions.LvUp(XComLvUpUi.k_item, Selected, Panel.lvup_light);
}
