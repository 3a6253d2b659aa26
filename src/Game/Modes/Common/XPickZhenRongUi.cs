namespace Convoy.Game;

/// <summary>Edits the line-up of PvP or of the zombie mode. Each tap changes the mode's record at once; the screen keeps nothing.</summary>
public sealed class XPickZhenRongUi : GameScreen<XPickZhenRongUi, PickZhenRongUi>
{
    public const int k_pvp = 1, k_zombie = 2;

    /// <summary>The cards by troop id. They keep the order in which they were when the screen opened.</summary>
    readonly OrderedMap<string, LineUpCard> list = [];

    ModeLineUp lineUp;
    LineUpSlots slots;
    string clickSid = "";
    int pos;

    /// <param name="type"><see cref="k_pvp"/> or <see cref="k_zombie"/>.</param>
    /// <param name="pos">The slot that the player tapped to get here.</param>
    /// <param name="sid">A troop to highlight, or an empty string.</param>
    public static Node Open(int type, int pos, string sid, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_pick_zhenrong_ui, back_cb);
        (screen.lineUp, screen.pos, screen.clickSid) = (type == k_zombie ? ModeLineUp.Zombie : ModeLineUp.Pvp, pos, sid);
        return screen.Node;
    }

    /// <summary>Puts the highlighted troop into the slot that the screen was opened with, and closes.</summary>
    public void OnClickOk()
    {
        if (clickSid == "") return;
        lineUp.Put(pos, clickSid);
        CloseAfter(null);
    }

    /// <summary>Does nothing: a tap takes effect at once, so there is no confirm button to update.</summary>
    public void UpdateOkState() { }

    /// <summary>Scrolls the highlighted troop into view.</summary>
    public void ItemPositioning()
    {
        if (!list.TryGetValue(clickSid, out var card)) return;
        var position = XTools.ScrollNevigateItem(ui.scrollrect.Node.Need<UiRect>(), ui.viewport_rt, ui.content_rt, card.Node.Need<UiRect>());
        Tween.Scroll(ui.scrollrect, position, 0).OnRealTime();
    }

    protected override void Start()
    {
        Bind(ui.backBtn, Close, XGameConsts.k_small_clcik);
        slots = new(lineUp, ui.item, ui.itemTrans, OnClickSlot);
        foreach (string id in lineUp.Troops().Values.Union(OfferedTroops()))
        {
            var card = list[id] = LineUpCard.AddPick(ui.item, ui.itemTrans2, tapped => OnClickTroop(id, tapped), held => Describe(id, held));
            card.Node.Name = $"troop_{id}";
            card.ui.light_go.Active = id == clickSid;
        }
        Refresh();
    }

    IEnumerable<string> OfferedTroops() => XDataMgr.instance.playerBingS!.playerbing_s
        .Where(id => XDataMgr.instance.GetBing(id) is { isActivated: 1 }).Except(lineUp.Banned);

    void Refresh(Node? flyTrans = null)
    {
        var troops = lineUp.Troops();
        foreach (var (id, card) in list)
        {
            card.ui.shangzhen_go.Active = troops.ContainsValue(id);
            card.Show(id, XDataMgr.instance.GetBing(id)?.lv ?? 1);
        }
        slots.Show(flyTrans);
    }

    void OnClickSlot(int slot)
    {
        if (lineUp.Troops().ContainsKey(slot)) Remove(slot);
    }

    void OnClickTroop(string id, LineUpCard card)
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        var troops = lineUp.Troops();
        int held = troops.Where(entry => entry.Value == id).Select(entry => entry.Key).FirstOrDefault(-1);
        int free = Enumerable.Range(0, ModeLineUp.k_slots).Except(troops.Keys).FirstOrDefault(-1);
        if (held >= 0) Remove(held);
        else if (free < 0) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_zhenrong_full));
        else if (lineUp.Put(free, id) == 0) Refresh(card.Node);
    }

    void Remove(int slot)
    {
        if (lineUp.Remove(slot) == 0) Refresh();
        else XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_zhenrong_no_xiexia));
    }

    void Describe(string id, LineUpCard card)
    {
        XZhenRongAttrInfoUi.Place(ui.attr_info_go, card.Node, ui.attr_left_jiantou_trans, ui.attr_right_jiantou_trans);
        ui.attr_info_go.Active = true;
        ui.attr_info_go.GetOrAdd<XZhenRongAttrInfoUi>().ShowInfo(true, id);
    }
}
