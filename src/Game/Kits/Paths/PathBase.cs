using System.Numerics;

namespace Convoy.Game.MyPathMove;

/// <summary>A list of points in world space that a <see cref="PathMove"/> can follow.</summary>
public class PathBase : FixedStepComponent
{
    const float k_line_width = .1f;

    /// <summary>Build the points only once. Lines, curves and groups ignore it and rebuild at every step.</summary>
    public bool isStatic = true;

    protected readonly List<Vector3> linePointList = [];

    public Vector3 startPoint => getPoints() is [var first, ..] ? first : Vector3.Zero;
    public Vector3 endPoint => getPoints() is [.., var last] ? last : Vector3.Zero;

    /// <summary>Rebuilds the points.</summary>
    public virtual void Init() { }

    /// <summary>The list is reused by the next rebuild.</summary>
    public virtual List<Vector3> getPoints() => linePointList;

    /// <summary>For laying out a path: rebuilds it and shows it as a yellow line, until the returned line is switched off.</summary>
    public LineRenderer DrawPath()
    {
        Init();
        var line = Node.GetOrAdd<LineRenderer>();                   // not on a child, which would count as a point
        (line.InWorld, line.Width, line.Colour, line.Enabled) = (true, k_line_width, Colour.FromBytes(255, 235, 4), true);
        line.Points = [.. getPoints()];
        return line;
    }

    protected override void FixedUpdate()
    {
        if (!isStatic || getPoints().Count == 0) Init();
    }

    protected void CollectChildPositions(List<Vector3> into)
    {
        into.Clear();
        for (int i = 0; i < Node.ChildCount; i++) into.Add(Node.Children[i].Position);
    }
}
