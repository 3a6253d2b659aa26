using System.Runtime.InteropServices;

namespace Convoy.Engine;

/// <summary>Draws the simple solids of one model part at the pose of its object. Disable it to hide the part.</summary>
public sealed class SolidModel : Component
{
    static readonly List<SolidModel> shown = [], below = [];

    /// <summary>The part's solids; shared by all clones, which lets the window draw them together.</summary>
    public SolidMesh? Mesh;

    /// <summary>Never moves or changes while it is shown: the window merges it with its neighbours.</summary>
    public bool Static;

    /// <summary>Team colours; when transparent, the solids keep their own.</summary>
    public Colour Accent = Colour.Clear, Cloth = Colour.Clear;

    public bool CastsShadow
    {
        get;
        set
        {
            if (field != value && Static && place >= 0) StaticChanges++;
            field = value;
        }
    } = true;

    /// <summary>Game time of the last <see cref="Flash"/>.</summary>
    public double FlashedAt { get; private set; } = double.NegativeInfinity;

    /// <summary>How bright that flash begins, from 0 to 1.</summary>
    public float FlashStrength { get; private set; }

    bool ownMaterial;
    Material? material;
    int place = -1;

    /// <summary>All parts that are to be drawn, in no order.</summary>
    public static ReadOnlySpan<SolidModel> Shown => CollectionsMarshal.AsSpan(shown);

    /// <summary>Incremented whenever a <see cref="Static"/> part is shown or hidden.</summary>
    public static int StaticChanges { get; private set; }

    /// <summary>Null for the default material. Shared with every part that was given the same one.</summary>
    public Material? Material
    {
        get => material;
        set
        {
            material = value;
            ownMaterial = false;
        }
    }

    /// <summary>Changes a colour of the material for this part alone.</summary>
    public void SetColour(string name, Colour colour)
    {
        if (!ownMaterial) material = material?.Copy() ?? new Material(Material.Solid);
        ownMaterial = true;
        material![name] = colour;
    }

    /// <summary>Gives all parts below the team colours, hidden parts included.</summary>
    public static void Paint(Node root, Colour accent, Colour cloth)
    {
        foreach (var part in Below(root))
        {
            part.Accent = accent;
            part.Cloth = cloth;
        }
    }

    /// <summary>Lights all parts below for a moment, as a hit does.</summary>
    public static void Flash(Node root, float strength = 1)
    {
        foreach (var part in Below(root)) (part.FlashedAt, part.FlashStrength) = (Time.Now, strength);
    }

    /// <summary>Shows or hides all parts below; their objects stay active.</summary>
    public static void Show(Node root, bool show)
    {
        foreach (var part in Below(root)) part.Enabled = show;
    }

    /// <summary>A material that the source owns must not become shared with its clone.</summary>
    internal override void CopyState(Component source)
    {
        if (((SolidModel)source).ownMaterial) Material = material?.Copy();
    }

    protected internal override void OnEnable()
    {
        place = shown.Count;
        shown.Add(this);
        if (Static) StaticChanges++;
    }

    protected internal override void OnDisable()
    {
        var last = shown[^1];                               // swap-remove, to avoid shifting hundreds of entries
        shown[place] = last;
        last.place = place;
        shown.RemoveAt(shown.Count - 1);
        place = -1;
        if (Static) StaticChanges++;
    }

    static List<SolidModel> Below(Node root)
    {
        below.Clear();
        root.CollectBelow(below, inactiveToo: true);
        return below;
    }
}
