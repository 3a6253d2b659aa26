using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// A match against an opponent from the table, fought beside the lane of the battle scene. From <see cref="ReadyToPvp"/> to
/// <see cref="EndPvp"/> it borrows the campaign's camera and music, and <see cref="XGame"/> answers with its lists and flags.
/// </summary>
[Live]
public sealed class XGamePvp : Component
{
    const float k_summon_wait_seconds = .02f, k_music_volume = .95f;

    public XGamePvpMono mn;

    /// <summary>From the preparation of a match until its result is closed.</summary>
    public bool isOnPvp;

    public bool isOver, isOverIng;

    /// <summary>Everybody who was spawned for the match, the dead too.</summary>
    public readonly List<PersonUnit> goodManS = [], badManS = [];

    /// <summary>The player's points before the match.</summary>
    public long point;

    /// <summary>What the opponent's troops wear, by troop id.</summary>
    OrderedMap<string, XEquipPvp> badManSEquip = [];

    /// <summary>The pose point of each side's next summoned soldier.</summary>
    int cmdCreatePersonIndex_g, cmdCreatePersonIndex_b;

    // The camera as the camp had it.
    float pve_camera_max_posZ, pve_camera_min_posZ, pve_camera_max_posX, pve_camera_min_posX;
    float pve_camera_default_posx, pve_camera_default_posz;
    Vector3 pve_camera_pos;

    public bool isFighting => isOnPvp && !isOver;

    static XGame Game => XGame.instance!;
    static XDataMgr Data => XDataMgr.instance;

    protected override void Awake() => mn = Game.mn.pvp;

    protected override void Update()
    {
        if (!isFighting) return;
        if (GoodManWin()) Over(true);
        else if (BadManWin()) Over(false);
    }

    /// <summary>Puts both sides on the field, where they wait for <see cref="StartPvp"/>.</summary>
    public void ReadyToPvp()
    {
        if (isOnPvp) return;
        isOnPvp = true;
        InitSoliderS();
        SavePveCamera();
        PvpCamera();
        point = Data.pvp!.point;
        Game.SuspendCamp(true);
        Game.StopPlayBgm();
        TwoTrackMusic.PlayMusic(XGameConsts.k_bgm_pvp_bgm, k_music_volume);
    }

    public void StartPvp()
    {
        var camera = Game.mn.cameraControl;
        camera.isBanLimit = camera.isBanMove = false;
        foreach (var soldier in goodManS.Concat(badManS)) SwitchAi(soldier, true);
    }

    public void Over(bool isWin)
    {
        isOver = true;
        if (XPvpJieSuanUi.instance != null) return;
        XPvpRouGeUi.self.Alive()?.Cancel();
        XPvpFighthUi.self.Alive()?.Close();
        XPvpJieSuanUi.Open(isWin, EndPvp);
    }

    /// <summary>Gives the scene back to the campaign.</summary>
    public void EndPvp()
    {
        if (!isOnPvp) return;

        // While the flag is set these are the perks of the match; afterwards they would be the campaign's.
        Game.rouGe.ClearRouge(isGood: true);
        Game.rouGe.ClearRouge(isGood: false);
        isOnPvp = isOver = false;
        Reset();
        Game.SuspendCamp(false);
        Game.StartPlayBgm();
    }

    /// <summary>Restores the camera and removes the soldiers, who take their overhead widgets with them.</summary>
    public void Reset()
    {
        PveCamera();
        foreach (var soldier in goodManS.Concat(badManS)) soldier.Alive()?.Node.DestroyNow();
        goodManS.Clear();
        badManS.Clear();
    }

    /// <summary>Summoned soldiers take their side's pose points in turn, and do not wait for the start.</summary>
    public void OnCmdCreatePerson(string id, int num, bool isGood, int bing_lv, bool count_bing_num)
    {
        Log.Info($"PVP OnCmdCreatePerson : {id}, {isGood}, {bing_lv}, {count_bing_num}");
        if (!isFighting) return;
        var poses = Poses(isGood);
        ref int index = ref isGood ? ref cmdCreatePersonIndex_g : ref cmdCreatePersonIndex_b;
        for (int i = 0; i < num; i++)
        {
            CreateSolider(id, isGood, poses.Children[index], bing_lv, count_bing_num, onFight: true);
            index = (index + 1) % poses.ChildCount;
        }
    }

    // What the opponent's equipment adds to one of his troops, in percent. Units ask while they fight, so these make no garbage.

