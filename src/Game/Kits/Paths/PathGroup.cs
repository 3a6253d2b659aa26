using System.Numerics;

namespace Convoy.Game.MyPathMove;

/// <summary>The paths on the object's children, joined in their order.</summary>
public sealed class PathGroup : PathBase
{
    public readonly List<PathBase?> path_s = [];

    public override void Init()
    {
        path_s.Clear();
        for (int i = 0; i < Node.ChildCount; i++)
            if (Node.Children[i].Get<PathBase>() is { } path) path_s.Add(path);
        addPathS(path_s, linePointList);
    }

    /// <summary>Joins paths, listing a shared junction once. One empty or missing path makes the result empty.</summary>
    /// <param name="into">A list to reuse.</param>
    public static List<Vector3> addPathS(List<PathBase?> paths, List<Vector3>? into = null)
    {
        into ??= [];
        into.Clear();
        foreach (var path in paths)
        {
            if (path.Alive()?.getPoints() is not [var first, ..] points)
            {
                into.Clear();
                break;
            }
            if (into.Count > 0 && into[^1] == first) into.RemoveAt(into.Count - 1);
            into.AddRange(points);
        }
        return into;
    }

    protected override void FixedUpdate() => Init();
}
