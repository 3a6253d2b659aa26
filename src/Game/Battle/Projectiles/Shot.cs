using System.Numerics;

namespace Convoy.Game;

/// <summary>What a weapon hands to the projectile that it fires.</summary>
/// <param name="isGood">The projectile's side; it hits the other one.</param>
/// <param name="damage_per">Extra damage as a fraction.</param>
/// <param name="zidan_sanshe_radius">How far the shot may stray from <paramref name="to"/>.</param>
public readonly record struct Shot(
    bool isGood, Vector3 from, Vector3 to, int damage, float damage_per, XBaseObject? fromObj, float zidan_sanshe_radius = 0);
