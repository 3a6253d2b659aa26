using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// The territory map's part of the battle scene. It owns the map, keeps it hidden until <see cref="Show"/>, runs it while it is
/// shown, and takes the player's marches from their departure to their fight. No screen of the game leads to it.
/// </summary>
public sealed class XGame4X : Component
{
    const string k_player = XStaticIdS.k_4x_country_player;

    /// <summary>Seconds of game time from the lobby's opening to the start of a battle, and to the effect after one.</summary>
    const float k_battle_delay = .01f, k_effect_delay = .2f;

    const int k_points_for_a_region = 1;

    /// <summary>
    /// Cloned on first use, which saves every start of the game about 15 ms of reading the template. It starts inactive.
    /// </summary>
    public X4XMono mn => clone != null ? clone : clone = Node.Clone(Resources.Template(XGameConsts.k_4x_prefab)!, null).Need<X4XMono>();

    /// <summary>The map is shown, and the AI countries act.</summary>
    public bool IsOnline { get; private set; }

    X4X? x4x;
    X4XMono? clone;

    /// <summary>The battle camera and its control, switched off while the map is shown.</summary>
    readonly List<Component> suspended = [];

    X4XView View => mn.x4xview;

    protected override void Awake() => x4x = XDataMgr.instance.x4x;

    protected override void Update()
    {
        // The map's times are time stamps, so the pause follows the wall clock: a perk pick stops game time, and long frames are capped.
        if (X4XController.actionCheckMarchOnPause(Time.ClockDelta) || !IsOnline) return;
        X4XController.acitonUpdateAIOnline();
        View.DrawMarchView();
        X4XController.actionCheckMarchS(Time.RealDelta);
        string outpost = X4XController.actionUpdateCreateNewOutpost();
        if (outpost != "") View.DrawOutpostViewMsg(outpost);

        View.UpdateMarchView();
        View.UpdateMarchOutpostView();
        View.UpdateCheckCreateArriveView();
        View.UpdateCheckCreateArriveOutpostView();
    }

    protected override void OnDestroy() => X4XController.view = null;

