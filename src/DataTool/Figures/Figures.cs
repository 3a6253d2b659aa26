using System.Globalization;
using System.Numerics;
using System.Text;

namespace Convoy.DataTool;

/// <summary>
/// Draws the large portraits of troops and vehicles from their models, so that a page always shows what fights in battle. A table asks
/// for one by naming a picture below <see cref="Folder"/>.
/// </summary>
static class Figures
{
    public const string Folder = "Static/figures/";

    /// <summary>Side of the square picture, and the room that is kept free for its outline.</summary>
    const float size = 512, margin = 10;

    /// <summary>A soldier is drawn at this scale unless he needs more room, so that all troops are equally tall.</summary>
    const float soldierScale = 285;

    /// <summary>Degrees: the model is turned to show its weapon, and seen a little from above.</summary>
    const float soldierTurn = 152, soldierTilt = -9, vehicleTurn = 138, vehicleTilt = -17;

    const string ink = "#1a2038";
    const float outerLine = 13, innerLine = 4.5f;

    /// <summary>Towards the light, which comes from the upper left and the front.</summary>
    static readonly Vector3 light = Vector3.Normalize(new Vector3(-.45f, .7f, -.55f));
    static readonly Colour shadow = Colour.FromBytes(0x23, 0x25, 0x5a), highlight = Colour.FromBytes(0xff, 0xfa, 0xe6);

    /// <summary>The files for all rows that ask for one. A model that is missing or faulty is left to the checks.</summary>
    public static List<(string Path, byte[] Content)> Draw(Tables tables, IResourceSource data)
    {
        var wanted = tables.Rows<SBingZhongTable>().Select(row => (row.id, Picture: row.bigger_icon, IsSoldier: true))
            .Concat(tables.Rows<SZaiJuTable>().Select(row => (row.id, Picture: row.icon_super_big, IsSoldier: false)));
        Log.PrintFrom = LogLevel.Error + 1;
        ComponentTypes.Register(typeof(XMain).Assembly);
        Resources.Source = data;
        List<(string, byte[])> files = [];
        foreach (var (id, picture, isSoldier) in wanted.Where(row => row.Picture.StartsWith(Folder, StringComparison.Ordinal)))
        {
            if (Resources.Template(tables.Find<SattributeTable>(id)?.res ?? "") is not { } template) continue;
            files.Add((picture + ".svg", Encoding.UTF8.GetBytes(Draw(template, isSoldier))));
        }
        World.End();
        return files;
    }

    static string Draw(Node template, bool isSoldier)
    {
        var model = Node.Clone(template, null);
        model.Active = true;
        World.Step(0);                                              // lets its animator apply the first pose
        var view = Matrix4x4.CreateRotationY(float.DegreesToRadians(isSoldier ? soldierTurn : vehicleTurn))
            * Matrix4x4.CreateRotationX(float.DegreesToRadians(isSoldier ? soldierTilt : vehicleTilt));
        List<FigureSolid> solids =
        [
            .. model.GetAllBelow<SolidModel>().Where(part => part.Enabled && part.Mesh is not null)
                .SelectMany(part => part.Mesh!.Solids.Select(solid => new FigureSolid(solid, part.Node.ToWorld * view))),
        ];
        model.DestroyNow();
        return solids.Count == 0 ? "" : Write(solids, isSoldier ? soldierScale : float.MaxValue);
    }

    static string Write(List<FigureSolid> solids, float largestScale)
    {
        var low = solids.Select(solid => solid.Low).Aggregate(Vector3.Min);
        var high = solids.Select(solid => solid.High).Aggregate(Vector3.Max);
        float scale = MathF.Min(largestScale, (size - 2 * margin) / MathF.Max(high.X - low.X, high.Y - low.Y));

        // The model's origin is in the middle, unless a long weapon would then be cut off.
        float left = MathF.Min(MathF.Max(-size / 2 / scale, high.X - (size - margin) / scale), low.X - margin / scale);
        string Point(Vector3 at) =>
            string.Create(CultureInfo.InvariantCulture, $"{(at.X - left) * scale:0.#},{size - margin - (at.Y - low.Y) * scale:0.#}");
        string Path(IEnumerable<Vector3[]> shapes, string end) =>
            string.Concat(shapes.Select(shape => $"M{string.Join(' ', shape.Select(Point))}{end}"));

        var svg = new StringBuilder();
        svg.AppendLine($"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {size} {size}">""");
        svg.AppendLine($"""<g stroke="{ink}" stroke-linejoin="round" stroke-linecap="round">""");
        svg.AppendLine($"""<path fill="none" stroke-width="{outerLine}" d="{Path(solids.SelectMany(solid => solid.Outline), "")}"/>""");

        // Each face is stroked thinly in its own colour, which closes the seams between neighbours.
        var faces = solids.SelectMany(solid => solid.Faces.SelectMany(face => Visible(face.Corners, solid, solids)
            .Select(piece => (Colour: Shade(solid, face.Normal), Piece: piece))));
        foreach (var same in faces.GroupBy(face => face.Colour, face => face.Piece))
            svg.AppendLine($"""<path fill="{same.Key}" stroke="{same.Key}" d="{Path(same, "z")}"/>""");

        var lines = solids.Where(solid => solid.HasOutline).SelectMany(solid => solid.Outline.SelectMany(edge => Visible(edge, solid, solids)));
        svg.AppendLine($"""<path fill="none" stroke-width="{innerLine}" d="{Path(lines, "")}"/>""");
        return svg.AppendLine("</g>").AppendLine("</svg>").ToString();
    }

    /// <summary>The pieces of a face or an edge that no other solid hides.</summary>
    static List<Vector3[]> Visible(Vector3[] shape, FigureSolid owner, List<FigureSolid> solids)
    {
        List<Vector3[]> pieces = [shape];
        foreach (var other in solids)
            if (other != owner && other.MayHide(owner)) pieces = [.. pieces.SelectMany(other.Uncovered)];
        return pieces;
    }

    static string Shade(FigureSolid solid, Vector3 normal)
    {
        float lit = solid.Glows ? .6f : Vector3.Dot(normal, light);
        var colour = lit > .5f ? Colour.Mix(solid.Colour, highlight, (lit - .5f) * .5f) : Colour.Mix(solid.Colour, shadow, (.5f - lit) * .4f);
        return $"#{(int)(colour.R * 255):x2}{(int)(colour.G * 255):x2}{(int)(colour.B * 255):x2}";
    }
}
