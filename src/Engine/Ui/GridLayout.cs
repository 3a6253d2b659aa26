/*
 * Sizes and places a node's children in a grid of equal cells. Needed computes the size of the
 * occupied grid and Arrange positions each child; both skip children for which Taken gives null,
 * so the two agree.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>Puts the active children into cells of one size, row by row from the top left.</summary>
public sealed class GridLayout : LayoutGroup
{
    int columns = 2;
    Vector2 cell = new(100, 100), spacing;
    Vector4 padding;

    /// <summary>
    /// At least 1, as Needed and Arrange divide by it.
    /// </summary>
    public int Columns { get => columns; set { columns = Math.Max(1, value); ContentChanged(); } }
    public Vector2 Cell { get => cell; set { cell = value; ContentChanged(); } }
    public Vector2 Spacing { get => spacing; set { spacing = value; ContentChanged(); } }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get => padding; set { padding = value; ContentChanged(); } }

    internal override Vector2 Needed
    {
        get
        {
            int count = 0;
            for (int i = 0; i < Node.ChildCount; i++)
                if (Taken(i) is not null) count++;
            // Rounds the rows up: three children in two columns give 2 by 2 cells, which with
            // cells of 100 and spacing 10 need 210 by 210 plus padding. Without children only the
            // padding remains.
            var cells = new Vector2(Math.Min(count, columns), (count + columns - 1) / columns);
            var gaps = Vector2.Max(cells - Vector2.One, Vector2.Zero);
            return cells * cell + gaps * spacing + new Vector2(padding.X + padding.Z, padding.Y + padding.W);
        }
    }

    internal override void Arrange()
    {
        int at = 0;
        for (int i = 0; i < Node.ChildCount; i++)
        {
            // A skipped child does not advance at, so it leaves no empty cell.
            if (Taken(i) is not { } child) continue;
            child.PlaceFromEdge(0, padding.X + at % columns * (cell.X + spacing.X), cell.X);
            child.PlaceFromEdge(1, padding.Y + at / columns * (cell.Y + spacing.Y), cell.Y);
            at++;
        }
    }
}
