using System.Numerics;

namespace Convoy.Game;

/// <summary>A trail behind an object. It tapers towards its tail and freezes during a pause.</summary>
public sealed class XLineRenderer : Image
{
    public const string k_clip_name = "_ClipRange", k_flow_name = "_FlowSpeed";

    /// <summary>The number of trails that share the watch; the last one removes it.</summary>
    static int watch_count;

    /// <summary>Draws the line. It moves on its own, not with the line's object.</summary>
    public Node? obj;

    /// <summary>Lifetime of a segment, in seconds.</summary>
    public float time = 5;

    /// <summary>The width at the head.</summary>
    public float width = 20;

    readonly UiMesh ribbon = new();
    readonly List<(Vector2 place, long sinceMs)> points = [];
    XWatch? watch;
    float default_flow, expiredLength;

    /// <summary>The line begins where the object goes first, not where it was made.</summary>
    Vector2? seen;

    /// <summary>This line's own instance of the material.</summary>
    public Material material => Material ??= new(Material.Trail);

    /// <summary>The fraction of the whole path, from its start, that has already disappeared.</summary>
    [Live]
    public float clip
    {
        get => material.GetFloat(k_clip_name);
        set => material.SetFloat(k_clip_name, value);
    }

    /// <summary>The material's flow speed; 0 in a pause.</summary>
    [Live]
    public float flow
    {
        get => material.GetFloat(k_flow_name);
        set => material.SetFloat(k_flow_name, value);
    }

    /// <summary>Takes a copy of the material.</summary>
    public void SetMaterial(Material source)
    {
        Material = source.Copy();
        default_flow = flow;
    }

    protected override void Awake()
    {
        base.Awake();
        watch = XWatch.Create(nameof(XLineRenderer), is_realtime: false);
        watch_count++;
        SetMaterial(material);
    }

    protected override void OnEnable()
    {
        points.Clear();
        clip = expiredLength = 0;
        seen = null;
        Mesh = ribbon;
        Shape();
    }

    protected override void Update()
    {
        long now = watch!.ms;
        if (obj != null)
        {
            var at = Node.PointToLocal(obj.Position);
            var place = new Vector2(at.X, at.Y);
            if (seen is { } before && before != place) points.Add((place, now));
            seen = place;
        }
        while (points.Count > 1 && (now - points[1].sinceMs) / 1000f > time)
        {
            expiredLength += SegmentLength(1);
            points.RemoveAt(0);
        }
        float length = expiredLength;
        for (int i = 1; i < points.Count; i++) length += SegmentLength(i);
        if (length > 0) clip = expiredLength / length;
        flow = Time.Scale == 0 ? 0 : default_flow;
        Shape();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (--watch_count == 0) watch.Alive()?.ToDestroy();
        watch = null;
    }

    float SegmentLength(int end) => Vector2.Distance(points[end - 1].place, points[end].place);

    void Shape()
    {
        ribbon.Points.Clear();
        ribbon.Places.Clear();
        ribbon.Triangles.Clear();
        ribbon.Outline.Clear();
        int last = points.Count - 1;
        if (last < 1) return;
        for (int i = 0; i <= last; i++)
        {
            var direction = Vector2.Normalize(points[Math.Min(i + 1, last)].place - points[Math.Max(i - 1, 0)].place);
            float part = (float)i / last;
            var side = new Vector2(-direction.Y, direction.X) * (width / 2 * part);
            ribbon.Points.Add(points[i].place + side);
            ribbon.Points.Add(points[i].place - side);
            ribbon.Places.Add(new Vector2(part, 1));
            ribbon.Places.Add(new Vector2(part, 0));
            if (i > 0) ribbon.Triangles.AddRange([2 * i - 2, 2 * i - 1, 2 * i, 2 * i, 2 * i - 1, 2 * i + 1]);
        }
        for (int i = 0; i <= last; i++) ribbon.Outline.Add(2 * i + 1);
        for (int i = last; i > 0; i--) ribbon.Outline.Add(2 * i);
    }
}
