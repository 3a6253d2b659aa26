using System.Numerics;

namespace Convoy.Engine;

/// <summary>All areas and cuts that are enabled; keeps the grids in sync with the cuts.</summary>
static class WalkAreas
{
    /// <summary>A cut that has moved by less keeps its cells.</summary>
    const float slack = .1f;

    static readonly List<WalkArea> areas = [];
    static readonly List<WalkCut> cuts = [];

    /// <summary>The grid below the point; null outside all areas.</summary>
    public static WalkGrid? At(Vector2 point)
    {
        for (int i = 0; i < areas.Count; i++)
            if (areas[i].Grid is { } grid && grid.Contains(point)) return grid;
        return null;
    }

    public static void Add(WalkArea area) => areas.Add(area);

    public static void Remove(WalkArea area) => areas.Remove(area);

    public static void Add(WalkCut cut)
    {
        cuts.Add(cut);
        Enter(cut);
    }

    public static void Remove(WalkCut cut)
    {
        if (cuts.Remove(cut)) Change(cut, -1);
    }

    /// <summary>Once a frame, before anybody walks.</summary>
    public static void Follow()
    {
        for (int i = 0; i < areas.Count; i++)
            if (areas[i].Refresh())
                for (int j = 0; j < cuts.Count; j++) areas[i].Grid!.Change(cuts[j].Entered, cuts[j].IsUnit, 1);
        for (int i = 0; i < cuts.Count; i++)
        {
            var (now, entered) = (cuts[i].Now, cuts[i].Entered);
            if (Near(now.Center, entered.Center) && Near(now.Right, entered.Right) && Near(now.Ahead, entered.Ahead)) continue;
            Change(cuts[i], -1);
            Enter(cuts[i]);
        }
    }

    public static void Reset()
    {
        areas.Clear();
        cuts.Clear();
    }

    static void Enter(WalkCut cut)
    {
        cut.Entered = cut.Now;
        Change(cut, 1);
    }

    static void Change(WalkCut cut, int by)
    {
        for (int i = 0; i < areas.Count; i++) areas[i].Grid?.Change(cut.Entered, cut.IsUnit, by);
    }

    static bool Near(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < slack * slack;
}
