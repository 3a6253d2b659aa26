using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The chain that a zombie swings around himself.</summary>
public static class XZombieSuoLianZiDan
{
    public static XZidanAoeObject? Create(Vector3 from, int damage, XBaseObject? fromObj) =>
        XZidanAoeObject.Create(k_zombie_zidan_suolian_id, isGood: false, from, damage, 0, Impact.Named(k_obj_id_zombie_zz6, fromObj));
}
