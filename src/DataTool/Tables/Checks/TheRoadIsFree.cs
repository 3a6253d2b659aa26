/*
 * Follows the convoy's road through each battle and reports placed colliders and event units that
 * it would touch. The road depends only on the section's chapter, and Meets samples it against the
 * area of one unit at a time.
 */
using System.Numerics;

namespace Convoy.DataTool;

/// <summary>The convoy shoots buildings that block it, but it would drive through rocks and through the old man.</summary>
sealed class TheRoadIsFree : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var (section, map) in tables.Battles())
        {
            if (tables.Find<SChapterTable>(section.chapter) is not { } chapter) continue;
            var path = ConvoyRoad.Of(chapter);
            foreach (var placed in map.data.datas)
                if (tables.Find<SattributeTable>(placed.obj_id) is { type: XStaticEnum.k_obj_type_collider or XStaticEnum.k_obj_type_event } unit
                    && Meets(path, placed.Area(unit)))
                    report(placed, $"unit {placed.obj_id} blocks the convoy in section {section.id}");
        }
    }

    static bool Meets(IReadOnlyList<Vector2> path, (float Left, float Near, float Right, float Far) area)
    {
        for (int i = 1; i < path.Count; i++)
        {
            // Rounding up keeps the samples at most 1 unit apart: a piece of 2.5 gets 3 steps of
            // about 0.83.
            int steps = (int)MathF.Ceiling(Vector2.Distance(path[i - 1], path[i]));
            for (int step = 0; step <= steps; step++)
            {
                var car = Vector2.Lerp(path[i - 1], path[i], (float)step / steps);
                // The car's width counts only sideways, and merely touching a side is allowed.
                // Along Y its centre is compared, with both ends of the area included.
                if (car.X + ConvoyRoad.HalfWidth > area.Left && car.X - ConvoyRoad.HalfWidth < area.Right
                    && car.Y >= area.Near && car.Y <= area.Far) return true;
            }
        }
        return false;
    }
}
