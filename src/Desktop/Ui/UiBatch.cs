using System.Numerics;

namespace Convoy.Desktop;

/// <summary>
/// The UI triangles of one frame. Masks and fill amounts are clipped here on the CPU, rotated images included, so a mask needs no extra
/// draw call.
/// </summary>
sealed class UiBatch
{
    const int mostCorners = 16;                             // four, and one more for each clip line

    readonly Vector3[] lines = new Vector3[8];
    UiVertex[] polygon = new UiVertex[mostCorners], cut = new UiVertex[mostCorners];
    int lineCount, runCount;
    UiRun[] runs = new UiRun[64];
    UiPaint paint;

    public UiVertex[] Vertices { get; private set; } = new UiVertex[6 * 1024];
    public int Count { get; private set; }

    /// <summary>The triangles added so far, split where the kind of paint changes.</summary>
    public ReadOnlySpan<UiRun> Runs => runs.AsSpan(0, runCount);

    public void Clear() => Count = runCount = 0;

    /// <summary>How the triangles that follow are painted.</summary>
    public void Use(UiPaint paint) => this.paint = paint;

    /// <summary>From here on only the inside of an axis-aligned box is drawn, in pixels.</summary>
    public void ClipToBox(Vector2 min, Vector2 max)
    {
        lineCount = 0;
        KeepSide(min, Vector2.UnitX);
        KeepSide(min, Vector2.UnitY);
        KeepSide(max, -Vector2.UnitX);
        KeepSide(max, -Vector2.UnitY);
    }

    /// <summary>Adds a clip line through a point, keeping the side that the direction points to.</summary>
    public void KeepSide(Vector2 point, Vector2 direction) => lines[lineCount++] = new(direction, -Vector2.Dot(point, direction));

    /// <summary>Removes the most recently added clip lines.</summary>
    public void DropLines(int number) => lineCount -= number;

    public void Quad(in UiVertex a, in UiVertex b, in UiVertex c, in UiVertex d)
    {
        (polygon[0], polygon[1], polygon[2], polygon[3]) = (a, b, c, d);
        Add(4);
    }

    public void Triangle(in UiVertex a, in UiVertex b, in UiVertex c)
    {
        (polygon[0], polygon[1], polygon[2]) = (a, b, c);
        Add(3);
    }

    void Add(int corners)
    {
        for (int line = 0; line < lineCount && corners > 0; line++) corners = Cut(lines[line], corners);
        if (corners < 3) return;
        if (Count + (corners - 2) * 3 > Vertices.Length)
        {
            var larger = new UiVertex[Vertices.Length * 2];
            Vertices.CopyTo(larger, 0);
            Vertices = larger;
        }
        AddToRun((corners - 2) * 3);
        for (int i = 2; i < corners; i++)
        {
            Vertices[Count++] = polygon[0];
            Vertices[Count++] = polygon[i - 1];
            Vertices[Count++] = polygon[i];
        }
    }

    void AddToRun(int vertices)
    {
        if (runCount == 0 || runs[runCount - 1].Paint != paint)
        {
            if (runCount == runs.Length) Array.Resize(ref runs, runCount * 2);
            runs[runCount++] = new UiRun { Paint = paint, From = Count };
        }
        runs[runCount - 1].Count += vertices;
    }

    /// <summary>Leaves the part of the polygon on the inner side of the line, and returns its number of corners.</summary>
    int Cut(Vector3 line, int corners)
    {
        int inside = 0;
        for (int i = 0; i < corners; i++)
            if (Distance(line, polygon[i].At) >= 0) inside++;
        if (inside == corners || inside == 0) return inside;

        int left = 0;
        for (int i = 0; i < corners; i++)
        {
            ref var from = ref polygon[i];
            ref var to = ref polygon[(i + 1) % corners];
            float a = Distance(line, from.At), b = Distance(line, to.At);
            if (a >= 0) cut[left++] = from;
            if (a >= 0 != b >= 0) cut[left++] = UiVertex.Between(from, to, a / (a - b));
        }
        (polygon, cut) = (cut, polygon);
        return left;
    }

    static float Distance(Vector3 line, Vector2 point) => line.X * point.X + line.Y * point.Y + line.Z;
}
