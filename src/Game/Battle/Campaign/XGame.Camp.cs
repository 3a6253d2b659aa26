using System.Numerics;

namespace Convoy.Game;

// The camp: the convoy waits at the fire until the player starts the stage.
public sealed partial class XGame
{
    /// <summary>Seconds for which the last flames burn down, and for which the embers smoke.</summary>
    const float k_ember_seconds = 4;

    /// <summary>Seconds in which the fire's light fades.</summary>
    const float k_glow_seconds = 1.5f;

    const float k_warm_up_seconds = .2f;

    static readonly Vector3 k_far_away = new(0, 0, 10000);

    Node? huoDuiFireEff;

    // The battle camera as the scene has it.
    Vector3 cameraDefaultPos;
    Quaternion cameraDefaultRot;
    float cemeraDefaultMinPosZ;

    protected override void Start()
    {
        pvp = Node.Need<XGamePvp>();
        x4x = Node.Need<XGame4X>();
        StartPlayBgm();
        cur_container = new Node("cur_container");
        next_container = new Node("next_container") { Position = zOff };

        var camera = mn.cameraControl;
        (cameraDefaultPos, cameraDefaultRot, cemeraDefaultMinPosZ) = (camera.Node.Position, camera.Node.Rotation, camera.min_posZ);
        mn.astar.Active = true;
        LoadMapFile();
        ShowOutlook();
        PlaceConvoy();
        CreateAllPool();
        InitNextScene();

        camera.isBanLimit = camera.isBanMove = true;
        camera.Node.Position = mn.cameraBeginTrans.Position + map_offset;
        camera.Node.Rotation = mn.cameraBeginTrans.Rotation;
        CreateHuoDui();
    }

    /// <summary>The player starts the stage: the soldiers board, the camera rises, and the first perks are offered.</summary>
    public void RealStart()
    {
        if (!X4XController.On4XPve) XChapterController.actionAttackStage();
        music.PlayFight();
        HideOutlook();
        RealStartPrivate();
        float boarding = ShangCheSoldierForPose();
        if (boarding > 0) this.Later(RealStart2, boarding);
        else RealStart2();
        DestroyHuoDui();
    }

    /// <summary>Takes over the vehicle that the player has put into the line-up. After the start it stays as it is.</summary>
    public void UpdateZhenRong()
    {
        if (Campaign.section > 1 || map is null || baseCar == null) return;
        map.UpdateGoodS(mn.beginTrans2.Position, CarPaths.second);
        SetCars(baseCar, map.secondCar);
    }

    /// <summary>During a PvP match it is day, and the soldiers of an interrupted stage must not think that their battle has begun.</summary>
    public void SuspendCamp(bool isSuspended)
    {
        huoDuiFireEff.Alive()?.Get<Lighting>()?.Enabled = !isSuspended;
        foreach (var soldier in goodManS) soldier.Alive()?.Node.Get<PersonAI>()?.Enabled = !isSuspended;
    }

    void PlaceConvoy()
    {
        map = new XMapMgr();
        var (first, second) = (mn.beginTrans.Position, mn.beginTrans2.Position);
        if (SectionPlan.Snapshot is not { } saved)
        {
            map.InitGoodS(first, CarPaths.first, second, CarPaths.second);
            InitSoldierPoseS();
        }
        else
        {
            foreach (var (id, lv) in saved.rouges) rouGe.rouGeS[id] = lv;
            (rouGeRefeshNum, rouGeAllInNum) = (saved.rouge_refrsh_num, saved.rouge_allin_num);
            map.InitGoodS(first, CarPaths.first, second, CarPaths.second, saved, StartArea.Of(mn.beginRectTrans));
        }
        goodManS.AddRange(map.goodManS);
        SetCars(map.baseCar, map.secondCar);
    }

    void RealStart2()
    {
        var camera = mn.cameraControl;
        Tween.Move(camera.Node, cameraDefaultPos + map_offset, XGameConsts.k_begin_game_camera_tween_time);
        Tween.Rotate(camera.Node, cameraDefaultRot, XGameConsts.k_begin_game_camera_tween_time).OnDone(() =>
        {
            camera.isBanLimit = camera.isBanMove = false;
            PickPerks(OnRealStart);
        });
    }

    /// <summary>Blows up one building of each kind out of sight, so that the first real explosion has nothing left to prepare.</summary>
    static void CreateAllPool()
    {
        foreach (var kind in XStaticMgr.instance.GetAllJianZhu())
            if (XStaticMgr.instance.GetSattributeTabl(kind.id) is { } row) CreateBuildBombPool(row.res);
        if (XTools.ClonePoolEff(XGameConsts.k_liudan_atk_effect) is { } explosion) explosion.Position = k_far_away;
    }

    static void CreateBuildBombPool(string res)
    {
        if (XTools.Clone(res) is not { } model) return;
        model.Position = k_far_away;
        model.Later(() =>
        {
            model.GetBelow<XRFModelExplode>()?.Explode();
            model.Destroy();
        }, k_warm_up_seconds);
    }

    void CreateHuoDui()
    {
        PutOnFireplace(XGameConsts.k_huodui_res_model);
        huoDuiFireEff = PutOnFireplace(XGameConsts.k_huodui_res_fire_eff);
    }

    /// <summary>The fire goes out, and smokes for a while.</summary>
    void DestroyHuoDui()
    {
        if (huoDuiFireEff.Alive()?.Get<Lighting>() is { } evening) evening.Enabled = false;     // day comes while the camera rises
        huoDuiFireEff.Alive()?.GetBelow<Lamp>()?.FadeOut(k_glow_seconds);
        BurnDown(huoDuiFireEff);
        var smoke = PutOnFireplace(XGameConsts.k_huodui_res_die_eff);
        smoke.Later(() => BurnDown(smoke), k_ember_seconds);

        static void BurnDown(Node? effect)
        {
            if (effect == null) return;
            XTools.StopEffect(effect);
            effect.Later(effect.Destroy, k_ember_seconds);
        }
    }

    void ClearHuoDui() => DestroyChildren(mn.huodui);

    Node? PutOnFireplace(string path)
    {
        var part = XTools.Clone(path);
        if (part != null) part.SetParent(mn.huodui, keepWorldPose: false);
        return part;
    }
}
