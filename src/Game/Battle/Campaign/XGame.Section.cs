using System.Numerics;

namespace Convoy.Game;

// One section: it is built from its map, runs until the main base or the base car falls or time is up, and ends.
public sealed partial class XGame
{
    /// <summary>The map of the section that is to be built next.</summary>
    XMapFile? mf;

    /// <summary>Where the base car last was, and where the main base is: the end of a section shows one of them.</summary>
    Vector3 baseCarV3, baseBuildV3;

    protected override void Update()
    {
        if (pvp.isOnPvp) return;
        XGuide.instance.Update();
        XGuideGame.instance.Update();
        if (isOverOrIng) return;

        // The car comes first: without it the convoy could not go on, even if the main base fell in the same frame.
        if (baseCar == null) Over(false);
        else
        {
            baseCarV3 = baseCar.Node.Position;
            if (baseBuild == null) Over(true);
        }
    }

    /// <summary>Ends the running section. Ignored while none runs.</summary>
    /// <param name="isAtkWin">The player has won.</param>
    public void Over(bool isAtkWin)
    {
        // A screen that stopped the game in this very frame is closed first; the callers ask again. Under the end's overlay
        // it could never be closed.
        if (isOverOrIng || Time.Scale == 0) return;
        isOverIng = true;
        Log.Warning((isAtkWin ? "攻方" : "防方") + "胜利");
        if (baseBuild != null && baseCar != null) Finish(isAtkWin);
        else OverCamera(isAtkWin);
    }

    /// <summary>Continues with a new base car where the old one was destroyed.</summary>
    public void ReliveCar()
    {
        if (baseCar != null || map is null) return;
        map.ReliveBaseCar(baseCarV3);
        SetCars(map.baseCar, secondCar);
        map = null;
        mn.cameraControl.isBanMove = false;
        if (XMainFightUi.instance.Alive() is { } hud) hud.AddTiLi(hud.game_max_tili);
        isOverIng = false;
    }

    /// <summary>Continues with another minute.</summary>
    public void ReliveTime()
    {
        XMainFightUi.instance.Alive()?.AddGameTime();
        isOverIng = false;
    }

    /// <summary>Reads the map of the current section and moves the start area to its near end.</summary>
    void LoadMapFile()
    {
        string path = SectionPlan.Current.map_file;
        mf = XMapFile.LoadMapFile(path);
        if (mf is null) Log.Error($"there is no map '{path}'");
        float offset = mf is null ? 0 : Math.Max(0, XGameConsts.k_map_height - mf.sizeY);
        map_offset = new Vector3(0, 0, offset);
        mn.beginS.Position = map_offset;
        mn.cameraControl.min_posZ = offset + cemeraDefaultMinPosZ;
    }

    /// <summary>Builds the enemy's side into the current container.</summary>
    void RealStartPrivate()
    {
        var built = new XMapMgr();
        var plan = SectionPlan.Current;
        if (mf is not null) built.Init(mf, mn.beginTrans.Position, CarPaths.first, plan.scene, plan.build_lv, plan.lv_add_per);
        (mf, map) = (null, null);

        badManS.AddRange(built.badManS);
        buildS.AddRange(built.buildS);
        colliderS.AddRange(built.colliderS);
        colliderS.AddRange(mn.colliderS);
        eventObjS.AddRange(built.eventObjS);
        emptyPosS.AddRange(built.emptyPosS);
        baseCarPathCol = built.baseCarPathCol;
        baseBuild = buildS.Find(build => build.Is(XStaticIdS.k_obj_id_base_build));

        // Its local position, because a later section is built up the road and comes to the origin afterwards.
        if (baseBuild != null) baseBuildV3 = baseBuild.Node.LocalPosition;
    }

    /// <summary>Offers the perks of the section that is about to begin.</summary>
    static void PickPerks(Action then) => XRouGeSection.Open(() =>
    {
        if (X4XController.On4XPve) X4XController.actionSelectRogue(true);
        else XChapterController.actionSelectRogue(true);
        then();
    });

    void OnRealStart()
    {
        isOver = false;
        XGuideGame.instance.CheckGuideGameStart();
    }

    /// <summary>Shows what was destroyed, a little slowed down, until its pieces are gone.</summary>
    void OverCamera(bool isAtkWin)
    {
        var overlay = XLoadingUiAlpha.Open(0, false);
        XUpdate.GameSpeed(XGameConsts.k_game_over_speed);
        if (isAtkWin) CamToTarget(baseBuildV3, XGameConsts.k_cam_pos_back_dis_build);
        else CamToTarget(baseCarV3, 0);
        var fallen = XStaticMgr.instance.GetSattributeTabl(isAtkWin ? XStaticIdS.k_obj_id_base_build : XStaticIdS.k_obj_id_base_car);
        this.Later(() =>
        {
            overlay.Close();
            if (isOverIng) Finish(isAtkWin);
            else XUpdate.GameSpeed(1);                              // revived meanwhile
        }, fallen?.default_dead_time ?? 0);
    }

    void CamToTarget(Vector3 target, float back)
    {
        mn.cameraControl.isBanMove = true;
        mn.cameraControl.MoveToPos(XGameConsts.k_game_over_cam_dt, target.X, target.Y, target.Z, back);
    }

    void Finish(bool isAtkWin)
    {
        XUpdate.GameSpeed(1);                                       // after a time-out too: it may come during the slow drag of an item
        (isOver, isOverIng) = (true, false);
        music.StopLayer();
        ClearKesou();
        NextStage(isAtkWin);
    }
}
