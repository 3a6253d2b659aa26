using System.Numerics;

namespace Convoy.Game;

/// <summary>Draws the territory record: land and borders, a marker and a label on each region, outposts and marches.</summary>
public sealed partial class X4XView : Component, ITerritoryView
{
    const string k_player = XStaticIdS.k_4x_country_player, k_no_owner = XStaticIdS.K_4x_country_no_owner;

    /// <summary>Woods, mountains and waves, which no rule reads.</summary>
    const string k_scenery = "prefabs/4X/4XScenery";

    public X4XMono mn;

    /// <summary>The parents of the borders, of the region markers, and of the marches. The first must be at the origin, unrotated.</summary>
    public Node DrawLineParent, ItemParent, MarchParent;

    public Material mat_line_no_owner, mat_line_owner;
    public float line_width_no_owner = 1, line_width_owner = 5;

    X4X? x4x;

    /// <summary>Empty until <see cref="InitRegionsData"/> has run.</summary>
    public OrderedMap<string, X4XRegionData> RegionDataS { get; } = [];

    public IEnumerable<string> RegionIds => RegionDataS.Keys;

    static XStaticMgr Tables => XStaticMgr.instance;
    static XGame4X Game4X => XGame.instance!.x4x;

    public sealed class X4XRegionData(X4XRegionMono region)
    {
        public readonly string index = region.Node.Name;
        public readonly X4XRegionMono region = region;
        public string owner = k_no_owner;

        /// <summary>Its edges, in the order of the corners.</summary>
        public readonly List<X4XLine> lines = [];

        /// <summary>A neighbour is listed once for each shared edge.</summary>
        public readonly List<string> neighbours = [];
    }

    /// <summary>An edge. Its ends are compared as objects, never by position.</summary>
    public sealed class X4XLine(Node p1, Node p2)
    {
        public Node p1 = p1, p2 = p2;

        public bool IsEqual(X4XLine line) => p1 == line.p1 && p2 == line.p2 || p1 == line.p2 && p2 == line.p1;
        public void Reverse() => (p1, p2) = (p2, p1);
    }

    /// <summary>Runs after the camera has moved, so that the labels do not trail behind a drag.</summary>
    protected override void LateUpdate()
    {
        UpdateCountryViewMsgPos();
        UpdateOutpostViewMsgPos();
        UpdateArriveUIPos();
        UpdateArriveOutpostUIPos();
    }

    /// <summary>Measures the map for the record and lays out the land. Needed once in each scene, before anything is drawn.</summary>
    public void Prepare(X4X record)
    {
        if (x4x is not null) return;
        x4x = record;
        InitRegionsData();
        InitX4XMarchTime();
        InitX4XOutPostPoses();
        DrawLand();
        XTools.Clone(k_scenery)!.SetParent(mn.Node, keepWorldPose: false);
        XTools.ChangeLayer(mn.Node, XStaticIdS.k_4x_layer);
    }

    /// <summary>Draws the whole map from the record.</summary>
    public void InitView()
    {
        SetRegionOwnerByData();
        DrawRegionBoundary();
        DrawAllCountry();
        DrawAllOutpost();
        ReDrawAllMarch();
        ReDrawAllMarchOutpos();
    }

    public void InitRegionsData()
    {
        RegionDataS.Clear();
        foreach (var region in mn.regions_parent.GetAllBelow<X4XRegionMono>(inactiveToo: true))
        {
            var data = RegionDataS[region.Node.Name] = new X4XRegionData(region);
            var corners = region.boundaryPointS;
            for (int i = 0; i < corners.Length; i++) data.lines.Add(new X4XLine(corners[i], corners[(i + 1) % corners.Length]));
        }
        foreach (var data in RegionDataS.Values)
            data.neighbours.AddRange(
                from line in data.lines
                from other in RegionDataS.Values
                where other != data && other.lines.Exists(line.IsEqual)
                select other.index);
    }

    public void InitX4XMarchTime()
    {
        if (x4x is null) return;
        x4x.marchTimeS.Clear();
        foreach (string start in RegionIds)
            foreach (string target in RegionIds)
                if (start != target) x4x.marchTimeS[X4X.Route(start, target)] = MarchMs(RegionPos(start), RegionPos(target));
    }

    /// <summary>Takes the outpost positions that the outpost table allows, and measures the distance to each.</summary>
    public void InitX4XOutPostPoses()
    {
        if (x4x is null) return;
        var allowed = Tables.Get4XOutpostTable(XShuZhi.k_4x_map_config_id)?.poses.Split(',');
        x4x.outpostPoses.Clear();
        foreach (var place in mn.outposts_parent.Children)
            if (allowed is null || allowed.Contains(place.Name)) x4x.outpostPoses[place.Name] = place.Position;
        if (allowed is not null) InitX4XOutpostMarchTime();
    }

    public void InitX4XOutpostMarchTime()
    {
        if (x4x is null || Tables.Get4XConfigTable(XShuZhi.k_4x_map_config_id) is not { } config) return;
        x4x.marchTimeSOutpost.Clear();
        foreach (var (index, position) in x4x.outpostPoses) x4x.marchTimeSOutpost[index] = MarchMs(RegionPos(config.regions), position);
    }

    /// <summary>Also works before the view is prepared. Zero for a region that is not on the map.</summary>
    public Vector3 RegionPos(string index) => mn.regions_parent.Find(index)?.Position ?? Vector3.Zero;

    public Vector3 OutpostPos(string index) => x4x?.outpostPoses.Get(index, Vector3.Zero) ?? Vector3.Zero;

    Vector3 ToScreen(Vector3 world) => mn.camera_4x.WorldToScreen(world) with { Z = 0 };

    static long MarchMs(Vector3 from, Vector3 to) => (long)(Vector3.Distance(from, to) * XShuZhi.k_4x_map_march_time_per_unit_ms);

    /// <summary>Clear for an AI country without a row.</summary>
    static Colour ColourOf(string owner)
    {
        string text = owner switch
        {
            k_player => XShuZhi.k_4x_color_player,
            k_no_owner => XShuZhi.k_4x_color_no_owner,
            _ => $"#{Tables.Get4XEnemyTable(owner)?.color}",
        };
        return Colour.TryParse(text, out var colour) ? colour : Colour.Clear;
    }

    /// <summary>A copy of a template on the map's layer.</summary>
    static T Spawn<T>(string template, Node parent, string name) where T : Component
    {
        var copy = Cells.Add(Resources.Template(template)!, parent);
        copy.Name = name;
        XTools.ChangeLayer(copy, XStaticIdS.k_4x_layer);
        return copy.Need<T>();
    }

    static void Delete<T>(OrderedMap<string, T> views, string key) where T : Component
    {
        if (views.Remove(key, out var view) && view != null) view.Node.Destroy();
    }

    static void DeleteAll<T>(OrderedMap<string, T> views) where T : Component
    {
        while (views.Count > 0) Delete(views, views.GetAt(0).Key);
    }
}
