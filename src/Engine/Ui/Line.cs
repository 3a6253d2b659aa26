/*
 * Measures a group's active children along one axis and places them one after another. Arrange
 * calls Needed only when the alignment depends on the free length.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>A row of children along one axis: 0 to the right, 1 downwards.</summary>
static class Line
{
    public static Vector2 Needed(LayoutGroup group, int axis, float spacing, Vector4 padding)
    {
        int count = 0;
        float along = 0, across = 0;
        for (int i = 0; i < group.Node.ChildCount; i++)
        {
            if (group.Taken(i) is not { } child) continue;
            count++;
            along += child.SizeNow[axis];
            // Children stretched across the row are left out; if all are, only the padding counts
            // in that direction.
            if (!child.StretchedAlong(1 - axis)) across = MathF.Max(across, child.SizeNow[1 - axis]);
        }
        along += MathF.Max(0, count - 1) * spacing;
        return (axis == 0 ? new Vector2(along, across) : new Vector2(across, along))
            + new Vector2(padding.X + padding.Z, padding.Y + padding.W);
    }

    public static void Arrange(LayoutGroup group, int axis, float spacing, Vector4 padding, LayoutAlign align, bool fromFarEdge = false)
    {
        float at = axis == 0 ? padding.X : padding.Y;
        if (align != LayoutAlign.Start)
        {
            float free = group.Rect.SizeNow[axis] - Needed(group, axis, spacing, padding)[axis];
            // With a length of 100 and 80 needed, the middle adds 10 and the end 20.
            at += align == LayoutAlign.Middle ? free / 2 : free;
        }
        for (int i = 0; i < group.Node.ChildCount; i++)
        {
            if (group.Taken(i) is not { } child) continue;
            float length = child.SizeNow[axis];
            // Counted from the far edge, a child of 30 at 10 in a length of 100 lands at 60.
            child.PlaceFromEdge(axis, fromFarEdge ? group.Rect.SizeNow[axis] - at - length : at, length);
            at += length + spacing;
        }
    }
}
