using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>A building's AI: it fires at units in its trigger area, shells that area, or explodes under them.</summary>
public sealed class XBuildObjectAI : UnitAI
{
    const int k_mine_self_damage = 99999;

    /// <summary>The target kind of a shot at the ground.</summary>
    const int k_no_target = -1;

    XBuildObject build;

    /// <summary>The units in the trigger area, in order of entry. The dead stay until their bodies are removed.</summary>
    readonly List<XBaseObject> shootColliderObjectS = [];

    /// <summary>Where the muzzle of a bunker or mortar moves to, shot after shot.</summary>
    readonly List<Vector3> fire_point_list = [];
    int fire_point_idx;

    bool isShootBaiPiao, isShootArea;

    bool IsMortar => build.Is(k_obj_id_paijipao);
    bool IsBunker => build.Is(k_obj_id_diaobao);

    // Ids of delayed calls: the next wave, and the soldiers of waves that have begun.
    int createPersonLate;
    readonly List<int> createPersonQueueLateS = [];

    protected override void Awake()
    {
        build = Node.Need<XBuildObject>();
        if (build.mn.shootCollider == null) return;
        var area = ColliderListener.Listen(build.mn.shootCollider);
        area.MyTriggerEnter = MyTriggerEnter;
        area.MyTriggerExit = MyTriggerExit;
    }

    protected override void Start()
    {
        if (build.needCreatePerson) ScheduleWave();
        if (!IsBunker && !IsMortar || build.mn.fire_point.Alive() is not { } muzzle) return;
        foreach (var child in muzzle.Children)
        {
            var offset = IsBunker ? new Vector3(child.LocalPosition.X, 0, 0) : child.LocalPosition;
            fire_point_list.Add(muzzle.LocalPosition + Vector3.Transform(offset, muzzle.LocalRotation));
        }
    }

    protected override void Update()
    {
        if (XMainGame.instance.GameIsOverOrIng)
        {
            CancelShootObject();
            CancelShootArea();
            return;
        }
        if (forceDebuffS.Count > 0 || build.isShootIng || build.IsDead()) return;
        if (!UpdateRetaliation() && isShootBaiPiao) CancelShootObject();
        shootColliderObjectS.RemoveAll(static unit => unit == null);
        if (build.mn.fire_point.Alive() is not { } muzzle) return;
        if (IsMortar) CheckShootArea(muzzle);
        else CheckShootObject(muzzle);
    }

    protected override void OnDestroy() => CancelCreatePerson();

    public override void OnForceDebuffEnter(string type)
    {
        CancelShootObject();
        base.OnForceDebuffEnter(type);
    }

    /// <summary>Shoots back at an attacker within the building's firing arc.</summary>
    public override void OnDecHp(XBaseObject? fromObj)
    {
        float arc = build.sdata.model_attack_angle;
        if (fromObj == null || arc <= 0) return;
        if (2 * Angles.Between(build.rotate.Forward, fromObj.Node.Position - Node.Position) <= arc) Retaliate(fromObj);
    }

    public void MyTriggerEnter(Collider aCollider, Vector3 aHit)
    {
        if (XMapFinder.GetBaseObjectByCollider(!build.isGood, aCollider, []) is not { } unit) return;
        if (build.Is(k_obj_id_mine) && !build.invalid && (unit.IsPerson || unit.IsCar) && !unit.Is(k_obj_id_saolei_man))
        {
            build.DecHp(k_mine_self_damage, false, false, unit.Node.Position, XStaticTypeS.k_zidan_type_normal, unit.Node.Position, null);
            return;
        }
        // A drum is neutral, so the lookup finds it for either side; but no gun blows up the drums of its own line.
        if (unit.Is(k_obj_id_youtong)) return;
        if (!shootColliderObjectS.Contains(unit)) shootColliderObjectS.Add(unit);
    }

    public void MyTriggerExit(Collider aCollider)
    {
        if (XMapFinder.GetBaseObjectByCollider(!build.isGood, aCollider, []) is not { } unit) return;
        shootColliderObjectS.Remove(unit);
        if (unit == shootObject) shootObject = null;
    }

    public void BeginShootObject(XBaseObject obj)
    {
        (shootObject, isShootObject) = (obj, true);
        MoveMuzzle();
    }

