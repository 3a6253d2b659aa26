/*
 * Turns the owners and troops in the territory record into markers and labels, and taps on those
 * labels into marches. Owners are first copied into RegionDataS, and drawing reads them from
 * there, so SetRegionOwnerByData has to run before DrawAllCountry. Markers are rebuilt on a
 * redraw, while labels are created once and then refreshed. A tap opens one pop-up and closes the
 * others; its march button finds an idle queue and hands the order to Game4X. The two position
 * updates run in LateUpdate and keep the labels over their places on the map.
 */
namespace Convoy.Game;

// Markers and labels of regions and outposts, and the march orders that are given through their pop-ups.
public sealed partial class X4XView
{
    /// <summary>The outline of an owner's name is its colour darkened by this much, so that white letters stay readable.</summary>
    const float k_outline_shade = .6f;

    /// <summary>
    /// Holds the live marker of each drawn region, by region id, so that a redraw can destroy the
    /// old one.
    /// </summary>
    readonly OrderedMap<string, X4XViewCountryMono> regionViewS = [];

    public OrderedMap<string, X4XViewCountryMsgMono> RegionViewMsgS { get; } = [];
    public OrderedMap<string, X4XViewOutpostMsgMono> OutpostViewMsgS { get; } = [];

    public void SetRegionOwnerByData()
    {
        // Passes false for draw, so that filling in the owners does not redraw the borders once
        // per region. The caller draws afterwards, as InitView does. A region that no country
        // lists keeps the owner it already had.
        foreach (var (id, country) in x4x?.countries ?? [])
            foreach (string region in country.regions) SetRegionOwner(region, id, false);
    }

    /// <summary>
    /// Changes the owner in the view's data only; the record must be updated by the caller. An
    /// unknown region id is ignored.
    /// </summary>
    public void SetRegionOwner(string index, string owner, bool draw)
    {
        if (!RegionDataS.TryGetValue(index, out var data)) return;
        data.owner = owner;
        if (!draw) return;
        DrawCountryView(index);
        DrawCountryViewMsg(index);
        DrawRegionBoundary();
    }

    public void DrawAllCountry()
    {
        foreach (string index in RegionIds)
        {
            DrawCountryView(index);
            DrawCountryViewMsg(index);
        }
    }

    public void DrawCountryView(string index)
    {
        if (!RegionDataS.TryGetValue(index, out var data)) return;
        // The old marker has to go first: overwriting the entry alone would leave its node on the
        // map with nothing referring to it.
        Delete(regionViewS, index);
        var marker = regionViewS[index] = Spawn<X4XViewCountryMono>(XGameConsts.k_4x_country_prefab, ItemParent, index);
        marker.Node.Position = RegionPos(index);
        // An unoccupied region has no country, so the comparison with null is false and it gets
        // the watchtower.
        marker.Show(CountryOf(data)?.mainRegion == index, ColourOf(data.owner));
        TintLand(data);
    }

    /// <summary>Creates or refreshes the label of a region, and closes its pop-up.</summary>
    public void DrawCountryViewMsg(string index)
    {
        if (!RegionDataS.TryGetValue(index, out var data)) return;
        if (!RegionViewMsgS.TryGetValue(index, out var label)) label = RegionViewMsgS[index] = CreateRegionLabel(index);
        string owner = data.owner;
        bool isHeld = owner != k_no_owner;
        // Owner and troops are read once here and captured by the click handler below. The march
        // button therefore works with the values of the latest draw, and the label must be drawn
        // again whenever either changes.
        int troops = GarrisonOf(data);
        label.country_ui.Active = false;
        label.owner_name.Content = NameOf(owner);
        label.bing_num.Content = $"{troops}";
        // Exactly one of the two groups is visible: difficulty for an unoccupied region, troops
        // for a held one.
        label.other_diff.Active = label.country_other_go.Active = !isHeld;
        label.bingNum.Active = label.country_bingNum.Active = label.country_enemy_go.Active = isHeld;
        if (isHeld) ShowOwner(label, owner);
        else if (Tables.Get4XRegionTable(index) is { } row)
            label.other_diff_text.Content = label.country_other_desc_text.Content = DifficultyName(row.difficulty);
        XTouch.OnClick(label.country_ui_btn, () =>
        {
            XUIManager.PlaySound(XGameConsts.k_small_clcik);
            ClickCountryUiMarch(owner, troops, index);
        });
    }

