using System.Numerics;

namespace Convoy.Game;

/// <summary>Marks a point on the ground at which the tank fires one shell.</summary>
public static class XItemTankJiHuo
{
    public static bool Create(Vector3 target_pos, string id)
    {
        if (XMapFinder.game.Alive() is not { } game || ItemUse.At(target_pos, id) is not { } use) return false;
        if (use.Show(use.row.res3d_b) == null) return false;
        game.tankJihuoObj = new Node("tank_tar_temp", game.cur_container) { Position = target_pos };
        return true;
    }
}
