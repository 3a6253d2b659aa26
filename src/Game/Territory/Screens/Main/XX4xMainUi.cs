/*
 * Keeps the territory map's overlay in step with the record by polling it in each frame. Start
 * creates what lasts as long as the screen: the resource bar, the row that offers another queue,
 * and the bubble of the main city. Update then matches the rows to the queues by position, and the
 * bubbles to the player's marches by id. Rows and bubbles draw themselves when this class calls
 * their Show and Refresh.
 */
namespace Convoy.Game;

/// <summary>The screen over the territory map: resources, the march queues, and bubbles that point at targets out of view.</summary>
public sealed class XX4xMainUi : GameScreen<XX4xMainUi, X4xMainUi>
{
    /// <summary>Units by which the list's background is higher than the list.</summary>
    const float k_list_rim = 10;

    /// <summary>
    /// The row at index i shows the queue at index i.
    /// </summary>
    readonly List<XX4xMainQueueItemUi> items = [];

    /// <summary>By march id; the main city's has the player's country id.</summary>
    readonly OrderedMap<string, XX4xMainQiPaoItemUi> qipao_items = [];

    X4X x4X;
    XGame4X map;
    XPropertyUi? propertyUi;
    XX4xMainQueueItemUi additem;

    public static XX4xMainUi? instance => self;

    /// <summary>Needs the battle scene, which holds the map.</summary>
    public static Node Open() => Create(XGameConsts.k_4x_main_ui).Node;

    /// <summary>Shows a change of the free troops as a rising number.</summary>
    public void PiaoBingLi(int pve_piao_bing_num) => propertyUi.Alive()?.ShowBingLiAni(pve_piao_bing_num);

    /// <summary>Flies one point icon to the rank button.</summary>
    public void FlyPoint(bool iswin, Node startgo) => FlyAward.FlyUIToUI(FlyAward.fly_point, startgo, ui.rank_go, objnum: 1);

    protected override void Start()
    {
        // Both are needed before CreateBubble, which passes map on to the bubble.
        x4X = XDataMgr.instance.x4x!;
        map = XGame.instance!.x4x;
        propertyUi = ui.property_ui.Add<XPropertyUi>();
        Bind(ui.rank_btn, () => XPvpRankUi.Open(null), XGameConsts.k_small_clcik);
        Bind(ui.info_btn, () => XX4xInfoUi.Open(null), XGameConsts.k_small_clcik);
        additem = CreateRow("add_queue");
        additem.ShowAsAddRow();
        CreateBubble(XStaticIdS.k_4x_country_player, null);
    }

    protected override void Update()
    {
        propertyUi!.ShowTiLi();
        propertyUi.ShowBingli();
        UpdateRows();
        UpdateBubbles();
        // Follows the list as rows come and go: a list 200 high gets a background of 210.
        ui.item_rect_bg_trans.SizeDelta = ui.item_rect_bg_trans.SizeDelta with { Y = ui.item_rect_trans.Height + k_list_rim };
        ui.rp_rank.Active = XRedPoint.instance.IsRed(XRedPoint.k_main_4x_map_rank);
    }

    void UpdateRows()
    {
        // Runs before the count is read, so the rows match the updated queues.
        X4XController.actionUpdateQueue();
        int count = x4X.queues.Count;
        while (items.Count < count)
        {
            items.Add(CreateRow($"queue_{items.Count + 1}"));
            // The new row was added behind the offer row, which moves back to the end.
            additem.Node.SiblingIndex = ui.item_trans.ChildCount;
        }
        // Surplus rows go from the end, whichever queue has ended, because Show below gives each
        // remaining row its queue again.
        while (items.Count > count)
        {
            items[^1].Node.DestroyNow();
            items.RemoveAt(items.Count - 1);
        }
        for (int i = 0; i < count; i++) items[i].Show(x4X.queues[i], i);
        additem.Node.Active = count < XShuZhi.k_4x_map_queue_mam_num;
    }

    void UpdateBubbles()
    {
        if (x4X.Player is not { } player) return;
        var view = map.mn.x4xview;
        foreach (var march in player.marches) AddBubble(march, view);
        foreach (var march in player.marchOutposts) AddBubble(march, view);
        // Goes backwards, since RemoveAt shifts the entries behind the removed one.
        for (int i = qipao_items.Count - 1; i >= 0; i--)
        {
            var (id, bubble) = qipao_items.GetAt(i);
            // The main city's bubble always stays. A march's bubble needs the same march under its
            // id, not just the id: a later march over the same route has an equal id. The old
            // bubble is then removed here, and AddBubble creates the new one in the next frame.
            if (bubble.March is not { } march || player.FindJourney(id) == march && view.Shows(march)) bubble.Refresh();
            else
            {
                qipao_items.RemoveAt(i);
                bubble.Node.Destroy();
            }
        }
    }

    void AddBubble(X4XJourney march, X4XView view)
    {
        if (view.Shows(march) && !qipao_items.ContainsKey(march.ID)) CreateBubble(march.ID, march);
    }

    /// <summary>
    /// Init must come before the first Refresh, which reads the references that it sets.
    /// </summary>
    void CreateBubble(string id, X4XJourney? march)
    {
        var bubble = qipao_items[id] = Cells.Add(ui.qipao_item, ui.qipao_trans).Add<XX4xMainQiPaoItemUi>();
        bubble.Node.Name = $"bubble_{march?.to ?? "home"}";
        bubble.Init(ui, map, march);
    }

    XX4xMainQueueItemUi CreateRow(string name)
    {
        var row = Cells.Add(ui.item, ui.item_trans);
        row.Name = name;
        return row.Add<XX4xMainQueueItemUi>();
    }
}