    public void DrawAllOutpost()
    {
        foreach (var (index, _) in x4x?.outposts ?? []) DrawOutpostViewMsg(index);
    }

    public void DrawOutpostViewMsg(string index)
    {
        if (!OutpostViewMsgS.TryGetValue(index, out var label)) label = OutpostViewMsgS[index] = CreateOutpostLabel(index);
        label.country_ui.Active = false;
        // Shows 0 when the record has no outpost with this id.
        label.bing_text.Content = $"{x4x?.outposts.GetValueOrDefault(index)?.bingNumS.Total() ?? 0}";
    }

    public void RemoveOutpostViewMsg(string index) => Delete(OutpostViewMsgS, index);

    /// <summary>A tap on a region's label. The player's own regions, and those that a march is heading for, open nothing.</summary>
    public void ClickCountryMsg(string index)
    {
        // Other pop-ups close before any of the checks, so a tap on a region that opens nothing
        // still clears the screen.
        CloseAllCountryMsgUi(index);
        CloseAllOutputMsgUi("");
        if (x4x?.Player is not { } player || player.regions.Contains(index)) return;
        if (X4XController.actionIsMainCity(index)) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_map_no_click));
        else if (!X4XController.acitonHasMarch(k_player, index) && RegionViewMsgS.TryGetValue(index, out var label))
        {
            label.country_ui.Active = true;
            // The time is measured from the player's main region, which is also where
            // TryCreateMarch starts the march.
            label.country_time_text.Content = TerritoryTexts.MarchTime(X4XController.GetMarchTime(player.mainRegion, index));
            label.country_bing_text.Content = $"{GarrisonOf(RegionDataS[index])}";
        }
    }

    /// <summary>The march button of a region: the player chooses the troops, and they leave with the first idle queue.</summary>
    public void ClickCountryUiMarch(string owner, int bingNum, string index)
    {
        // Without an idle queue the player sees the toast and the pop-up stays open. The queue
        // found here is captured for the deploy screen's callback, but it is only occupied once
        // the march has been created.
        if (x4x?.Player is not { } player || IdleQueueOrToast() is not { } queue) return;
        long time = X4XController.GetMarchTime(player.mainRegion, index);
        XX4XDeployUi.Open(owner != k_no_owner, bingNum, time, troops => Game4X.TryCreateMarch(k_player, index, owner, troops, queue), null);
        CloseAllCountryMsgUi("");
    }

    public void ClickOutpostMsg(string index)
    {
        CloseAllCountryMsgUi("");
        CloseAllOutputMsgUi(index);
        if (X4XController.acitonHasMarchOutpost(k_player, index) || !OutpostViewMsgS.TryGetValue(index, out var label)) return;
        // Refreshes the troop count, but also hides the pop-up, so it must come before the line
        // that shows it.
        DrawOutpostViewMsg(index);
        label.country_ui.Active = true;
        label.time_text.Content = TerritoryTexts.MarchTime(X4XController.GetOutposMarchTime(index));
    }

    /// <summary>The march button of an outpost. It needs stamina, but no troops.</summary>
    public void ClickOutpostUiMarch(string index)
    {
        // The queue is looked up before stamina, so a player without an idle queue is neither
        // charged nor offered more.
        if (IdleQueueOrToast() is not { } queue) return;
        if (MarchStamina.IsEnough) Send();
        else MarchStamina.Offer(Send, null);

        // Runs at once when stamina suffices, otherwise as the callback of the offer. Spend is
        // checked in both cases, and nothing is sent if it fails.
        void Send()
        {
            if (!MarchStamina.Spend()) return;
            CloseAllOutputMsgUi("");
            Game4X.TryCreateOutpostMarch(index, queue);
        }
    }

    /// <param name="index">The region whose pop-up stays as it is; empty for none.</param>
    public void CloseAllCountryMsgUi(string index) => ClosePopups(RegionViewMsgS, index);

    /// <param name="index">The outpost whose pop-up stays as it is; empty for none.</param>
    public void CloseAllOutputMsgUi(string index) => ClosePopups(OutpostViewMsgS, index);

    public void UpdateCountryViewMsgPos()
    {
        // Labels are only created for ids found in RegionDataS, which is why the lookup needs no
        // check.
        foreach (var (index, label) in RegionViewMsgS) label.MoveTo(ToScreen(RegionDataS[index].region.Node.Position));
    }

    public void UpdateOutpostViewMsgPos()
    {
        foreach (var (index, label) in OutpostViewMsgS) label.MoveTo(ToScreen(OutpostPos(index)));
    }

    X4XViewCountryMsgMono CreateRegionLabel(string index)
    {
        var label = Spawn<X4XViewCountryMsgMono>(XGameConsts.k_4x_view_country_msg_ui, mn.view_canvas.Node, index);
        // Bind adds components to the label, so it belongs here and not in the drawing method,
        // which runs repeatedly on the same label.
        label.Bind(() =>
        {
            XUIManager.PlaySound(XGameConsts.k_page);
            ClickCountryMsg(index);
        });
        // One particular region's label and march button are registered with the guide under fixed
        // keys.
        if (index == XStaticIdS.k_4x_other_id)
        {
            XGuide.instance.regClickKey("【Map界面】016号据点", label.btn);
            XGuide.instance.regClickKey("【Map界面】Send March按钮", label.country_ui_btn);
        }
        return label;
    }

    X4XViewOutpostMsgMono CreateOutpostLabel(string index)
    {
        var label = Spawn<X4XViewOutpostMsgMono>(XGameConsts.k_4x_view_outpost_msg_ui, mn.view_canvas.Node, index);
        label.Bind(() =>
        {
            ClickOutpostMsg(index);
            XRedPoint.instance.ClickNewOutpost(index);
        });
        // This handler needs nothing but the id, so it is set once. A region's march button also
        // depends on owner and troops and is set on every draw.
        XTouch.OnClick(label.country_ui_btn, () => ClickOutpostUiMarch(index));
        return label;
    }

    static void ShowOwner(X4XViewCountryMsgMono label, string owner)
    {
        label.icon.Colour = ColourOf(owner);
        label.owner_name.OutlineColour = Colour.Mix(ColourOf(owner), Colour.Black, k_outline_shade);
        // The player's icon comes from the first entry of player_shangzhen_bing_s, an AI country's
        // from its table row. If no troop row is found, the icon stays as it was.
        string? troop = owner == k_player
            ? XDataMgr.instance.player_shangzhen_bing_s.Values.FirstOrDefault()?.sid
            : Tables.Get4XEnemyTable(owner)?.bing_id;
        if (Tables.GetSbingzhongTable(troop) is { } row) XUIManager.ShowIcon(label.country_bing_icon, row.medium_icon);
    }

    static string NameOf(string owner)
    {
        if (owner == k_player) return XLanguage.GetText(XGameTexts.k_map_zhihuiguan_name);
        // Any owner other than the player who has no row in the enemy table gets the general name.
        if (Tables.Get4XEnemyTable(owner) is not { } row) return XLanguage.GetText(XGameTexts.k_map_other_name);
        return OpponentName.Of(row.name);
    }

    /// <summary>
    /// Difficulties count from 1: difficulty 1 reads entry 0, and 3 reads entry 2. A value of 0 or
    /// one beyond the list throws.
    /// </summary>
    static string DifficultyName(int difficulty) => XLanguage.GetText(XGameTexts.k_map_difficulty[difficulty - 1]);

    X4XCountry? CountryOf(X4XRegionData data) => x4x?.countries.GetValueOrDefault(data.owner);

    /// <summary>0 for an unoccupied region, whose garrison is hidden from the player.</summary>
    int GarrisonOf(X4XRegionData data) => CountryOf(data)?.RegionBingNum(data.index) ?? 0;

    /// <summary>
    /// Returns the first idle queue in list order without reserving it, or null after telling the
    /// player that there is none.
    /// </summary>
    X4XQueue? IdleQueueOrToast()
    {
        var idle = x4x?.queues.Find(queue => queue.IsIdle);
        if (idle is null) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_map_no_queue));
        return idle;
    }

    static void ClosePopups<T>(OrderedMap<string, T> labels, string except) where T : X4XViewLabelMono
    {
        // Ids are never empty in normal use, so passing "" matches no label and closes every
        // pop-up in the map.
        foreach (var (index, label) in labels)
            if (index != except) label.country_ui.Active = false;
    }
}
