using System.Numerics;

namespace Convoy.DataTool;

/// <summary>The strip of a battlefield that the base car drives along.</summary>
static class ConvoyRoad
{
    /// <summary>Half a car, and some room.</summary>
    public const float HalfWidth = 1.6f;

    /// <summary>Where the scenes let the convoy start.</summary>
    public static readonly Vector2 Start = new(12.5f, 48);

    /// <summary>Waypoints as x and z in the scene; null without a path template.</summary>
    public static IReadOnlyList<Vector2> Of(SChapterTable chapter) =>
        Resources.Template(chapter.carpath)?.Get<WayPath>() is { } path
            ? [.. path.Points.Select(point => Start + new Vector2(point.X, point.Z))]
            : [];
}
