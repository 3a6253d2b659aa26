using System.Numerics;

namespace Convoy.Game;

/// <summary>Blows the model of a building or a vehicle apart: a hidden copy made of loose pieces takes its place.</summary>
public sealed class XRFModelExplode : Component
{
    /// <summary>Before they are removed, the pieces shrink to this fraction of their size, within this many seconds.</summary>
    const float k_last_scale = .05f, k_shrink_seconds = .35f;

    const float k_test_delay = .5f;

    /// <summary>The number of pieces for one part: 0 leaves it out, 1 keeps it whole.</summary>
    [Authored]
    public sealed class KeyValue
    {
        public Node? meshrenderer;
        public int count;
    }

    /// <summary>Pieces of each part that <see cref="cell_count_setting"/> does not name.</summary>
    public int default_cell_count = 10;
    public List<KeyValue> cell_count_setting = [];

    /// <summary>Parts that leave no pieces, with all below them.</summary>
    public List<Node> hide_s = [];

    // The blast, in the model's own space.
    public Vector3 v3ExplosionPosition;
    public float fExplosionForce = 1, fExplosionRange = 1;

    /// <summary>The pieces are removed after this many seconds of game time.</summary>
    public bool is_after_destroy = true;
    public float after_destroy_time = 5;

    /// <summary>Only holds settings: it makes no pieces by itself.</summary>
    public bool only_params;

    int expLate, debugLate;

    /// <summary>The pieces, hidden until the explosion.</summary>
    public Node? model_explode { get; private set; }

    /// <summary>Parts of different models have the same names, so the pieces are stored under the name of the whole template.</summary>
    string ModelName =>
        Node.GetAbove<XBuildObjectMono>()?.Node.Name ?? Node.GetAbove<XCarObjectMono>()?.Node.Name ?? Node.Name;

    protected override void Start()
    {
        if (!only_params) CreateModelBoom();
    }

    protected override void OnDestroy()
    {
        XLater.Cancel(expLate);
        XLater.Cancel(debugLate);
    }

    /// <summary>Makes the pieces now instead of in the first frame.</summary>
    public void Init() => CreateModelBoom();

    /// <summary>Explodes, and removes the pieces before their unit is removed.</summary>
    public void Explode(float unitSeconds)
    {
        after_destroy_time = Math.Min(after_destroy_time, unitSeconds);
        Explode();
    }

    public void Explode()
    {
        if (!Node.Active) return;
        var pieces = CreateModelBoom();
        if (Node.Parent.Alive()?.Get<Collider>() is { } body) body.Enabled = false;
        Node.Active = false;
        pieces.Active = true;
        pieces.GetBelow<Blast>()!.SetOff();
        if (!is_after_destroy) return;
        expLate = this.Later(DestroyAll, after_destroy_time);
        foreach (var piece in pieces.GetAllBelow<RigidBody>())
            Tween.Scale(piece.Node, piece.Node.LocalScale * k_last_scale, k_shrink_seconds)
                .After(Math.Max(0, after_destroy_time - k_shrink_seconds));
    }

    /// <summary>Removes the pieces.</summary>
    public void DestroyAll()
    {
        XLater.Cancel(expLate);
        if (model_explode != null) model_explode.Destroy();
        model_explode = null;
    }

    /// <summary>For tuning the blast: makes the model whole again, with new pieces.</summary>
    public void TestResetAll()
    {
        XLater.Cancel(debugLate);
        DestroyAll();
        Node.Active = true;
        model_explode = InitModelBoom();
    }

    /// <summary>For tuning the blast: makes the model whole and blows it up again.</summary>
    public void EditorTest()
    {
        TestResetAll();
        debugLate = this.Later(Explode, k_test_delay);
    }

    Node CreateModelBoom()
    {
        if (model_explode != null) return model_explode;
        var cache = xrfExplodeModelCreator.instance;
        if (cache.GetModel(ModelName) is { } stored) return model_explode = PutBeside(stored);
        Log.Warning("CreateModelBoom model name: " + ModelName);
        model_explode = InitModelBoom();
        cache.AddModel(ModelName, Node.Clone(model_explode, null));
        return model_explode;
    }

    Node InitModelBoom()
    {
        var root = PutBeside(new Node(Node.Name + "_explode"));
        InitRFs(root);
        AddBomb(root);
        return root;
    }

    /// <summary>Cuts the model into sleeping pieces below the root.</summary>
    void InitRFs(Node root)
    {
        foreach (var part in Node.GetAllBelow<SolidModel>())
        {
            int count = CellCount(part.Node);
            if (count > 0) (count == 1 ? Whole(part) : Fracture.Cut(part, count)).SetParent(root);
        }
    }

    void AddBomb(Node root)
    {
        var bomb = new Node("bomb", root) { LocalPosition = v3ExplosionPosition }.Add<Blast>();
        (bomb.Range, bomb.Strength) = (fExplosionRange, fExplosionForce);
    }

    Node PutBeside(Node pieces)
    {
        pieces.Active = false;
        pieces.SetParent(Node.Parent, keepWorldPose: false);
        (pieces.LocalPosition, pieces.LocalRotation, pieces.LocalScale) = (Node.LocalPosition, Node.LocalRotation, Node.LocalScale);
        return pieces;
    }

    int CellCount(Node part)
    {
        for (var above = part; above != null; above = above.Parent)
            if (hide_s.Contains(above)) return 0;
        return cell_count_setting.Find(setting => setting.meshrenderer == part)?.count ?? default_cell_count;
    }

    static Node Whole(SolidModel part)
    {
        var piece = new Node(part.Node.Name) { Position = part.Node.Position, Rotation = part.Node.Rotation, LocalScale = part.Node.WorldScale };
        var model = piece.Add<SolidModel>();
        (model.Mesh, model.Accent, model.Cloth) = (part.Mesh, part.Accent, part.Cloth);
        piece.Add<RigidBody>().Asleep = true;
        return piece;
    }
}
