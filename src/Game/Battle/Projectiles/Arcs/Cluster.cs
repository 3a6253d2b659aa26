namespace Convoy.Game;

/// <summary>The child grenades that follow a grenade, each thrown by the explosion before it.</summary>
/// <param name="total_son_num">Children of the first grenade.</param>
/// <param name="son_num">Children still to come.</param>
/// <param name="son_dist">How far each child flies.</param>
/// <param name="son_speed">Horizontal speed of the children.</param>
public readonly record struct Cluster(int total_son_num, int son_num, float son_dist, float son_speed)
{
    /// <summary>For a grenade that explodes only once.</summary>
    public static Cluster None => default;
}
