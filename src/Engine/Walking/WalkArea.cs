using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// The ground on which <see cref="PathAgent"/>s walk: a rectangle of cells around the object, along the world's axes. Each
/// <see cref="WalkCut"/> that is enabled blocks its cells.
/// </summary>
public sealed class WalkArea : Component
{
    /// <summary>Extent along x and z.</summary>
    public Vector2 Size = new(25, 120);

    public float CellSize = .5f;

    /// <summary>Agents that meet pass each other on the right, unless the left is nearer by more than this, in units a second.</summary>
    public float KeepRightBias;

    /// <summary>Null until the first frame in which the area is enabled.</summary>
    internal WalkGrid? Grid { get; private set; }

    protected internal override void OnEnable() => WalkAreas.Add(this);

    protected internal override void OnDisable()
    {
        WalkAreas.Remove(this);
        Grid = null;
    }

    /// <summary>True when the position or the settings changed: the new grid needs its cuts.</summary>
    internal bool Refresh()
    {
        var corner = new Vector2(Node.Position.X, Node.Position.Z) - Size / 2;
        bool isNew = Grid is null || Grid.Corner != corner || Grid.Size != Size || Grid.CellSize != CellSize;
        if (isNew) Grid = new WalkGrid(corner, Size, CellSize);
        Grid!.KeepRightBias = KeepRightBias;
        return isNew;
    }
}
