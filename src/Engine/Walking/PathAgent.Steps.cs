using System.Numerics;

namespace Convoy.Engine;

public sealed partial class PathAgent
{
    /// <summary>Seconds from standing to full speed.</summary>
    const float startSeconds = .2f;

    /// <summary>Held up for so many seconds, it makes itself as thin as it can.</summary>
    const float patience = 1;

    /// <summary>Share of its room that is then left: among those who walk, and beside those who stand and won't move on.</summary>
    const float thin = .85f, thinnest = .45f;

    /// <summary>Held up that near to its goal, it is content.</summary>
    const float crowdReach = 2.5f;

    /// <summary>Seconds over which its looks follow its way: pushed about, it does not turn its head each time.</summary>
    const float lookSeconds = .3f;

    /// <summary>Units a second; whatever was moved faster was put somewhere else.</summary>
    const float fastest = 10;

    Vector2 position, velocity, wanted, chosen, looks;
    float heldUp;                                                   // seconds
    bool settled;

    internal WalkGrid? Grid => grid;
    internal Vector2 Position => position;
    internal Vector2 Velocity => velocity;
    internal Vector2 Wanted => wanted;
    internal bool IsWalking { get; private set; }

    /// <summary>Straight towards the goal, length 1: steadier than the way to the next corner.</summary>
    internal Vector2 Heading { get; private set; }

    /// <summary>Distance that it keeps from its middle towards one who walks, and between both middles to one who stands.</summary>
    internal float Room => Radius * (1 - (1 - thin) * heldUp / patience);
    internal float RoomBesideStanding => 2 * Radius * (1 - (1 - thinnest) * heldUp / patience);

    /// <summary>Once a frame: where it is, and how something else carries it, so that others see it coming.</summary>
    internal void Sense(float seconds)
    {
        var before = position;
        position = Ground;
        if (IsWalking) return;
        velocity = (position - before) / seconds;
        if (velocity.Length() > fastest) velocity = Vector2.Zero;
    }

    /// <summary>The speed that it would take if it were alone.</summary>
    internal void Wish(float seconds)
    {
        bool walked = IsWalking;
        IsWalking = CanMove && MaxSpeed > 0 && hasDestination && !Reached;
        if (!IsWalking)
        {
            if (walked) velocity = Vector2.Zero;
            wanted = looks = Vector2.Zero;
            heldUp = 0;
            return;
        }
        var way = SteeringTarget() - position;
        float distance = way.Length();
        wanted = distance < 1e-4f ? Vector2.Zero : way / distance * MathF.Min(MaxSpeed, distance / seconds);
        Heading = Vector2.Normalize(goal - position);
    }

    /// <summary>The speed among all the others.</summary>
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
        float most = MaxSpeed / startSeconds * seconds;
        velocity = change.Length() <= most ? chosen : velocity + Vector2.Normalize(change) * most;
        Place(position + velocity * seconds);
        Turn(seconds);

        bool isSlow = velocity.Length() < wanted.Length() * .4f;
        heldUp = Math.Clamp(heldUp + (isSlow ? seconds : -seconds), 0, patience);
        settled = IsGoalTaken();
    }

    /// <summary>
    /// Somebody stands on the goal, within reach. Or he came to the same goal and stands in between. Or a whole crowd does.
    /// </summary>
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

    /// <summary>Moves along an obstacle instead of into it, and keeps the height.</summary>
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
        looks += (velocity + wanted - looks) * MathF.Min(1, seconds / lookSeconds);
        if (looks.Length() < MaxSpeed / 4) return;
        var ahead = Node.Forward;
        float from = MathF.Atan2(ahead.X, ahead.Z) * (180 / MathF.PI), to = MathF.Atan2(looks.X, looks.Y) * (180 / MathF.PI);
        float turn = Math.Clamp(Angles.Difference(from, to), -TurnSpeed * seconds, TurnSpeed * seconds);
        Node.Rotation = Angles.FromEuler(0, from + turn, 0);
    }
}
