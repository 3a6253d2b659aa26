using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>A rocket, or the head that a zombie throws. It explodes at the first enemy that it touches.</summary>
public sealed class XHuoJianLineZiDanObject : ArcProjectile
{
    /// <summary>It ended at a building or a map event, where it leaves no trap.</summary>
    bool hitStructure;

    public static XHuoJianLineZiDanObject? Create(string zidan_id, in Shot shot)
    {
        var rocket = Spawn<XHuoJianLineZiDanObject>(zidan_id, shot.isGood, shot.from);
        if (rocket != null) rocket.Shoot(shot, rocket.sdata.bullet_flying_speed);
        return rocket;
    }

    protected override void ZidanReset()
    {
        base.ZidanReset();
        hitStructure = false;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (Victim(other, []) is not { } victim) return;
        hitStructure = !victim.IsPerson && !victim.IsCar;
        DestroyMySelf();
    }

    protected override void Explode()
    {
        if (!hitStructure && source.TalentOf(k_obj_id_huojian_man, k_talent_23_mabidilei).Roll())
            XTrapZidanObject.Create(Node.Position with { Y = 0 }, k_obj_id_mine_mabi, XGameConsts.k_zidan_res_mine_mabi, isGood, source);
        Widen(XHuoJianZiDan.Create(isGood, Node.Position, atk, atk_per, source), k_obj_id_huojian_man, k_talent_23_huolituijin);
        if (sdata.id == k_zombie_zidan_guntou_id && source.fromObj.IsAlive()) source.fromObj.SimDead();
    }
}