    /// <summary>Shows the map in place of the battlefield, after the AI countries and the outposts have caught up.</summary>
    public void Show()
    {
        if (x4x is null || IsOnline) return;
        if (x4x.countries.Count == 0) X4XController.actionInitCountriesData();
        View.Prepare(x4x);
        X4XController.view = View;
        X4XController.actionInitFreePlayerOutpostPoses();
        SuspendBattleCamera();
        mn.Node.Active = true;

        if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_ban_4x_search_no_owner)) ResetForTutorial(x4x);
        X4XController.actionAIBackOnline();
        X4XController.actionCreateNewOutpostBackOnline();
        View.InitView();
        IsOnline = true;
    }

    public void Hide()
    {
        if (!IsOnline) return;
        mn.Node.Active = IsOnline = false;
        foreach (var component in suspended) component.Enabled = true;
        suspended.Clear();
    }

    /// <summary>One of the player's marches has arrived at its region.</summary>
    public void DoFightPlayer(X4XMarch march)
    {
        if (X4XController.actionRegionState(march.to) is not { ret: 0, state: var state }) return;
        if (state == X4XController.k_region_enemy) DoPvp(march);
        else if (state == X4XController.k_region_unoccupied) DoEnterPve(march.to, march.bings);
    }

    /// <summary>The fight for a region of an AI country, which is decided at once.</summary>
    public void DoPvp(X4XMarch march)
    {
        if (X4XController.acitonDoPvpPlayer(march) is not { ret: 0, is_win: var isWin }) return;
        if (isWin)
        {
            ShowConquest(GetRegionPos(march.to));
            View.SetRegionOwner(march.to, march.owner, true);
            return;
        }
        View.DrawCountryViewMsg(march.from);
        View.DrawCountryViewMsg(march.to);
    }

    /// <summary>Loads the battlefield of an unoccupied region and starts its battle.</summary>
    public void DoEnterPve(string region, OrderedMap<string, int> bings)
    {
        if (X4XController.actionDoPvePlayer(region, bings) != 0) return;
        if (x4x is { gm_skip_pve: > 0 }) X4XController.actionPveOverPlayer(region, true);
        else XMainGame.instance.ToMain(() => XLater.Do(XMainGame.PlayGame, k_battle_delay), true, XMainUi.guanka);
    }

    /// <summary>Books the result of the battle for a region, and returns to the lobby.</summary>
    public void DoPveOver(string region, bool is_win)
    {
        int before = GetNewRank();
        X4XController.actionPveOverPlayer(region, is_win);
        if (GetNewRank() != before) XRedPoint.instance.NewRank();
        var position = GetRegionPos(region);
        XMainGame.instance.ToMain(() =>
        {
            XMainUi.Open(XMainUi.junying);
            XX4XJieSuanTipUi.Open(is_win, k_points_for_a_region);
            if (is_win) XLater.Do(() => ShowConquest(position), k_effect_delay);
        }, true, XMainUi.guanka);
    }

    /// <summary>The player's rank points; -1 before the countries are set up.</summary>
    public int GetNewRank() => X4XController.GetCountriesRankPoints().Get(k_player, -1);

    /// <summary>Sends troops from the main region, with an idle queue.</summary>
    /// <returns>0, or -1 when the march is refused; the queue then stays idle.</returns>
    public int TryCreateMarch(string country, string index, string owner, OrderedMap<string, int> bings, X4XQueue queue)
    {
        if (x4x?.countries.GetValueOrDefault(country)?.mainRegion is not { } from) return -1;
        long time = X4XController.GetMarchTime(from, index);
        if (X4XController.actionCreateMarch(k_player, from, index, XTime.TimeStampMs, time, bings, true).march is not { } march) return -1;
        X4XController.actionQueueGoGoGo(queue, march.ID, index, march.BehaveType);
        View.DrawCountryViewMsg(from);
        View.DrawMarch(march);
        return 0;
    }

    /// <returns>0, or -1 when the march is refused; the queue then stays idle.</returns>
    public int TryCreateOutpostMarch(string index, X4XQueue queue)
    {
        long time = X4XController.GetOutposMarchTime(index);
        if (X4XController.actionCreateOutpostMarch(index, XTime.TimeStampMs, time).march is not { } march) return -1;
        X4XController.actionQueueGoGoGo(queue, march.ID, index, march.BehaveType);
        View.DrawMarchOutpost(march);
        return 0;
    }

    /// <param name="clickCb">Gets the number of troops that came home.</param>
    public void DoOutpostArrive(X4XMarchOutpost march, Action<int>? clickCb)
    {
        X4XController.actionRemoveMarchOutpost(k_player, march.to);
        if (X4XController.actionDoOutpostArrive(march) is not { ret: 0, num: var troops }) return;
        View.DeleteMarchOutpostView(march.ID);
        View.RemoveOutpostViewMsg(march.to);
        View.DrawCountryViewMsg(march.from);
        clickCb?.Invoke(troops);
    }

    public Vector3 GetRegionPos(string index) => View.RegionPos(index);
    public Vector3 GetPlayerMainCityPos() => GetRegionPos(MainRegion);

    /// <summary>The screen position of a region's label. "0" is the player's main region.</summary>
    public Vector2 GetRegionUiPos(string index) => LabelPos(View.RegionViewMsgS.GetValueOrDefault(index == k_player ? MainRegion : index));

    public Vector2 GetOutpostUiPos(string index) => LabelPos(View.OutpostViewMsgS.GetValueOrDefault(index));

    string MainRegion => x4x?.Player?.mainRegion ?? "";

    static Vector2 LabelPos(X4XViewLabelMono? label) => label == null ? Vector2.Zero : label.Node.Position.AsVector2();

    void SuspendBattleCamera()
    {
        if (Camera.Main.Alive() is not { } camera) return;
        suspended.Add(camera);
        if (camera.Node.Get<XCameraControl>() is { Enabled: true } control) suspended.Add(control);
        foreach (var component in suspended) component.Enabled = false;
    }

    /// <summary>The lesson needs all troops at home, an idle queue and full stamina.</summary>
    static void ResetForTutorial(X4X record)
    {
        var marches = record.Player?.marches ?? [];
        foreach (var (bing, num) in marches.SelectMany(march => march.bings)) record.freebings.Increase(bing, num);
        marches.Clear();
        record.CreateQueues();
        record.Save();
        int missing = XShuZhi.k_tili_show_limit - MarchStamina.Current;
        if (missing > 0) XPlayerController.actionTiLi(missing, true);
    }

    static void ShowConquest(Vector3 position)
    {
        if (XTools.CloneEffect(XGameConsts.k_effects_chongjiboEff, false, null) is not { } effect) return;
        XTools.ChangeLayer(effect, XStaticIdS.k_4x_layer);
        effect.Position = position;
    }
}
