using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The blast of a mine, which hits both sides. The dying mine shows the explosion.</summary>
public static class XMineZiDan
{
    public static XZidanAoeObject? Create(Vector3 to, int damage, XBaseObject? fromObj) =>
        XZidanAoeObject.Create(k_obj_id_mine, isGood: false, to, damage, 0, Impact.Named(k_obj_id_mine, fromObj));
}
