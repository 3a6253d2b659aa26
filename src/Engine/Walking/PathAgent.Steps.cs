using System.Numerics;

namespace Convoy.Engine;

public sealed partial class PathAgent
{
    /// <summary>Seconds from standing to full speed.</summary>
    const float startSeconds = .2f;

    /// <summary>After being blocked for this many seconds, the agent has shrunk to its smallest radius.</summary>
    const float patience = 1;

    /// <summary>The fraction of its radius that then remains, against moving agents and against idle ones.</summary>
    const float thin = .85f, thinnest = .45f;

    /// <summary>Blocked within this distance of its goal, it counts as arrived.</summary>
    const float crowdReach = 2.5f;

    /// <summary>Smoothing time of the facing direction, so that it does not jitter when pushed.</summary>
    const float lookSeconds = .3f;

    /// <summary>Units per second; faster movement counts as a teleport.</summary>
    const float fastest = 10;

    Vector2 position, velocity, wanted, chosen, facing;
    float heldUp;                                                   // seconds
    bool settled;

    internal WalkGrid? Grid => grid;
    internal Vector2 Position => position;
    internal Vector2 Velocity => velocity;
    internal Vector2 Wanted => wanted;
    internal bool IsWalking { get; private set; }

    /// <summary>Unit vector straight to the goal: steadier than the direction to the next corner.</summary>
    internal Vector2 Heading { get; private set; }

    /// <summary>Its avoidance radius against a moving agent, and the distance between centres that it keeps from an idle one.</summary>
    internal float Room => Radius * (1 - (1 - thin) * heldUp / patience);
    internal float RoomBesideStanding => 2 * Radius * (1 - (1 - thinnest) * heldUp / patience);

    /// <summary>Once a frame: reads its position and any movement applied from outside, so that others can predict it.</summary>
    internal void Sense(float seconds)
    {
        var before = position;
        position = Ground;
        if (IsWalking) return;
        velocity = (position - before) / seconds;
        if (velocity.Length() > fastest) velocity = Vector2.Zero;
    }

    /// <summary>Computes the preferred velocity, ignoring other agents.</summary>
    internal void ComputePreferredVelocity(float seconds)
    {
        bool walked = IsWalking;
        IsWalking = CanMove && MaxSpeed > 0 && hasDestination && !Reached;
        if (!IsWalking)
        {
            if (walked) velocity = Vector2.Zero;
            wanted = facing = Vector2.Zero;
            heldUp = 0;
            return;
        }
        var toTarget = SteeringTarget() - position;
        float distance = toTarget.Length();
        wanted = distance < 1e-4f ? Vector2.Zero : toTarget / distance * MathF.Min(MaxSpeed, distance / seconds);
        Heading = Vector2.Normalize(goal - position);
    }

    /// <summary>Computes the actual velocity, avoiding other agents.</summary>
    internal void Choose()
    {
        if (!AvoidsOthers) chosen = wanted;
        else if (IsWalking) chosen = Crowd.Avoid(this, PathAgents.All);
        else chosen = MaxSpeed > 0 && velocity == Vector2.Zero ? Crowd.MakeRoom(this, PathAgents.All) : Vector2.Zero;
    }

    internal void Walk(float seconds)
    {
        if (!IsWalking)
        {
            if (chosen != Vector2.Zero) Place(position + chosen * seconds);
            return;
        }
        var change = chosen - velocity;
        float maxChange = MaxSpeed / startSeconds * seconds;
        velocity = change.Length() <= maxChange ? chosen : velocity + Vector2.Normalize(change) * maxChange;
        Place(position + velocity * seconds);
        Turn(seconds);

        bool isSlow = velocity.Length() < wanted.Length() * .4f;
        heldUp = Math.Clamp(heldUp + (isSlow ? seconds : -seconds), 0, patience);
        settled = IsGoalTaken();
    }

    /// <summary>True when a nearby agent occupies the goal, or the route is blocked by one with the same goal or by a crowd.</summary>
    bool IsGoalTaken()
    {
        if (heldUp >= patience && Vector2.Distance(position, goal) < crowdReach) return true;
        var all = PathAgents.All;
        for (int i = 0; i < all.Count; i++)
        {
            var other = all[i];
            if (ReferenceEquals(other, this) || other.IsWalking || Vector2.Distance(other.position, position) > 2.4f * Radius) continue;
            if (Vector2.Distance(other.position, goal) < Radius) return true;
            if (other.Reached && Vector2.Distance(other.goal, goal) < 2 * Radius
                && Vector2.Dot(other.position - position, goal - position) > 0) return true;
        }
        return false;
    }

    /// <summary>Slides along an obstacle instead of into it, and keeps the height.</summary>
    void Place(Vector2 to)
    {
        if (grid is not null && grid.IsFree(position) && !grid.IsClear(position, to))
        {
            Vector2 alongX = new(to.X, position.Y), alongY = new(position.X, to.Y);
            to = grid.IsClear(position, alongX) ? alongX : grid.IsClear(position, alongY) ? alongY : position;
        }
        Node.Position = new Vector3(to.X, Node.Position.Y, to.Y);
        position = to;
    }

    void Turn(float seconds)
    {
        facing += (velocity + wanted - facing) * MathF.Min(1, seconds / lookSeconds);
        if (facing.Length() < MaxSpeed / 4) return;
        var ahead = Node.Forward;
        float from = MathF.Atan2(ahead.X, ahead.Z) * (180 / MathF.PI), to = MathF.Atan2(facing.X, facing.Y) * (180 / MathF.PI);
        float turn = Math.Clamp(Angles.Difference(from, to), -TurnSpeed * seconds, TurnSpeed * seconds);
        Node.Rotation = Angles.FromEuler(0, from + turn, 0);
    }
}
