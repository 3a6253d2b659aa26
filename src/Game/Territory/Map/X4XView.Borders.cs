using System.Numerics;

namespace Convoy.Game;

// The land, thin lines around unoccupied regions, and one thick outline around each connected piece of a country.
public sealed partial class X4XView
{
    const int k_land_order = 100, k_border_order = 200;

    /// <summary>
    /// The fraction of its owner's colour in the land of a held region. With more, the player's blue land looks like the sea.
    /// </summary>
    const float k_owner_tint = .3f;

    public void DrawRegionBoundary()
    {
        Cells.Clear(DrawLineParent);
        OrderedMap<string, List<string>> ownerRegions = new() { [k_no_owner] = [] };
        foreach (var (index, data) in RegionDataS)
        {
            string owner = data.owner == "" ? k_no_owner : data.owner;
            ownerRegions.TryAdd(owner, []);
            ownerRegions[owner].Add(index);
        }
        DrawRegionBoundary_no_owner(ownerRegions[k_no_owner]);
        DrawRegionBoundary_owner(ownerRegions);
    }

    /// <summary>One object for each edge; a shared edge is drawn once.</summary>
    public void DrawRegionBoundary_no_owner(List<string> regions)
    {
        List<X4XLine> drawn = [];
        foreach (var line in regions.SelectMany(index => RegionDataS[index].lines))
        {
            if (drawn.Exists(line.IsEqual)) continue;
            drawn.Add(line);
            string name = $"l_nowoner_{line.p1.Name}_{line.p2.Name}";
            DrawBoundary([line], name, mat_line_no_owner, line_width_no_owner, ColourOf(k_no_owner), loop: false, sortPoints: false);
        }
    }

    /// <summary>A piece that encloses foreign land has more than one ring; they all bear the piece's name.</summary>
    public void DrawRegionBoundary_owner(OrderedMap<string, List<string>> ownerRegions)
    {
        foreach (var (owner, regions) in ownerRegions)
        {
            string? name = owner == k_player ? XDataMgr.instance.player?.name : Tables.Get4XEnemyTable(owner)?.name;
            if (name is null) continue;
            foreach (var (i, part) in SplitNationToParts(regions).Index())
                foreach (var ring in Rings(PartToLines(part)))
                    DrawBoundary(ring, $"r_{name}_{i + 1}", mat_line_owner, line_width_owner, ColourOf(owner), loop: true, sortPoints: true);
        }
    }

    /// <summary>The connected pieces of a set of regions, in the order of their first regions.</summary>
    public List<List<string>> SplitNationToParts(List<string> regions)
    {
        List<List<string>> parts = [];
        SplitRegionToParts([.. regions], parts);
        return parts;
    }

    /// <summary>A breadth-first flood fill that empties <paramref name="rs"/> into <paramref name="parts"/>.</summary>
    public void SplitRegionToParts(List<string> rs, List<List<string>> parts)
    {
        while (rs.Count > 0)
        {
            List<string> part = [rs[0]];
            rs.RemoveAt(0);
            for (int i = 0; i < part.Count; i++)
            {
                var neighbours = RegionDataS[part[i]].neighbours;
                part.AddRange(rs.FindAll(neighbours.Contains));
                rs.RemoveAll(neighbours.Contains);
            }
            parts.Add(part);
        }
    }

    /// <summary>The edges that belong to exactly one region of the piece.</summary>
    public List<X4XLine> PartToLines(List<string> part)
    {
        var all = part.SelectMany(index => RegionDataS[index].lines).ToList();
        return all.FindAll(line => all.Count(line.IsEqual) == 1);
    }

    /// <summary>The end points of the edges, chained head to tail and listed from the last to the first.</summary>
    public static List<Vector3> PartsLinesToPoints(List<X4XLine> lines)
    {
        var chain = Rings(lines).FirstOrDefault([]);
        if (chain.Count < lines.Count || chain.Count > 0 && chain[^1].p2 != chain[0].p1)
        {
            var edges = lines.Select(line => $"{line.p1.Name} {line.p2.Name}");
            Log.Error($"PartsLinesToPoints error ################\n{string.Join('\n', edges)}");
        }
        return [.. chain.Select(line => line.p2.Position).Reverse()];
    }

    /// <summary>Creates one line object. Its texture repeats about once in a unit.</summary>
    /// <param name="sortPoints">Chains the edges first; otherwise they are in order already.</param>
    public void DrawBoundary(List<X4XLine> lines, string name, Material mat, float width, Colour colour, bool loop, bool sortPoints)
    {
        var border = new Node(name, DrawLineParent) { Layer = Layers.Find(XStaticIdS.k_4x_layer) }.Add<LineRenderer>();
        border.Points = sortPoints ? PartsLinesToPoints(lines) : [.. lines.Select(line => line.p1.Position), lines[^1].p2.Position];
        border.Points.Reverse();
        (border.Loop, border.Width, border.Order) = (loop, width, k_border_order);
        border.Material = mat.Copy();
        border.Material.TextureScale.X = MathF.Round(lines.Sum(line => Vector3.Distance(line.p1.Position, line.p2.Position)));
        border.Material["_Color"] = colour.WithAlpha(1);
    }

    /// <summary>Splits edges into chains that run head to tail.</summary>
    static IEnumerable<List<X4XLine>> Rings(List<X4XLine> lines)
    {
        List<X4XLine> rest = [.. lines];
        while (rest.Count > 0)
        {
            List<X4XLine> ring = [];
            for (int next = 0; next >= 0; next = rest.FindIndex(line => line.p1 == ring[^1].p2))
            {
                ring.Add(rest[next]);
                rest.RemoveAt(next);
            }
            yield return ring;
        }
    }

    void DrawLand()
    {
        foreach (var data in RegionDataS.Values)
        {
            var land = data.region.Node.Add<FlatArea>();
            land.Points.AddRange(data.lines.Select(line => line.p1.Position));
            (land.InWorld, land.Order) = (true, k_land_order);
        }
        var shore = PartsLinesToPoints(PartToLines([.. RegionIds]));
        foreach (var line in mn.coast.GetAllBelow<LineRenderer>(inactiveToo: true)) line.Points = shore;
    }

    static void TintLand(X4XRegionData data) => data.region.Node.Need<FlatArea>().Colour =
        Colour.Mix(data.region.ground, ColourOf(data.owner).WithAlpha(1), data.owner == k_no_owner ? 0 : k_owner_tint);
}
