using System.Numerics;

namespace Convoy.Game;

/// <summary>What the AI of soldiers, buildings and vehicles shares: the shot target, retaliation and force debuffs.</summary>
public abstract class UnitAI : Component
{
    /// <summary>One entry for each force debuff that has started and not ended. The AI rests until it is empty.</summary>
    protected readonly List<string> forceDebuffS = [];

    protected XBaseObject? shootObject;

    /// <summary>Stays set when the target is destroyed, until the AI has noticed.</summary>
    protected bool isShootObject;

    /// <summary>The attacker at which the unit shoots back when it finds no other target.</summary>
    protected XBaseObject? baiPiaoObject;

    float baiPiaoTime;

    public XBaseObject? ShootObject => shootObject;

    protected static XGame? game => XMapFinder.game;

    public virtual void OnForceDebuffEnter(string type) => forceDebuffS.Add(type);
    public virtual void OnForceDebuffLeave(string type) => forceDebuffS.Remove(type);

    /// <summary>The unit has lost hit points; the attacker is null for items and burns.</summary>
    public virtual void OnDecHp(XBaseObject? fromObj) { }

    /// <summary>Remembers an attacker for a moment, unless another one is still remembered.</summary>
    protected void Retaliate(XBaseObject? attacker)
    {
        if (baiPiaoTime > 0 || attacker == null) return;
        baiPiaoObject = attacker;
        baiPiaoTime = XShaiZi.Range(XGameConsts.k_baipiao_shoot_time_min, XGameConsts.k_baipiao_shoot_time_max);
    }

    /// <returns>Whether an attacker is still remembered.</returns>
    protected bool UpdateRetaliation()
    {
        baiPiaoTime -= Time.Delta;
        if (baiPiaoTime > 0 && baiPiaoObject.IsAlive()) return true;
        (baiPiaoObject, baiPiaoTime) = (null, 0);
        return false;
    }

    protected float DistanceTo(XBaseObject unit) => Vector3.Distance(Node.Position, unit.Node.Position);
}
