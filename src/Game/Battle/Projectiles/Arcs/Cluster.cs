namespace Convoy.Game;

/// <summary>The child grenades that follow a grenade, each thrown by the explosion before it.</summary>
/// <param name="total_num">Children of the first grenade.</param>
/// <param name="num">Children still to come.</param>
/// <param name="dist">How far each child flies.</param>
/// <param name="speed">Horizontal speed of the children.</param>
public readonly record struct Cluster(int total_num, int num, float dist, float speed)
{
    /// <summary>For a grenade that explodes only once.</summary>
    public static Cluster None => default;
}
