using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Cuts a rectangle around its object out of the walkable ground; follows the object when it moves or turns. On a unit
/// that walks itself it only makes others choose another way where there is one: a row of friends is no wall.
/// </summary>
public sealed class WalkCut : Component
{
    /// <summary>Extent along x and z.</summary>
    public Vector2 Size = Vector2.One;

    /// <summary>As last entered into the grids.</summary>
    internal Footprint Entered;

    internal bool IsUnit { get; private set; }

    internal Footprint Now
    {
        get
        {
            var pose = Node.ToWorld;
            Vector2 right = new(pose.M11, pose.M13), ahead = new(pose.M31, pose.M33);
            return new Footprint(new Vector2(pose.M41, pose.M43), right * (Size.X / 2), ahead * (Size.Y / 2));
        }
    }

    protected internal override void OnEnable()
    {
        IsUnit = Node.GetAbove<PathAgent>() != null;
        WalkAreas.Add(this);
    }

    protected internal override void OnDisable() => WalkAreas.Remove(this);
}
