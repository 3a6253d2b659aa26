/*
 * Compares the map template with the region, outpost and config tables, in both directions for
 * regions, and then checks the geometry of the borders. Faults in the template are reported with a
 * line of the template file, those in a table with its row. CheckNames runs on regions and
 * outposts, CheckOutlines on the regions and the coast, and CheckStarts on the countries' first
 * regions.
 */
using System.Numerics;

namespace Convoy.DataTool;

/// <summary>The template of the territory map and its tables describe the same regions, and every border can be drawn.</summary>
sealed class TerritoryMapIsComplete : IDataCheck
{
    const string file = XGameConsts.k_4x_prefab + ".tree";

    public void Run(Tables tables, Action<object, string> report)
    {
        // Without region rows or without the template there is nothing to compare, so data that
        // lacks the territory mode passes.
        if (!tables.Rows<S4XRegionTable>().Any() || Resources.Template(XGameConsts.k_4x_prefab)?.Get<X4XMono>() is not { } map) return;
        if (map.regions_parent == null || map.outposts_parent == null) return;      // reported when the template is loaded
        CheckNames(map.regions_parent, Report);
        CheckNames(map.outposts_parent, Report);
        CheckOutlines(map, Report);

        foreach (var region in map.regions_parent.Children)
            if (tables.Find<S4XRegionTable>(region.Name) == null) Report(region, $"region {region.Name} has no row in S4XRegionData");
        foreach (var row in tables.Rows<S4XRegionTable>())
            if (map.regions_parent.Find(row.id) == null) report(row, $"region {row.id} is not on the map");

        if (tables.Find<S4XOutpostTable>(XShuZhi.k_4x_map_config_id) is not { } outposts)
            report(FirstLine("S4XOutpostData"), "row 1 is missing");
        else foreach (string name in outposts.poses.Split(','))
            if (map.outposts_parent.Find(name) == null) report(outposts, $"the map has no outpost position '{name}'");

        if (tables.Find<S4XConfigTable>(XShuZhi.k_4x_map_config_id) is { } config) CheckStarts(tables, config, report);
        else report(FirstLine("S4XConfigData"), "row 1 is missing");

        // The spaces are part of the text that is looked up, so that the name 1 does not match
        // inside 12.
        void Report(Node node, string text) => report($"data/{file}({Resources.Source.LineOf(file, $" {node.Name} ")})", text);
    }

    /// <summary>
    /// A missing row has no line of its own, so the report points to the top of its table.
    /// </summary>
    static string FirstLine(string table) => $"data/tables/{table}.tsv(1)";

    /// <summary>The names are ids, and become parts of march ids and of saved lists.</summary>
    static void CheckNames(Node parent, Action<Node, string> report)
    {
        HashSet<string> seen = [];
        foreach (var child in parent.Children)
        {
            if (child.Name.AsSpan().ContainsAny("_,|")) report(child, $"the id '{child.Name}' must not contain _ , or |");
            if (!seen.Add(child.Name)) report(child, $"the id '{child.Name}' is used twice");
        }
    }

    /// <summary>A border fades out to its left, land is filled as a fan, and the edges without a neighbour must form the coast.</summary>
    static void CheckOutlines(X4XMono map, Action<Node, string> report)
    {
        HashSet<(Node From, Node To)> edges = [];
        foreach (var region in map.regions_parent.Children)
        {
            var corners = region.Get<X4XRegionMono>()?.boundaryPointS ?? [];
            // The remainder closes the outline: with 4 corners, the last edge runs from corner 3
            // to corner (3 + 1) % 4 = 0.
            var own = corners.Select((corner, i) => (From: corner, To: corners[(i + 1) % corners.Length])).ToList();
            var middle = region.Position;
            // Z is positive if the second corner lies counter-clockwise of the first, seen from
            // the region's position: (1,0) and (0,1) give 1. With 0 the triangle of the fan would
            // have no area. A region without corners fails by its count.
            if (own.Count < 3 || own.Exists(edge => Vector3.Cross(edge.From.Position - middle, edge.To.Position - middle).Z <= 0))
                report(region, $"the corners of region {region.Name} must run counter-clockwise around its position");
            edges.UnionWith(own);
        }

        var coast = map.Node.Get<X4XEditor>()?.outter.Alive()?.Children ?? [];
        // Neighbours that both run counter-clockwise pass their common border in opposite
        // directions. The coast has no region outside it, so its edges are added backwards, from
        // the next corner to this one, to be the other side of the land.
        edges.UnionWith(coast.Select((corner, i) => (coast[(i + 1) % coast.Count], corner)));
        // Each edge needs its reverse in the set. If the coast is missing, all outer edges are
        // reported here.
        foreach (var (from, to) in edges)
            if (!edges.Contains((to, from))) report(from, $"the edge from {from.Name} to {to.Name} has nothing on its other side");
    }

    static void CheckStarts(Tables tables, S4XConfigTable config, Action<object, string> report)
    {
        HashSet<string> countries = [], regions = [];
        // The player's country goes first, and takes part in the checks for countries and regions
        // used twice.
        foreach (var (country, region) in config.EnemyStarts().Prepend((XStaticIdS.k_4x_country_player, config.regions)))
        {
            // The set is empty only in the first round, which is the player's, who needs no row
            // among the enemies.
            if (countries.Count > 0 && tables.Find<S4XEnemyTable>(country) == null)
                report(config, $"country '{country}' has no row in S4XEnemyData");
            if (tables.Find<S4XRegionTable>(region) == null) report(config, $"region '{region}' has no row in S4XRegionData");
            if (!countries.Add(country)) report(config, $"country '{country}' starts twice");
            if (!regions.Add(region)) report(config, $"two countries start in region '{region}'");
        }
    }
}