    public void CancelShootObject() => (shootObject, isShootObject, isShootBaiPiao) = (null, false, false);

    public void BeginShootArea()
    {
        isShootArea = true;
        MoveMuzzle();
    }

    public void CancelShootArea()
    {
        isShootArea = false;
        if (IsMortar) fire_point_idx = 0;
    }

    void CheckShootObject(Node muzzle)
    {
        if (isShootObject)
        {
            if (!shootObject.IsAlive()) CancelShootObject();
            else if (build.Shoot(build.isGood, muzzle, shootObject.myTargetV3, shootObject.sdata.type)) MoveMuzzle();
        }
        else if (XMapFinder.findBaseObjectInAry(build.myCollider, Node.Position, 0, shootColliderObjectS, null) is { } enemy)
        {
            BeginShootObject(enemy);
        }
        else if (baiPiaoObject != null)
        {
            isShootBaiPiao = true;
            BeginShootObject(baiPiaoObject);
        }
    }

    /// <summary>Once started, the mortar empties its clip, whether or not anybody is still there.</summary>
    void CheckShootArea(Node muzzle)
    {
        if (build.isAddZidanNum) CancelShootArea();
        else if (isShootArea)
        {
            const float spread = XShuZhi.k_paijipao_range;
            var offset = new Vector3(XShaiZi.Range(-spread, spread), 0, XShaiZi.Range(-spread, spread));
            var middle = build.mn.shootCollider == null ? Node.Position : build.mn.shootCollider.Node.Position;
            if (build.Shoot(build.isGood, muzzle, middle + offset, k_no_target)) MoveMuzzle();
            build.AddZidanNum();
        }
        else if (shootColliderObjectS.Exists(static unit => !unit.isStealth)) BeginShootArea();
    }

    void MoveMuzzle()
    {
        if (fire_point_list.Count == 0 || build.mn.fire_point == null) return;
        build.mn.fire_point.LocalPosition = fire_point_list[fire_point_idx];
        if (IsBunker) build.fire_eff_name = XGameConsts.diaobao_gunfire_eff_name[fire_point_idx % 2];
        fire_point_idx = (fire_point_idx + 1) % fire_point_list.Count;
    }

    // The waves of soldiers that barracks and the main base send out for as long as they stand.

    /// <summary>Spawns soldiers, one per second.</summary>
    /// <param name="bing_lv">0 for the level that the building's own level gives them.</param>
    /// <param name="count_bing_num">Whether they count against the limit of enemy soldiers.</param>
    public void CreatePersonQueue(int spawn_build_num, string soldier_id, int bing_lv, bool count_bing_num)
    {
        for (int i = 0; i < spawn_build_num; i++)
        {
            int id = 0;
            id = this.Later(() =>
            {
                createPersonQueueLateS.Remove(id);
                if (BattleController.Current.Alive() is not { isOver: false } battle) return;
                if (build.SpawnFightObj(soldier_id, bing_lv, count_bing_num) is { } soldier) battle.AddFightObject(soldier);
            }, i * XShuZhi.k_spawn_build_onece_delay);
            createPersonQueueLateS.Add(id);
        }
    }

    public void CancelCreatePerson()
    {
        foreach (int id in createPersonQueueLateS) XLater.Cancel(id);
        createPersonQueueLateS.Clear();
        XLater.Cancel(createPersonLate);
        createPersonLate = 0;
    }

    void ScheduleWave()
    {
        if (XStaticMgr.instance.GetSbingzhongTable(build.soldier_id) is not { build_cd: > 0 } troop) return;
        float interval = troop.build_cd;
        if (build.Is(XStaticIdS.k_obj_id_base_build) && XStaticMgr.instance.GetJianZhuLv(build.sdata.id, build.lv) is { } level)
            interval /= 1 + level.zaobingjiasu / 100;
        const float jitter = XShuZhi.k_spawn_zhujidi_delay_offset;
        createPersonLate = this.Later(() =>
        {
            CreatePersonQueue(troop.num, troop.id, bing_lv: 0, count_bing_num: true);
            ScheduleWave();
        }, XShaiZi.Range((1 - jitter) * interval, (1 + jitter) * interval));
    }
}
