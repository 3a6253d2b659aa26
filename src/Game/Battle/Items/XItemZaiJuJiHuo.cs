using System.Numerics;

namespace Convoy.Game;

/// <summary>Focus fire of the assault car.</summary>
public static class XItemZaiJuJiHuo
{
    /// <returns>False when no enemy is near the point.</returns>
    public static bool Create(Vector3 target_pos, string id)
    {
        if (ItemUse.At(target_pos, id) is not { } use || use.NearestEnemy() is not { } enemy) return false;
        XItemGame.instance.Alive()?.SetTuJiCarJiHuoTarget(enemy, use.level.item_time);
        return true;
    }
}
