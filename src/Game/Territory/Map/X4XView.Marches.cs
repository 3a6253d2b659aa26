/*
 * Follows each march from its departure to its resolution. A march gets a line, whose truck is
 * moved from the record's times on each update while the map is shown. When one of the player's
 * marches has arrived, a marker appears over its target, and a tap on it leads through Resolve to
 * OnArrive or OnArriveOutpost. These remove the views, let Game4X settle the outcome and then
 * report the arrival to the queues. Region and outpost marches run in parallel through the same
 * private helpers but keep separate maps.
 */
namespace Convoy.Game;

// The lines of the marches, and the markers with which the player resolves those that have arrived.
public sealed partial class X4XView
{
    // By march id.
    public OrderedMap<string, X4XViewMarchMono> MarchViewS { get; } = [];
    public OrderedMap<string, X4XViewMarchMono> MarchViewSOutpost { get; } = [];
    public OrderedMap<string, X4XViewArriveMono> ArriveViewS { get; } = [];

    /// <summary>By outpost id.</summary>
    public OrderedMap<string, X4XViewArriveMono> ArriveOutpostViewS { get; } = [];

    /// <summary>The march has a line or an arrival marker.</summary>
    public bool Shows(X4XJourney march) => march is X4XMarch
        ? MarchViewS.ContainsKey(march.ID) || ArriveViewS.ContainsKey(march.ID)
        : MarchViewSOutpost.ContainsKey(march.ID) || ArriveOutpostViewS.ContainsKey(march.to);

    /// <summary>Draws the marches that have no line yet.</summary>
    public void DrawMarchView()
    {
        if (x4x is null) return;
        // Covers the AI countries as well as the player. XGame4X calls this on each update, which
        // is how new AI marches get their lines; marches already drawn are skipped.
        foreach (var (_, country) in x4x.countries)
            foreach (var march in country.marches) DrawMarch(march);
    }

    public void DrawMarchOutpostView()
    {
        if (x4x is null) return;
        foreach (var (_, country) in x4x.countries)
            foreach (var march in country.marchOutposts) DrawMarchOutpost(march);
    }

    public void DrawMarch(X4XMarch march) => DrawLine(MarchViewS, march);
    public void DrawMarchOutpost(X4XMarchOutpost march) => DrawLine(MarchViewSOutpost, march);

    public void DeleteMarchView(string marchId) => Delete(MarchViewS, marchId);
    public void DeleteMarchOutpostView(string marchId) => Delete(MarchViewSOutpost, marchId);

    /// <summary>Drops the arrival markers too, because their marches may be gone. The others come back with the next refresh.</summary>
    public void ReDrawAllMarch()
    {
        // Clearing first also removes lines whose marches have left the record, which
        // DrawMarchView alone would leave standing.
        DeleteAll(MarchViewS);
        DeleteAll(ArriveViewS);
        DrawMarchView();
    }

    public void ReDrawAllMarchOutpos()
    {
        DeleteAll(MarchViewSOutpost);
        DrawMarchOutpostView();
    }

    public void UpdateMarchView()
    {
        if (x4x is null) return;
        // A march without a line is passed over, so XGame4X draws missing lines before it calls
        // this.
        foreach (var (_, country) in x4x.countries) MoveTrucks(MarchViewS, country.marches);
    }

    public void UpdateMarchOutpostView()
    {
        if (x4x is null) return;
        foreach (var (_, country) in x4x.countries) MoveTrucks(MarchViewSOutpost, country.marchOutposts);
    }

    public void UpdateCheckCreateArriveView()
    {
        if (x4x?.Player is not { } player) return;
        // Only the player's marches get markers, since only the player resolves them by hand.
        foreach (var march in player.marches) UpdateArrival(ArriveViewS, march.ID, march);
    }

    public void UpdateCheckCreateArriveOutpostView()
    {
        if (x4x?.Player is not { } player) return;
        // The key is the outpost id, not the march id; deletion and lookup must use march.to as
        // well.
        foreach (var march in player.marchOutposts) UpdateArrival(ArriveOutpostViewS, march.to, march);
    }

    public void UpdateArriveUIPos()
    {
        foreach (var (id, marker) in ArriveViewS)
            if (x4x?.Player?.FindJourney(id) is { } march) marker.Node.Position = ToScreen(RegionPos(march.to));
    }

    public void UpdateArriveOutpostUIPos()
    {
        foreach (var (index, marker) in ArriveOutpostViewS) marker.Node.Position = ToScreen(OutpostPos(index));
    }

