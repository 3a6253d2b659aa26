using System.Numerics;

namespace Convoy.Game;

/// <summary>Shows a polyline in the object's x-y plane, with one child for each segment.</summary>
public abstract class PolylineDisplay(float defaultWidth) : Component
{
    /// <summary>The points, local to the object.</summary>
    public List<Vector2> paths = [];

    public float width = defaultWidth;

    readonly List<Vector2> curpaths = [];
    float? curWidth;
    object? curLook;

    /// <summary>The polyline's length at the last rebuild.</summary>
    public float length { get; private set; }

    /// <summary>The colour or material of the segments.</summary>
    protected abstract object? Look { get; }

    /// <summary>Builds the segments again if the points, the width or the look have changed.</summary>
    public void Rebuild()
    {
        if (width == curWidth && Equals(Look, curLook) && IsCurPathSame()) return;
        (curWidth, curLook) = (width, Look);
        curpaths.Clear();
        curpaths.AddRange(paths);
        BuildSegments();
        length = paths.Zip(paths.Skip(1), Vector2.Distance).Sum();
    }

    public bool IsCurPathSame() => paths.SequenceEqual(curpaths);
    public List<Vector3> getWorldPosS() => [.. paths.Select(point => Node.PointToWorld(new Vector3(point, 0)))];

    /// <summary>Destroys all children at once.</summary>
    public void ResetPath()
    {
        foreach (var segment in Node.ChildrenNow) segment.DestroyNow();
    }

    protected abstract void AddSegment(Vector2 start, Vector2 end);

    protected void BuildSegments()
    {
        ResetPath();
        for (int i = 1; i < paths.Count; i++) AddSegment(paths[i - 1], paths[i]);
    }

    /// <summary>Turns and centres a segment.</summary>
    /// <returns>Its size, longer by the width so that neighbours overlap at their joint.</returns>
    protected Vector2 Place(Node segment, Vector2 start, Vector2 end)
    {
        float span = Vector2.Distance(start, end);
        float angle = float.RadiansToDegrees(MathF.Acos(span == 0 ? 0 : Math.Clamp((start.X - end.X) / span, -1, 1)));
        segment.LocalEuler = new Vector3(0, 0, start.Y < end.Y ? -angle : angle);
        segment.LocalPosition = new Vector3((start + end) / 2, 0);
        return new Vector2(span + width, width);
    }
}
