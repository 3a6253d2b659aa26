using System.Numerics;

namespace Convoy.Tests;

/// <summary>
/// A running battle on an empty lane that nobody can win or lose. Its tables are its own, so a test may change any row. With
/// <c>plain</c> rows all troops have the same round numbers, and nobody has a talent until <see cref="Learn"/> gives it.
/// </summary>
public sealed class Arena : IDisposable
{
    /// <summary>Where units are placed from, far from the parked car.</summary>
    public static readonly Vector3 Middle = new(12, 0, 90);

    public const int Life = 1000, Damage = 100;

    public readonly TestGame Game = TestGame.Enter();
    public readonly XGame Battle = XGame.instance!;

    /// <summary>The side of <see cref="Own"/> units.</summary>
    public bool Side = true;

    public Arena(bool plain = true)
    {
        XStaticMgr.instance = new XStaticMgr();
        Tables.Init();
        if (plain) MakeRowsPlain();
        if (plain) MakeHelpersPlain();
        Forget();
        XMainUi.Close();
        Node.FindActive("outlook")!.DestroyNow();
        Battle.baseCar!.Node.Need<XCarObjectAI>().Enabled = false;
        Battle.mn.astar.Active = true;
        (Battle.Enabled, Battle.isOver) = (false, false);
    }

    public static XStaticMgr Tables => XStaticMgr.instance;

    public XRouGeMgr Perks => Battle.rouGe;

    /// <summary>Opens on first use. It is disabled, so that only the test changes the energy.</summary>
    public XFightBaseUi Hud
    {
        get
        {
            if (Battle.Hud != null) return Battle.Hud;
            XMainFightUi.Open();
            Game.Step();
            Battle.Hud!.Enabled = false;
            return Battle.Hud;
        }
    }

    public static SattributeTable Row(string id) => Tables.GetSattributeTabl(id)!;
    public static SBingZhonglvTable Level(string id) => Tables.GetSBingZhonglvTable(id, 1)!;

    /// <summary>Gives a troop's talent to both sides; values that are named replace those of the table.</summary>
    public void Learn(string troop, int index, params float[] values)
    {
        var row = Tables.GetTalentTable(troop, index)!;
        if (values.Length > 0)
        {
            float[] all = [.. values, 0, 0, 0, 0];
            (row.value, row.value2, row.value3, row.value4, row.value5) = (all[0], all[1], all[2], all[3], all[4]);
        }
        row.unlock_lv = 0;
        XBingController.actionActiveTalent(troop, index, isForce: true);
    }

    public void Forget()
    {
        foreach (var row in Tables.talentTable!.Rows)
        {
            row.unlock_lv = int.MaxValue;
            XDataMgr.instance.GetBing(row.bz_id)!.activedTalents.Clear();
        }
    }

    /// <summary>A started soldier who does nothing by himself, <paramref name="x"/> and <paramref name="z"/> from the middle.</summary>
    public XFightObject Own(string troop = "21", float x = 0, float z = 0) => Started(Create(troop, Side, x, z));

    /// <inheritdoc cref="Own"/>
    public XFightObject Foe(string troop = "21", float x = 0, float z = 6) => Started(Create(troop, !Side, x, z));

    /// <summary>Listed with the battle, but before his first frame.</summary>
    public XFightObject Create(string troop, bool isGood, float x = 0, float z = 0, int lv = 1, bool counted = true, bool withAi = false)
    {
        var facing = Angles.FromEuler(0, isGood ? 0 : 180, 0);
        var soldier = XFightObject.Create(null, troop, isGood, Middle.X + x, Middle.Z + z, facing, lv, counted)!;
        if (!withAi) soldier.DestroyAi();
        Battle.AddFightObject(soldier);
        return soldier;
    }

    /// <summary>A started enemy building; "1" becomes the main base.</summary>
    public XBuildObject Building(string id, float x = 0, float z = 15)
    {
        var building = XBuildObject.Create(id, Middle.X + x, Middle.Z + z, 0, 1, "", false)!;
        Battle.AddBuildObject(building);
        if (id == XStaticIdS.k_obj_id_base_build) Battle.baseBuild = building;
        return Started(building);
    }

    public T Started<T>(T unit)
    {
        Game.Step();
        return unit;
    }

    /// <summary>Active components of a type.</summary>
    public int Count<T>() where T : class => Scenes.FindAll<T>().Count;

    public void Run(float seconds) => Game.Run(seconds);

    /// <summary>As a projectile of <paramref name="from"/> would hit.</summary>
    public static int Hit(
        XBaseObject from, XBaseObject to, string type = XStaticTypeS.k_zidan_type_normal, int atk = Damage, float atkPer = 0) =>
        to.OnHited(atk, atkPer, to.myTargetV3, Shooter.Of(from), from.sdata.zidan_id, type, from.Node.Position);

    /// <summary>Takes hit points directly.</summary>
    public static T Wound<T>(T unit, int damage, XBaseObject? by = null) where T : XBaseObject
    {
        unit.DecHp(damage, false, false, unit.myTargetV3, XStaticTypeS.k_zidan_type_normal, Vector3.Zero, by);
        return unit;
    }

    public static T Kill<T>(T unit, XBaseObject? by = null) where T : XBaseObject => Wound(unit, 1_000_000, by);

    /// <summary>Removes all soldiers, buildings, projectiles and auras.</summary>
    public void Clear()
    {
        foreach (var unit in Scenes.FindAll<XBaseObject>())
            if (!unit.IsCar) unit.Node.DestroyNow();
        foreach (var projectile in Scenes.FindAll<Projectile>()) projectile.Node.DestroyNow();
        foreach (var aura in Scenes.FindAll<XCircleBaseObject>()) aura.Node.DestroyNow();
        Battle.goodManS.Clear();
        Battle.badManS.Clear();
        Battle.buildS.Clear();
    }

    public void Dispose() => Game.Dispose();

    /// <summary>Auras and healing that stay the same when the shipped ones are tuned.</summary>
    static void MakeHelpersPlain()
    {
        foreach (var (aura, percent) in new[] { ("damage_accuracy", 10), ("buji_light", 15), ("junyi_light", 15) })
        {
            Tables.GetCircleTable(aura)!.num = 4;
            var level = Tables.GetCirclelvTable(aura, 1)!;
            (level.effect_1, level.effect_2) = (percent, percent);
        }
        Tables.GetSBingZhonglvTable("9", 1)!.yiliaoliang = 8;
    }

    static void MakeRowsPlain()
    {
        foreach (var troop in Tables.GetAllBingZhong())
        {
            var (row, level) = (Row(troop.id), Level(troop.id));
            (row.attack_distance, row.sight_distance, row.move_speed, row.accuracy) = (10, 15, 2, .5f);
            (row.attack_cd, row.loading_time, row.bullet_num, row.dead_tili, troop.tili) = (1, 2, 10, 20, 100);
            row.kangxing_zidan = row.kangxing_baozha = row.kangxing_fire = row.kangxing_chuantou = row.kangxing_dot_burn = 0;
            (level.life, level.damage, level.shield, level.crit, level.crit_damage) = (Life, Damage, level.shield > 0 ? 200 : 0, 0, 1);
        }
    }
}
