/*
 * Draws a single SVG document in which each map of the tables gets its own nested picture in a
 * grid. The static Draw makes an instance whose StringBuilder the drawing methods append to in
 * turn, so the order of calls is also the stacking order: ground, roads, objects, captions. X and
 * Y turn scene units into pixels within one map. The program draws the sheet even when its checks
 * found faults, so missing rows are skipped here or replaced by their key.
 */
using System.Globalization;
using System.Net;
using System.Text;

namespace Convoy.DataTool;

/// <summary>
/// All battlefields in the order of the campaign, seen from above, with the ranges of the guns and the paths of the convoy.
/// </summary>
sealed class MapSheet
{
    const int columns = 9;
    const int cell = 12, gap = 36;                                  // pixels
    /// <summary>
    /// Row r of a map starts at pixel (r - 4) * 12: row 4 touches the top edge, and row 76 would
    /// begin at 864, where the ground ends.
    /// </summary>
    const int firstRow = 4, lastRow = 76;                           // from behind the headquarters to behind the convoy
    const int stepRight = MapText.Columns * cell + gap, stepDown = (lastRow - firstRow) * cell + 2 * gap;

    readonly Tables tables;
    readonly StringBuilder svg = new();

    MapSheet(Tables tables) => this.tables = tables;

    public static string Draw(Tables tables) => new MapSheet(tables).Draw();

    string Draw()
    {
        // Rounds up, so that a last row that is not full still gets its height: 10 maps give (10 +
        // 8) / 9 = 2 rows.
        int rows = (tables.Maps.Count + columns - 1) / columns;
        svg.Append(CultureInfo.InvariantCulture, $"""
            <svg xmlns="http://www.w3.org/2000/svg" width="{columns * stepRight + gap}" height="{rows * stepDown + gap}"
                 font-family="sans-serif" text-anchor="middle">
            <rect width="100%" height="100%" fill="#eee9dc"/>

            """);
        int index = 0;
        var sections = tables.Rows<SSectionTable>().ToLookup(section => section.map_file);
        var inOrder = sections.Select(use => use.Key).ToList();
        // Maps follow the first section that uses them. IndexOf gives -1 for a map without a
        // section; the count takes its place, or such maps would come first instead of last.
        foreach (var (path, map) in tables.Maps.OrderBy(map => inOrder.IndexOf(map.Key) is >= 0 and var place ? place : inOrder.Count))
        {
            svg.Append($"<svg x=\"{gap + index % columns * stepRight}\" y=\"{gap + index / columns * stepDown}\" "
                + $"width=\"{stepRight - gap}\" height=\"{stepDown - gap / 2}\">\n");
            DrawMap(map, [.. sections[path]]);
            svg.Append("</svg>\n");
            index++;
        }
        return svg.Append("</svg>\n").ToString();
    }

    void DrawMap(XMapFile map, SSectionTable[] sections)
    {
        int width = MapText.Columns * cell, height = (lastRow - firstRow) * cell;
        svg.Append($"<rect width=\"{width}\" height=\"{height}\" fill=\"#b5c98a\"/>\n");
        // Sections of several chapters may share a map, so each chapter's road is drawn once.
        // Roads must come before the objects, which they would otherwise cover.
        foreach (int chapter in sections.Select(section => section.chapter).Distinct())
            if (tables.Find<SChapterTable>(chapter) is { } row && ConvoyRoad.Of(row) is { Count: > 0 } path) DrawPath(path);

        foreach (var placed in map.data.datas)
            if (tables.Find<SattributeTable>(placed.obj_id) is { } unit) DrawObject(placed, unit);

        Text(width / 2, height + 18, 17, "#222", map.id);
        Text(width / 2, height + 34, 12, "#555",
            string.Join("  ", sections.Select(section => $"{section.chapter}-{section.stage}.{section.section}")));
    }

    void DrawPath(IReadOnlyList<System.Numerics.Vector2> path)
    {
        string points = string.Join(' ', path.Select(place => $"{X(place.X)},{Y(place.Y)}"));
        svg.Append($"<polyline points=\"{points}\" fill=\"none\" stroke=\"#d9cba6\" "
            + $"stroke-width=\"{(int)(ConvoyRoad.HalfWidth * 2 * cell)}\" stroke-linejoin=\"round\"/>\n");
    }

    void DrawObject(XData.XObj placed, SattributeTable unit)
    {
        var (left, near, right, far) = placed.Area(unit);
        // The first match wins: a mine keeps its colour whatever its attack distance, and an
        // object that both shoots and holds a troop is coloured as a shooter.
        string colour = unit.type switch
        {
            XStaticEnum.k_obj_type_collider => "#8f8a80",
            XStaticEnum.k_obj_type_event => "#3f7fd0",
            _ when placed.obj_id == XStaticIdS.k_obj_id_mine => "#1d1d1d",
            _ when placed.obj_id == XStaticIdS.k_obj_id_youtong => "#e8b93a",
            _ when unit.attack_distance > 0 => "#c8402f",
            _ when placed.bing != "" => "#d9822b",
            _ => "#6b5648",
        };
        if (unit.attack_distance > 0)
            svg.Append($"<circle cx=\"{X((left + right) / 2)}\" cy=\"{Y((near + far) / 2)}\" r=\"{(int)(unit.attack_distance * cell)}\" "
                + $"fill=\"{colour}\" fill-opacity=\".06\" stroke=\"{colour}\" stroke-opacity=\".35\"/>\n");
        // X has no offset and so converts a width too. Y counts down from the top row, so the
        // height has to be scaled directly.
        svg.Append($"<rect x=\"{X(left)}\" y=\"{Y(far)}\" width=\"{X(right - left)}\" height=\"{(int)((far - near) * cell)}\" "
            + $"rx=\"2\" fill=\"{colour}\" stroke=\"#fff8\"/>\n");
        if (unit.type == XStaticEnum.k_obj_type_collider || unit.width * unit.height < 2) return;

        string troop = tables.Find<SBingZhongTable>(placed.bing) is { } row ? Name(row.name) : placed.bing;
        // An object less than two cells deep has room for one line only, and there the troop
        // matters more than the unit's name.
        string[] lines = troop == "" ? [Name(unit.name)] : far - near < 2 ? [troop] : [Name(unit.name), troop];
        // Lines are 10 pixels apart and centred on the object: one line sits at +3, two at -2 and
        // +8.
        for (int i = 0; i < lines.Length; i++)
            Text(X((left + right) / 2), Y((near + far) / 2) + 3 + i * 10 - (lines.Length - 1) * 5, 8, "#fff", lines[i]);
    }

    string Name(string key) => tables.Find<SLangugeTextTable>(key)?.english ?? key;

    void Text(int x, int y, int size, string colour, string text) =>
        svg.Append($"<text x=\"{x}\" y=\"{y}\" font-size=\"{size}\" fill=\"{colour}\">{WebUtility.HtmlEncode(text)}</text>\n");

    /// <summary>
    /// Whole pixels keep decimal separators, which depend on the culture, out of the SVG.
    /// </summary>
    static int X(float x) => (int)(x * cell);
    static int Y(float z) => (int)((MapText.Rows + 1 - firstRow - z) * cell);
}
