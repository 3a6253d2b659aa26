using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// Anything that a weapon or an item puts on the field to hurt or hinder units. It finds its victims through the contacts
/// of its own trigger, and its template and numbers come from its row. Projectiles are pooled, which saves 4 to 7 KB for
/// each grenade, rocket or flame: a reference to one is good only until it ends.
/// </summary>
public abstract class Projectile : Component
{
    /// <summary>Blasts and fires also reach mines, which count for neither side.</summary>
    protected static readonly string[] k_mines = [XStaticIdS.k_obj_id_mine];

    /// <summary>Pool names by class and template, so that a shot builds no string.</summary>
    [KeptAcrossWorlds] static readonly Dictionary<(Type, string), string> poolKeys = [];

    string poolKey;

    protected SZiDanTable sdata;

    /// <summary>The projectile's side; it hits the other one.</summary>
    protected bool isGood;

    /// <summary>Neutral: it hits its own side too.</summary>
    protected bool isZhongLi;

    /// <summary>Who fired it. Id, side and level stay valid when the unit is gone.</summary>
    protected Shooter source;

    protected int atk;
    protected float atk_per;

    /// <summary>False while the projectile is in its pool.</summary>
    protected bool isFlyIng;

    /// <summary>Its age, and the age at which it ends, in seconds.</summary>
    protected float flyTime, bullet_flying_time;

    /// <summary>Contacts are reported after the update, so a projectile has met nobody yet in its first one.</summary>
    protected bool IsFirstFrame => flyTime <= Time.Delta;

    protected bool IsTimeUp => flyTime > bullet_flying_time;

    /// <summary>Ends the projectile and returns it to its pool.</summary>
    public void DestroyMySelf()
    {
        if (!isFlyIng) return;
        isFlyIng = false;
        OnEnd();
        Node.Active = false;
        XPoolMgr.instance.Push(poolKey, this);
    }

    protected sealed override void Update()
    {
        flyTime += Time.Delta;
        Fly();
    }

    /// <summary>One frame of its life; <see cref="flyTime"/> already includes it.</summary>
    protected abstract void Fly();

    /// <summary>Before each flight: forgets what the last one has left.</summary>
    protected virtual void ZidanReset() { }

    /// <summary>What the projectile does as it ends.</summary>
    protected virtual void OnEnd() { }

    /// <summary>A projectile from the template of a row. Null when the row or the template is missing.</summary>
    /// <param name="template">In place of the row's.</param>
    protected static T? Spawn<T>(string zidan_id, bool isGood, Vector3 position, float lifeSeconds = 0, string? template = null)
        where T : Projectile, new()
    {
        if (XStaticMgr.instance.GetZiDan(zidan_id) is not { } row) return null;
        if (Take<T>(template ?? row.zidan_res, isGood, position) is not { } projectile) return null;
        (projectile.sdata, projectile.bullet_flying_time) = (row, lifeSeconds);
        return projectile;
    }

    /// <summary>A projectile from its pool, or else a new one. Null when the template is missing.</summary>
    protected static T? Take<T>(string template, bool isGood, Vector3 position) where T : Projectile, new()
    {
        if (!poolKeys.TryGetValue((typeof(T), template), out string? key))
            poolKeys[(typeof(T), template)] = key = $"pool_{typeof(T).Name}_{template}";
        var projectile = (T?)XPoolMgr.instance.Pop<Projectile>(key);
        if (projectile == null) projectile = XTools.Clone(template)?.Add<T>();
        if (projectile == null) return null;

        (projectile.poolKey, projectile.isGood, projectile.flyTime, projectile.isFlyIng) = (key, isGood, 0, true);
        var node = projectile.Node;
        (node.Position, node.Rotation, node.LocalScale) = (position, Quaternion.Identity, Vector3.One);
        projectile.ZidanReset();
        node.Active = true;
        return projectile;
    }

    /// <summary>A point drawn evenly from the disc of radius 1.</summary>
    protected static Vector2 InsideUnitDisc()
    {
        var (sin, cos) = MathF.SinCos(XShaiZi.Range(0, MathF.Tau));
        return new Vector2(cos, sin) * MathF.Sqrt(XShaiZi.Range(0f, 1f));
    }

    protected void Load(in Shot shot) => (atk, atk_per, source) =
        (shot.damage, shot.damage_per, shot.fromObj == null ? Shooter.Nobody(shot.isGood) : Shooter.Of(shot.fromObj));

    /// <summary>The unit of the other side that owns the collider; a neutral projectile then tries its own side.</summary>
    /// <param name="expect_idS">Buildings that count for either side.</param>
    protected XBaseObject? Victim(Collider other, string[] expect_idS)
    {
        var victim = XMapFinder.GetBaseObjectByCollider(!isGood, other, expect_idS);
        return victim == null && isZhongLi ? XMapFinder.GetBaseObjectByCollider(isGood, other, expect_idS) : victim;
    }

    /// <returns>The damage dealt.</returns>
    protected int Strike(XBaseObject victim, Vector3 hitV3, string zidan_type) =>
        victim.OnHited(atk, atk_per, hitV3, source, sdata.id, zidan_type, Node.Position);

    /// <summary>With the perk for it, a soldier is healed by a fraction of the damage that he deals to soldiers.</summary>
    protected void StealLife(XBaseObject victim, int damage)
    {
        if (damage <= 0 || !source.IsPerson || !victim.IsPerson || !source.fromObj.IsAlive()) return;
        float share = XBaseObject.PerkPer(XStaticIdS.k_rouge_id_yingyongwuwei, isGood);
        if (share <= 0) return;
        source.fromObj.AddHp(Round.Up(share * damage), isshow_life: false);
        Impact.Show(XGameConsts.k_blood_returning, source.fromObj.Node.Position);
    }

    /// <summary>Gives the victim the damage over time of the shooter's troop and level.</summary>
    protected void Ignite(XBaseObject victim)
    {
        if (XStaticMgr.instance.GetSBingZhonglvTable(source.fromObjId, source.fromObjLv) is { dot_id.Length: > 0 } level)
            victim.AddDot(level.dot_id, level.dot_lv);
    }
}
