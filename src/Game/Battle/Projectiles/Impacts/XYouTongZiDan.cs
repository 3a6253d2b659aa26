using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The blast of an oil drum, which hits both sides. The dying drum shows the explosion.</summary>
public static class XYouTongZiDan
{
    public static XZidanAoeObject? Create(Vector3 to, int damage, XBaseObject? fromObj) =>
        XZidanAoeObject.Create(k_obj_id_youtong, isGood: false, to, damage, 0, Impact.Named(k_obj_id_youtong, fromObj), isZhongLi: true);
}
