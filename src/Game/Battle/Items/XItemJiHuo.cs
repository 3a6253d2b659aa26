using System.Numerics;

namespace Convoy.Game;

/// <summary>Focus fire: all of the player's soldiers shoot the marked enemy.</summary>
public static class XItemJiHuo
{
    /// <returns>False when no enemy is near the point.</returns>
    public static bool Create(Vector3 target_pos, string id)
    {
        if (ItemUse.At(target_pos, id) is not { } use || use.NearestEnemy() is not { } enemy) return false;
        XItemGame.instance.Alive()?.SetJiHuoTarget(enemy, use.level.item_time * (1 + Impact.ZombieBonus(XStaticIdS.k_zombie_entry_b_9)));
        return true;
    }
}
