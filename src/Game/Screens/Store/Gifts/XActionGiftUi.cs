namespace Convoy.Game;

/// <summary>The gifts of the running event, which are taken in order along a path that winds down the screen.</summary>
public sealed class XActionGiftUi : GameScreen<XActionGiftUi, ActionGiftUi>
{
    /// <summary>The path repeats after two rows of two: one row to the right, one to the left.</summary>
    public const int k_period = 4;

    List<string> gifts = [];
    XPlayerActionGift playerActionGift;
    CellList<XActionGiftItemUi> actionGiftItems;

    /// <summary>An empty cell that pushes a single gift in a leftward row under the gift before it.</summary>
    Node aniItemGo;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_action_gift_ui, back_cb).Node;

    protected override void Start()
    {
        gifts = XStaticMgr.instance.GetAllActionGiftTables();
        playerActionGift = XDataMgr.instance.playerActionGift!;
        Bind(ui.backBtn, Close, XGameConsts.k_back);
        ui.timeext.Content = $"{XTime.secondToYYYYMMDD(playerActionGift.begin_dt)}-{XTime.secondToYYYYMMDD(playerActionGift.end_dt)}";
        actionGiftItems = new(ui.itemGo, ui.itemTrans, cell => cell.Add<XActionGiftItemUi>());
        aniItemGo = Cells.Add(ui.itemAirGo, ui.itemTrans);
        BuildPath();
    }

    protected override void Update()
    {
        if (XTime.TimeStamp >= playerActionGift.end_dt) CloseAfter(null);
    }

    void BuildPath()
    {
        if (IsClosed) return;                                       // the event ended under the confirm dialog
        var ids = gifts.FindAll(id => XStaticMgr.instance.GetActionGiftTable(id)!.index >= playerActionGift.gift_index);
        int count = ids.Count;
        ui.tipGo.Active = count == 0;
        ui.itemsGo.Active = count > 0;
        actionGiftItems.Resize(count);
        if (count == 0) return;

        for (int i = k_period - 1; i < count; i += k_period) (ids[i - 1], ids[i]) = (ids[i], ids[i - 1]);
        for (int i = 0; i < count; i++) actionGiftItems[i].Show(i, ids[i], 0, BuildPath);
        actionGiftItems[count % k_period == 0 ? count - 2 : count - 1].ShowWay(down: false, left: false, right: false);
        aniItemGo.Active = count % k_period == k_period - 1;
        aniItemGo.SiblingIndex = count - 1;
    }
}
