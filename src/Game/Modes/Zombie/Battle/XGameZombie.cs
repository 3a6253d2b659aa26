using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// A run of the zombie mode: stage after stage, with a perk pick before each, until the base falls. This file has the course of
/// the run; the others have the waves and the soldiers' posts.
/// </summary>
public sealed partial class XGameZombie : BattleController
{
    /// <summary>The stage after this one never ends: it repeats, and the time survived is the score.</summary>
    public const int k_last_numbered_stage = XShuZhi.k_corpse_max_stage - 1;

    /// <summary>A player who got past the first stages may skip whole blocks of them in his next run.</summary>
    const int k_skip_after_stage = 10, k_stage_block = 5;

    const float k_ending_speed = .9f;

    static readonly Vector3 k_out_of_sight = new(0, 0, 10000);

    public XGameZombieMono mn;

    /// <summary>Null outside the mode.</summary>
    public static XGameZombie? instance { get; private set; }

    /// <summary>0 until the opening is over.</summary>
    public int curStage { get; private set; }

    /// <summary>Seconds of the current stage; in the endless one, of all its rounds.</summary>
    public float curStageTime { get; private set; }

    public bool IsEndless => curStage > k_last_numbered_stage;

    /// <summary>The average level of the line-up when the run began.</summary>
    public int ZhenRongAverageLv => XDataMgr.instance.zombieRunAverageLv;

    public override Node camshake => mn.camshake;
    public override XFightBaseUi? Hud => XZombieFightUi.instance;

    /// <summary>The stage at which a run begins.</summary>
    public static int CalcCurStage(int bestStage) => bestStage <= k_skip_after_stage ? 1 : (bestStage - 1) / k_stage_block * k_stage_block + 1;

    public override IEnumerable<string> LineUp() => ModeLineUp.Zombie.Troops().OrderBy(slot => slot.Key).Select(slot => slot.Value);

    public override bool IsScenery(Collider collider) => collider == mn.floor || mn.colliderS.Contains(collider);

    public override void RemoveFightObjet(PersonUnit? man)
    {
        if (man.Alive() is XZombieObject zombie) RemoveZombieObject(zombie);
        else if (man.Alive() is XZombieFightObject soldier) RemoveSoldier(soldier);
    }

    public void CountTime()
    {
        if (!isOverOrIng) curStageTime += Time.Delta;
    }

    public void ReCountTime() => curStageTime = 0;
    public void StopPlayBgm() => music.StopLayer();

    protected override void Awake()
    {
        base.Awake();
        instance = this;
        mn = Node.Need<XGameZombieMono>();
        posts = new XZombieFightObject?[mn.soldierPosesL.Length + mn.soldierPosesR.Length];
        isOver = true;
        XDataMgr.instance.zombieRunAverageLv = XZombieController.GetZhenRongAverageLv();
    }

    protected override void Start()
    {
        music.PlayFight();
        cur_container = new Node(nameof(cur_container));
        mn.pathGraph.Active = true;
        colliderS.AddRange(mn.colliderS);
        CreateBase();

        // Fills the pool before the first grenade needs it.
        if (XTools.ClonePoolEff(XGameConsts.k_liudan_atk_effect) is { } blast) blast.Position = k_out_of_sight;

        var camera = mn.cameraControl;
        camera.isBanLimit = camera.isBanMove = true;
        (camera.Node.Position, camera.Node.Rotation) = (mn.cameraBeginTrans.Position, mn.cameraBeginTrans.Rotation);
        XZombiePlayFightUi.Open(SetFirstStage);
    }

    protected override void Update()
    {
        if (isOverOrIng) return;
        CountTime();

        // A pause that began in this very frame ends first. Under the end's overlay its screen could never be closed.
        if (Time.Scale == 0) return;
        if (baseBuild == null) Lose();
        else if (!onCreatingZombieS && badManS.Count == 0) WinStage();
    }

    /// <summary>The delayed calls belong to this object, and end with it.</summary>
    protected override void OnDestroy()
    {
        if (instance != this) return;
        instance = null;
        XDataMgr.instance.zombieRunAverageLv = 0;
    }

    void CreateBase()
    {
        var place = mn.jidi.Position;
        int lv = Math.Max(1, ZhenRongAverageLv);                    // an empty line-up has the average 0
        baseBuild = XBuildObject.Create(XStaticIdS.k_obj_id_zombie_base_build, place.X, place.Z, 0, lv, "", isGood: true)!;
        AddBuildObject(baseBuild);
        var door = baseBuild.mn.off_point!;
        (exitPosition, exitRotation) =
            (XTools.GetLocalPositionInContainer(door, cur_container), XTools.GetLocalRotationInContainer(door, cur_container));
    }

    void SetFirstStage()
    {
        curStage = CalcCurStage(XDataMgr.instance.corpse!.best_stage);
        CatchUpOnPicks(1);
    }

    /// <summary>One pick for each stage that was skipped; at least the pick of stage 1.</summary>
    void CatchUpOnPicks(int rouge_show_stage) => XRouGeZombie.Open($"{rouge_show_stage}", () =>
    {
        if (rouge_show_stage + 1 < curStage) CatchUpOnPicks(rouge_show_stage + 1);
        else BeginBattle();
    });

    void BeginBattle()
    {
        mn.cameraControl.isBanLimit = mn.cameraControl.isBanMove = false;
        isOver = false;
        StartWaves();
    }

    void WinStage()
    {
        if (IsEndless) XZombieController.actionStageTime(curStageTime);
        else
        {
            XZombieController.actionPassStage(++curStage);
            ReCountTime();
        }
        isOverIng = true;
        XRouGeZombie.Open($"{curStage}", () =>
        {
            StartWaves();
            isOverIng = false;
        });
    }

    /// <summary>Shows the ruined base for as long as the campaign shows the enemy's.</summary>
    void Lose()
    {
        isOverIng = mn.cameraControl.isBanMove = true;
        CancelPlacements();
        CancelWaves();
        var overlay = XLoadingUiAlpha.Open(0, false);
        XUpdate.GameSpeed(k_ending_speed);
        this.Later(() =>
        {
            XUpdate.GameSpeed(1);
            overlay.Close();
            (isOver, isOverIng) = (true, false);
            StopPlayBgm();
            GrantRewards();
        }, XStaticMgr.instance.GetSattributeTabl(XStaticIdS.k_obj_id_base_build)!.default_dead_time);
    }

    void GrantRewards()
    {
        if (IsEndless) XZombieController.actionStageTime(curStageTime);
        string rewards = XZombieController.actionStageReward(isWin: false, curStage);
        XZombieJieSuanUi.Open(curStage, rewards, () => XMainGame.instance.ToMainZombie(null, isCut: true));
    }
}
