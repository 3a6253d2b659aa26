using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// Arranges its children in centred rows, and scales itself down when they would not fit into its rectangle. Hidden children
/// keep their places, so nothing shifts while cards turn up. The children must be anchored at the centre.
/// </summary>
public sealed class CenteredGrid : Component
{
    /// <summary>The room for one child, spacing included.</summary>
    public Vector2 cell = new(240, 290);

    /// <summary>Above 1, a few children are enlarged to fill the room.</summary>
    public float maxScale = 1;

    /// <summary>With the first child, so that a refill with as many children is noticed.</summary>
    LastShown<(int count, Node? first)> arranged;

    protected override void LateUpdate()
    {
        int count = Node.ChildCount;
        if (!arranged.Changed((count, Node.Child(0))) || count == 0) return;

        var (rows, scale) = BestFit(count, Node.Need<UiRect>().Size);
        int columns = (count + rows - 1) / rows;
        Node.LocalScale = new Vector3(scale, scale, 1);
        for (int i = 0; i < count; i++)
        {
            int row = i / columns, inRow = Math.Min(columns, count - row * columns);
            Node.Children[i].Need<UiRect>().AnchoredPosition = cell * new Vector2(i % columns - (inRow - 1) / 2f, (rows - 1) / 2f - row);
        }
    }

    /// <summary>The smallest number of rows that gives the largest cells.</summary>
    (int Rows, float Scale) BestFit(int count, Vector2 room)
    {
        (int Rows, float Scale) best = (1, 0);
        for (int rows = 1; rows <= count; rows++)
        {
            int columns = (count + rows - 1) / rows;
            float scale = MathF.Min(maxScale, MathF.Min(room.X / (columns * cell.X), room.Y / (rows * cell.Y)));
            if (scale > best.Scale) best = (rows, scale);
        }
        return best;
    }
}
