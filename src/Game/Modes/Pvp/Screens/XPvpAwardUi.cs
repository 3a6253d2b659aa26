namespace Convoy.Game;

/// <summary>The awards of the PvP ranks, the highest first. Each can be taken once a season.</summary>
public sealed class XPvpAwardUi : GameScreen<XPvpAwardUi, PvpAwardUi>
{
    const int k_unreached = -1, k_waiting = 0, k_taken = 1;
    const int k_first_award_lv = 2;

    /// <summary>Three ranks share a background, which is named after the first of them.</summary>
    const int k_ranks_per_background = 3, k_last_background = 16;

    /// <summary>The store's kind of draw that favours nothing.</summary>
    const int k_plain_draw = 3;

    /// <summary>The cards have their places only after a layout pass.</summary>
    const float k_layout_seconds = .001f;

    readonly List<PvpAwardItemUi> items = [];

    static OrderedMap<int, int> Awards => XDataMgr.instance.pvp!.dan_award;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_pvp_award_ui, back_cb).Node;

    protected override void Start()
    {
        Bind(ui.backBtn, CloseThenCallBack, XGameConsts.k_back);
        foreach (var rank in XStaticMgr.instance.GetSPvpLvTables().SkipLast(1)) AddCard(rank);
        Update();
        this.Later(ScrollToTarget, k_layout_seconds, is_realtime: true);
    }

    protected override void Update()
    {
        foreach (var card in items)
        {
            int state = Awards.Get(card.lv, k_unreached);
            card.pickGo.Active = state != k_taken;
            card.pickBtn.Interactable = state != k_unreached;
            card.doneGo.Active = card.mask.Active = state == k_taken;
            card.rp_pick.Active = XRedPoint.instance.IsPvpLvAward(card.lv);
        }
    }

    void AddCard(SPvpLvTable rank)
    {
        var card = Cells.Add<PvpAwardItemUi>(ui.item, ui.itemTrans);
        items.Add(card);
        (card.lv, card.Node.Name) = (rank.lv, rank.name);
        Bind(card.pickBtn, () => Take(rank), XGameConsts.k_small_clcik);
        int background = Math.Min(rank.lv - (rank.lv - 1) % k_ranks_per_background, k_last_background);
        XUIManager.ShowIcon(card.iconbg, XGameConsts.k_pvp_award_bg + background);
        XUIManager.ShowIcon(card.titleImage, rank.small_icon);
        card.titleText.Content = XLanguage.GetText(rank.name);
        foreach (var award in XUIManager.ShowAwards(rank.otherreward)) AddReward(card, award);
    }

    static void AddReward(PvpAwardItemUi card, AwardData award)
    {
        var cell = Cells.Add<PvpAwardChildItemUi>(card.item, card.itemTrans);
        XUIManager.ShowIcon(cell.icon, award.reward_sp);
        cell.btn.Panel = RewardLook.Frame(award);
        cell.numText.Content = RewardLook.CountText(award);
        (cell.nametext.Content, cell.desctext.Content) = (RewardLook.Name(award), award.reward_desc);
        cell.desctext.Node.Active = award.reward_desc != "";
        DescBubble.HideOnPress(cell.btn.Node, cell.descGo);
        cell.Node.Add<XZhenRongBingZhongUi>().Begin(() => cell.descGo.Active = true, null);
    }

    /// <summary>To the first award that waits, or else to the last one that was taken.</summary>
    void ScrollToTarget()
    {
        int lv = Awards.Keys.FirstOrDefault(reached => Awards[reached] == k_waiting, Awards.Keys.LastOrDefault(k_first_award_lv));
        if (items.Find(card => card.lv == lv).Alive() is not { } target) return;
        var position = XTools.ScrollNevigateItem(ui.scrollrect.Node.Need<UiRect>(), ui.viewport_rt, ui.content_rt, target.Node.Need<UiRect>());
        Tween.Scroll(ui.scrollrect, position, 0).OnRealTime();
    }

    /// <summary>The award counts as taken even if the player cannot receive a part of it, such as a troop that he owns.</summary>
    void Take(SPvpLvTable rank)
    {
        if (Awards.Get(rank.lv, k_unreached) != k_waiting || XPvpController.actionGettedAward(rank.lv) != 0) return;
        var granted = OpenBoxes(Reward.ParseAll(rank.otherreward)).FindAll(entry => XPlayerController.actionAddReward(entry) == 0);
        XPlayerController.actionBigSave();                          // currencies do not save themselves
        XUIManager.OpenAward(string.Join('|', granted), isShown => this.Alive()?.Node.Active = isShown, null, ui.getBtn);
    }

    /// <summary>The entries without the quality boxes, followed by what those contain.</summary>
    static List<string> OpenBoxes(List<Reward> rewards)
    {
        List<string> entries = [], drawn = [];
        foreach (var reward in rewards)
        {
            if (reward.Type != XStaticTypeS.k_t_quality_box) entries.Add(reward.ToString());
            else for (int i = 0; i < reward.Count; i++) drawn.AddRange(XShopController.DrawLotterys(reward.Id, k_plain_draw, ""));
        }
        return [.. entries, .. drawn];
    }
}