    public float GetBingAllEquipAddValue(string bing_id, string main_attr_id)
    {
        if (!badManSEquip.TryGetValue(bing_id, out var worn)) return 0;
        float sum = 0;
        foreach (var piece in worn.equips) sum += XEquipController_zj.GetEquipMainAttrValueTB(piece.equip_id, piece.lv, main_attr_id);
        return sum;
    }

    public float GetBingAllEquipDeputyAttrValue(string bing_id, string deputy_attr_id)
    {
        if (!badManSEquip.TryGetValue(bing_id, out var worn)) return 0;
        var tables = XStaticMgr.instance;
        float sum = 0;
        foreach (var piece in worn.equips)
            if (piece.deputy_attrs.TryGetValue(deputy_attr_id, out int lv) && tables.GetEquipTable(piece.equip_id) is { } row)
                sum += tables.GetEquipDeputyAttrLvTable(deputy_attr_id, row.quality, lv)?.attr_value ?? 0;
        return sum;
    }

    public float GetBingEquipSuitAttrValue(string bing_id, string suit_attr_key) =>
        badManSEquip.TryGetValue(bing_id, out var worn) ? worn.entries.Get(suit_attr_key, 0) : 0;

    bool GoodManWin() => !badManS.Exists(static soldier => soldier != null);
    bool BadManWin() => !goodManS.Exists(static soldier => soldier != null);

    Node Poses(bool isGood) => isGood ? mn.soldierGoodPoseTransS_p : mn.soldierBadPoseTransS_p;

    void InitSoliderS()
    {
        badManSEquip = Data.GetPvpEnemysBingSEquipS();
        LineUp(true, Data.GetPvpShangZhenBingS().OrderBy(slot => slot.Key).Select(slot => (slot.Value, Data.GetBing(slot.Value)?.lv ?? 1)));
        LineUp(false, (Data.GetPvpEnemysBingS() ?? []).Select(troop => (troop.id, int.TryParse(troop.lv, out int lv) ? lv : 1)));

        void LineUp(bool isGood, IEnumerable<(string id, int lv)> troops)
        {
            foreach (var ((id, lv), pose) in troops.Zip(Poses(isGood).Children))
                CreateSolider(id, isGood, pose, lv, count_bing_num: true, onFight: false);
        }
    }

    void CreateSolider(string sid, bool isGood, Node point, int lv, bool count_bing_num, bool onFight)
    {
        var soldier = XFightObject.Create(null, sid, isGood, point.Position.X, point.Position.Z, point.Rotation, lv, count_bing_num);
        if (soldier == null) return;
        SwitchAi(soldier, false);
        if (onFight) this.Later(() => SwitchAi(soldier, isFighting), k_summon_wait_seconds);
        Game.AddFightObject(soldier);
    }

    static void SwitchAi(PersonUnit soldier, bool on)
    {
        if (soldier.Alive() is XFightObject fighter) fighter.ai.Alive()?.Enabled = on;
    }

    void SavePveCamera()
    {
        var camera = Game.mn.cameraControl;
        (pve_camera_min_posX, pve_camera_max_posX, pve_camera_min_posZ, pve_camera_max_posZ) = camera.Limits;
        (pve_camera_default_posx, pve_camera_default_posz) = (camera.default_posx, camera.default_posz);
        pve_camera_pos = camera.Node.LocalPosition;                 // local: a last blast may still shake its parent when it is restored
    }

    void PvpCamera()
    {
        var (camera, view) = (Game.mn.cameraControl, mn.cameraControl);
        (camera.isBanHeight, camera.newHeight) = (true, XGameConsts.k_pvp_camera_y);
        (camera.Limits, camera.default_posx, camera.default_posz) = (view.Limits, view.default_posx, view.default_posz);
        camera.Node.Position = new Vector3(view.default_posx, XGameConsts.k_pvp_camera_y, view.default_posz);
        camera.Node.Rotation = view.Node.Rotation;
    }

    void PveCamera()
    {
        var camera = Game.mn.cameraControl;
        camera.Limits = new(pve_camera_min_posX, pve_camera_max_posX, pve_camera_min_posZ, pve_camera_max_posZ);
        (camera.default_posx, camera.default_posz) = (pve_camera_default_posx, pve_camera_default_posz);
        (camera.isBanLimit, camera.isBanMove, camera.isBanHeight) = (true, true, false);
        (camera.Node.LocalPosition, camera.Node.Rotation) = (pve_camera_pos, Game.mn.cameraBeginTrans.Rotation);
    }
}
