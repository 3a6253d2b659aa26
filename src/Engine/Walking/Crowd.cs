using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Local avoidance with velocity obstacles. Each neighbour and each nearby obstacle rules out a half-plane of velocities that would
/// lead into it. The agent takes an allowed velocity close to its preferred one.
/// </summary>
static class Crowd
{
    /// <summary>The time horizon for avoiding others, in seconds.</summary>
    const float timeHorizon = 1.2f;

    /// <summary>Seconds in which a gap may be closed, or an overlap resolved.</summary>
    const float closeUp = .25f, closeUpToWall = .15f;

    /// <summary>Obstacles within this distance are considered.</summary>
    const float wallReach = .5f;

    /// <summary>Solver iterations: satisfying one constraint can violate another.</summary>
    const int solverIterations = 12;

    /// <summary>Two idle agents closer than this look like one.</summary>
    const float closest = 1.5f * PathAgent.Radius;

    const float shuffleSpeed = .8f;

    /// <summary>A half-plane constraint: the minimum velocity along the normal.</summary>
    readonly record struct Limit(Vector2 Normal, float Least);

    static readonly List<Limit> limits = [];

    /// <summary>The velocity for the next step.</summary>
    public static Vector2 Avoid(PathAgent walker, List<PathAgent> all)
    {
        limits.Clear();
        AddWalls(walker);
        float reach = walker.MaxSpeed * 2 * timeHorizon + 2 * PathAgent.Radius;
        for (int i = 0; i < all.Count; i++)
            if (!ReferenceEquals(all[i], walker) && Vector2.DistanceSquared(all[i].Position, walker.Position) < reach * reach)
                AddNeighbour(walker, all[i]);

        var speed = walker.Wanted;
        bool fits = false;
        for (int round = 0; round < solverIterations && !fits; round++)
        {
            fits = true;
            for (int i = 0; i < limits.Count; i++)
            {
                float missing = limits[i].Least - Vector2.Dot(speed, limits[i].Normal);
                if (missing <= 1e-4f) continue;
                speed += limits[i].Normal * missing;
                fits = false;
            }
            if (speed.Length() > walker.MaxSpeed) speed = Vector2.Normalize(speed) * walker.MaxSpeed;
        }

        // An agent that is pushed backwards stops instead, so that it does not circle in front of a gap.
        float forward = Vector2.Dot(speed, walker.Wanted);
        return forward < 0 ? speed - walker.Wanted * (forward / walker.Wanted.LengthSquared()) : speed;
    }

    /// <summary>Separates idle agents that overlap visibly.</summary>
    public static Vector2 MakeRoom(PathAgent idle, List<PathAgent> all)
    {
        var push = Vector2.Zero;
        for (int i = 0; i < all.Count; i++)
        {
            var apart = idle.Position - all[i].Position;
            float distance = apart.Length();
            if (ReferenceEquals(all[i], idle) || all[i].IsWalking || distance > closest) continue;
            if (distance < 1e-3f) push += SideOf(idle, all[i]);
            else push += apart / distance * (1.2f - distance / closest);
        }
        return push * shuffleSpeed;
    }

    /// <summary>The direction in which to separate from an agent at exactly the same point; the two get opposite directions.</summary>
    static Vector2 SideOf(PathAgent agent, PathAgent other) => agent.Serial < other.Serial ? Vector2.UnitX : -Vector2.UnitX;

    static void AddWalls(PathAgent walker)
    {
        if (walker.Grid is not { } grid || !grid.IsFree(walker.Position)) return;
        AddWall(grid, walker.Position, Vector2.UnitX);
        AddWall(grid, walker.Position, -Vector2.UnitX);
        AddWall(grid, walker.Position, Vector2.UnitY);
        AddWall(grid, walker.Position, -Vector2.UnitY);
    }

    static void AddWall(WalkGrid grid, Vector2 from, Vector2 side)
    {
        float free = grid.FreeAlong(from, side, wallReach);
        if (free < wallReach) limits.Add(new Limit(-side, -free / closeUpToWall));
    }

    /// <summary>Works on the relative velocity: each of the two agents makes part of the necessary change.</summary>
    static void AddNeighbour(PathAgent walker, PathAgent other)
    {
        var apart = other.Position - walker.Position;
        var closing = walker.Velocity - other.Velocity;
        float distance = apart.Length(), room = other.IsWalking ? walker.Room + other.Room : walker.RoomBesideStanding;
        var ahead = distance < 1e-3f ? SideOf(other, walker) : apart / distance;

        Vector2 normal;
        float change;
        if (distance <= room || IsSameDirection(walker, other))
        {
            normal = -ahead;
            change = (room - distance) / closeUp - Vector2.Dot(closing, normal);
        }
        else
        {
            if (IsFarAway(apart, closing, room)) return;
            // The relative velocities that lead to a collision form a cone around the line between the two; leave it by the nearer
            // side. Two agents that meet head on both go right.
            bool left = ahead.X * closing.Y - ahead.Y * closing.X > (walker.Grid?.KeepRightBias ?? 0);
            float sine = room / distance, cosine = MathF.Sqrt(1 - sine * sine);
            normal = (left ? new Vector2(-ahead.Y, ahead.X) : new Vector2(ahead.Y, -ahead.X)) * cosine - ahead * sine;
            change = -Vector2.Dot(closing, normal);
        }
        limits.Add(new Limit(normal, Vector2.Dot(walker.Velocity, normal) + Share(walker, other, apart) * change));
    }

    /// <summary>They will not collide within the time horizon.</summary>
    static bool IsFarAway(Vector2 apart, Vector2 closing, float room)
    {
        var left = apart - closing * timeHorizon;                     // their offset at that time
        float along = Vector2.Dot(left, apart), square = left.LengthSquared();
        return along > 0 && along * along > room * room * square && square > room * room;
    }

    /// <summary>Two that march in one direction at one pace only close up, in file or side by side, and don't step aside.</summary>
    static bool IsSameDirection(PathAgent walker, PathAgent other) =>
        other.IsWalking && (walker.Heading * walker.MaxSpeed - other.Heading * other.MaxSpeed).Length() < .7f * walker.MaxSpeed;

    /// <summary>
    /// This agent's part of the avoidance. The one that walks into the other's path yields, so leaders don't wait for followers, and a
    /// column is not pushed aside by agents that join it.
    /// </summary>
    static float Share(PathAgent walker, PathAgent other, Vector2 apart)
    {
        if (!other.IsWalking) return 1;
        float own = MathF.Max(0, Vector2.Dot(walker.Wanted, apart)) + .01f, others = MathF.Max(0, -Vector2.Dot(other.Wanted, apart)) + .01f;
        return own / (own + others);
    }
}