    /// <summary>Sends one of the player's marches into its fight.</summary>
    public void OnArrive(string marchId)
    {
        // An id that is gone, or that belongs to an outpost march, does nothing, so a repeated
        // call is harmless once the march has left the record.
        if (x4x?.Player?.FindJourney(marchId) is not X4XMarch march) return;
        Delete(ArriveViewS, marchId);
        DeleteMarchView(marchId);
        Game4X.DoFightPlayer(march);
        X4XController.actionQueueArrive(marchId);
    }

    /// <summary>Brings the troops of an outpost home.</summary>
    public void OnArriveOutpost(string marchId)
    {
        if (x4x?.Player?.FindJourney(marchId) is not X4XMarchOutpost march) return;
        Delete(ArriveOutpostViewS, march.to);
        // DoOutpostArrive deletes the line too, but only on success. Deleting it here removes it
        // in either case, and deleting a missing key has no effect.
        DeleteMarchOutpostView(marchId);
        Game4X.DoOutpostArrive(march, XMainUi.ShowBingNum);
        X4XController.actionQueueArrive(marchId);
    }

    public void ClickArriveView(string marchId) => OnArrive(marchId);
    public void ClickArriveOutPostView(string marchId) => OnArriveOutpost(marchId);

    void DrawLine(OrderedMap<string, X4XViewMarchMono> lines, X4XJourney march)
    {
        // Makes repeated calls cheap and keeps a second line from being spawned. To redraw a
        // march, delete its line first.
        if (lines.ContainsKey(march.ID)) return;
        bool isOutpost = march is X4XMarchOutpost;
        var line = lines[march.ID] = Spawn<X4XViewMarchMono>(XGameConsts.k_4x_March_prefab, MarchParent, march.ID);
        // The start is a region for both kinds of march; only the target is looked up differently.
        line.Draw(RegionPos(march.from), isOutpost ? OutpostPos(march.to) : RegionPos(march.to), ColourOf(march.owner), isOutpost);
    }

    /// <summary>
    /// Generic because a List of X4XMarch or X4XMarchOutpost cannot be passed as a List of
    /// X4XJourney.
    /// </summary>
    static void MoveTrucks<T>(OrderedMap<string, X4XViewMarchMono> lines, List<T> marches) where T : X4XJourney
    {
        foreach (var march in marches)
            if (lines.TryGetValue(march.ID, out var line)) line.ShowProgress(march);
    }

    void UpdateArrival(OrderedMap<string, X4XViewArriveMono> markers, string key, X4XJourney march)
    {
        if (!markers.TryGetValue(key, out var marker))
        {
            // Arrival is tested only until the marker exists. From then on each call just
            // refreshes it.
            if (!march.HasArrived) return;
            marker = markers[key] = CreateArrivalMarker(march);
        }
        // Evaluated again on every update, because the target may change hands while the march
        // waits.
        ShowArrivalKind(march, marker.arrive, marker.battle, marker.claim);
        // Searches backwards for the queue that carries this march. With three queues and the
        // march in the second, it starts at 2, stops at 1 and asks for the red dot of "1". Without
        // a match it ends at -1 and the dot is off.
        int queue = x4x!.queues.Count - 1;
        while (queue >= 0 && x4x.queues[queue].ID != march.ID) queue--;
        marker.rp.Active = queue >= 0 && XRedPoint.instance.IsRed(XRedPoint.k_4x_null_queue, queue.ToString());
    }

    /// <summary>Shows the mark for what awaits a march: an AI country's garrison, a battle for an unoccupied region, or an outpost.</summary>
    public static void ShowArrivalKind(X4XJourney march, Node arrive, Node battle, Node claim)
    {
        bool isOutpost = march is X4XMarchOutpost;
        // For a region in any other state, none of the three marks is shown.
        int state = X4XController.actionRegionState(march.to).state;
        arrive.Active = !isOutpost && state == X4XController.k_region_enemy;
        battle.Active = !isOutpost && state == X4XController.k_region_unoccupied;
        claim.Active = isOutpost;
    }

    /// <summary>Hands a march of either kind on.</summary>
    public void Resolve(X4XJourney march)
    {
        if (march is X4XMarch) OnArrive(march.ID);
        else OnArriveOutpost(march.ID);
    }

    X4XViewArriveMono CreateArrivalMarker(X4XJourney march)
    {
        var marker = Spawn<X4XViewArriveMono>(XGameConsts.k_4x_view_arrive_ui, mn.view_canvas.Node, $"arrive_{march.to}");
        // The handler keeps the march object, but Resolve passes on its id, which is looked up in
        // the record again.
        XTouch.OnClick(marker.btn, () => Resolve(march));
        return marker;
    }
}
