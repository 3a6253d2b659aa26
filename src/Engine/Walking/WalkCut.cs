using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// An obstacle: it blocks a rectangle of the walkable ground and follows its object. On a unit that walks itself it only raises the
/// path cost, so that a row of allies is not a wall.
/// </summary>
public sealed class WalkCut : Component
{
    /// <summary>Extent along x and z.</summary>
    public Vector2 Size = Vector2.One;

    /// <summary>The footprint last written to the grids.</summary>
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
