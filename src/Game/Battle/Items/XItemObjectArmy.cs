using System.Numerics;

namespace Convoy.Game;

/// <summary>The paratroopers' marker: it stays ahead of the player's base and short of the enemy's.</summary>
public sealed class XItemObjectArmy : XItemObject
{
    const float k_base_gap = 4;

    /// <summary>The name of colliders over which nobody can be dropped.</summary>
    const string k_no_drop_zone = "alive";

    protected override bool MayFollow() => !hits.Exists(static hit => hit.Collider.Node.Name == k_no_drop_zone);

    protected override Vector3 CheckPos(Vector3 pos)
    {
        XBaseObject? home = XMapFinder.game.Alive() is { } game ? game.baseCar : XMapFinder.gameZombie.Alive()?.baseBuild;
        float minZ = home == null ? float.MinValue : home.Node.Position.Z + k_base_gap;
        if (pos.Z <= minZ) return pos with { Z = minZ };
        return base.CheckPos(pos with { Z = MathF.Min(pos.Z, XShuZhi.k_item_kongjiang_max_z) });
    }
}
