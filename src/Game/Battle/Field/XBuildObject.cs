using System.Numerics;

namespace Convoy.Game;

/// <summary>A building: it may shoot, send soldiers or blow up, and it leaves a ruin.</summary>
public class XBuildObject : XBaseObject
{
    const int k_spawn_paths = 5;

    public XBuildObjectMono mn;

    /// <summary>Null for a building without a door.</summary>
    public XFightObjSpawn? spawn;

    /// <summary>The part of the model that is turned as the map says.</summary>
    public Node rotate;

    /// <summary>The troop that it sends.</summary>
    public string soldier_id = "";

    /// <summary>The ruin.</summary>
    Node? dead;

    /// <summary>Null after its death.</summary>
    public XBuildObjectAI? AI { get; private set; }

    public bool needCreatePerson => spawn != null;

    /// <summary>The mortar fires each of its tubes once.</summary>
    public override int sdata_bullet_num =>
        Is(XStaticIdS.k_obj_id_paijipao) && mn.fire_point != null ? mn.fire_point.ChildCount : base.sdata_bullet_num;

    SJianZhulvTable? LevelRow => XStaticMgr.instance.GetJianZhuLv(sdata.id, lv);

    /// <summary>Null without a row or a model.</summary>
    public static XBuildObject? Create(string sid, float x, float z, float angle, int lv, string soldier_id, bool isGood) =>
        Create<XBuildObject>(sid, x, z, angle, lv, soldier_id, isGood);

    protected static T? Create<T>(string sid, float x, float z, float angle, int lv, string soldier_id, bool isGood)
        where T : XBuildObject, new()
    {
        var build = base_Create<T>(sid, isGood, x, z, lv);
        if (build == null) return null;
        build.AI = build.Node.Add<XBuildObjectAI>();
        build.rotate.LocalEuler = new Vector3(0, angle, 0);
        build.soldier_id = soldier_id;
        return build;
    }

    protected override void MyAwake()
    {
        base.MyAwake();
        mn = Node.Need<XBuildObjectMono>();
        rotate = Node.Find(XGameConsts.k_rotate_trans_name)!;
        dead = Node.Find(XGameConsts.k_dead_trans_name);
        spawn = XFightObjSpawn.Create(mn.off_point, XGameConsts.k_spawn_path_zhujidi, k_spawn_paths);
    }

    protected override void MyStart()
    {
        base.MyStart();
        if (sdata.bullet_num <= 0) zidanNum = int.MaxValue;
        if (Is(XStaticIdS.k_obj_shabao_id)) ManSandbags();
    }

    /// <summary>Spawns one soldier at the door; the caller registers him with the battle. Null when there is no room for him.</summary>
    /// <param name="soldier_lv">0 or less for the level that the building's own row names.</param>
    /// <param name="count_bing_num">He counts against the limit of enemy soldiers.</param>
    public XFightObject? SpawnFightObj(string sid, int soldier_lv, bool count_bing_num)
    {
        int enemies = BattleController.Current.Alive()?.badManS.Count ?? 0;
        int limit = XGameDebug.instance.is_only_one_enemy ? 1 : XShuZhi.k_bad_man_max_num;
        if (spawn == null || count_bing_num && enemies >= limit) return null;
        if (soldier_lv <= 0) soldier_lv = LevelRow?.soldier_lv ?? 1;
        return spawn.Spawn(sid, false, soldier_lv, spawn.AwayFrom(Node), count_bing_num, 0, false);
    }

    protected override void OnDecHp(XBaseObject? fromObj)
    {
        base.OnDecHp(fromObj);
        AI.Alive()?.OnDecHp(fromObj);
    }

    protected override UnitAI? ActiveAI => AI.Alive();

    public override void MyOnDead()
    {
        base.MyOnDead();
        if (Is(XStaticIdS.k_obj_id_base_build)) XGameCameraShake.ShowPosShack(Node, XGameConsts.big_shake_dt, XGameConsts.big_shake_power);
        else XGameCameraShake.ShowPosShack(Node, XGameConsts.middle_shake_dt, XGameConsts.middle_shake_power);
        XGame.instance.Alive()?.RemoveBuildObject(this);
        mn.modelBoom.Alive()?.Explode(sdata.default_dead_time);
        LeaveRemains(dead);
        Detonate();
        RemoveAI();
    }

    public override void MyOnDeadSp()
    {
        XGame.instance.Alive()?.RemoveBuildObject(this);
        RemoveAI();
        base.MyOnDeadSp();
    }

    /// <summary>Three soldiers stand behind the bags, whose collider grows to cover them.</summary>
    void ManSandbags()
    {
        int soldier_lv = LevelRow?.soldier_lv ?? 1;
        foreach (float side in (ReadOnlySpan<float>)[0, -1, 1])
            XShaBaoFight.Create(rotate.Rotation, Node.LocalPosition, side * XGameConsts.shaobao_pos_dis, soldier_lv, soldier_id);
        if (myCollider.Alive() is not BoxCollider box) return;
        box.Size = box.Size with { Y = XGameConsts.shaobao_wanna_height };
        box.Center = box.Center with { Y = XGameConsts.shaobao_wanna_height / 2 };
    }

    /// <summary>Oil drums and mines hurt what is near when they are destroyed.</summary>
    void Detonate()
    {
        if (LevelRow is not { } row) return;
        int damage = row.damage + (int)MathF.Round(AtkAddByCircle() * row.damage, MidpointRounding.ToEven);
        if (Is(XStaticIdS.k_obj_id_youtong)) XYouTongZiDan.Create(Node.Position, damage, this);
        else if (Is(XStaticIdS.k_obj_id_mine)) XMineZiDan.Create(Node.Position, damage, this);
    }

    void RemoveAI()
    {
        AI.Alive()?.Destroy();
        AI = null;
    }
}
