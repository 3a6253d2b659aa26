using System.Numerics;

namespace Convoy.Game;

/// <summary>A march on the map: the route behind it, the route ahead, and a truck between them.</summary>
public sealed class X4XViewMarchMono : Component
{
    const float k_passed_alpha = .5f;

    /// <summary>The fraction of the route at which a march that has arrived waits, so that the truck does not cover its target.</summary>
    const float k_waiting = .95f;

    public LineRenderer line, line_no_pass;
    public Node show, truck;
    public Material mat_line;

    Vector3 start, end;

    public void Draw(Vector3 from, Vector3 to, Colour colour, bool isOutpost)
    {
        (start, end) = (from, to);
        show.Position = start;
        truck.LookAlong(end - start, -Vector3.UnitZ);
        SolidModel.Paint(truck, colour, Colour.Clear);
        var tiling = Tiling(start, end);
        Lay(line, colour.WithAlpha(k_passed_alpha)).TextureScale = tiling;
        var ahead = Lay(line_no_pass, colour);
        if (isOutpost) ahead.TextureScale = tiling;
        else ahead.TextureOffset = tiling;
    }

    public void ShowProgress(X4XJourney march)
    {
        long duration = march.DurationMs;
        float progress = duration > 0 ? 1 - Math.Max(0, march.arriveTimeMs - XTime.TimeStampMs) / (float)duration : 0;
        var at = Vector3.Lerp(start, end, progress >= 1 ? k_waiting : Math.Max(progress, 0));
        show.Position = line.Points[1] = line_no_pass.Points[0] = at;
        line.Material!.TextureScale = Tiling(start, at);
        line_no_pass.Material!.TextureScale = Tiling(at, end);
    }

    Material Lay(LineRenderer stretch, Colour colour)
    {
        stretch.Points = [start, end];
        stretch.Material = mat_line.Copy();
        stretch.Material["_Color"] = colour;
        return stretch.Material;
    }

    static Vector2 Tiling(Vector3 from, Vector3 to) => new(Vector3.Distance(from, to) * XShuZhi.k_4x_line_mat_titling_factor, 1);
}
