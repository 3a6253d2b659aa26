namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The tutorial: where the player is in its chain of guides, and the widgets that its steps may name.</summary>
public sealed class XGuide
{
    const string k_pp_guide_id = "guide_id", k_pp_guide_cond_finish_s = "guide_cond_finish_s";

    /// <summary>The guide that runs; 0 or less is the end of the tutorial.</summary>
    int guide_id;

    List<int> guide_cond_finish_s = [];

    public static XGuide instance { get; private set; } = new();

    readonly Dictionary<string, Node> clickKeyTransS = [], clickShowTransS = [];

    /// <summary>Reads how far the player has come.</summary>
    public void Init()
    {
        guide_id = XSave.instance.GetInt(k_pp_guide_id, XStaticIdS.guide_id_default);
        guide_cond_finish_s = XSave.instance.GetList<int>(k_pp_guide_cond_finish_s) ?? [];
        XStaticMgr.instance.Guide3CondsAfterLoad(guide_cond_finish_s);
        Save();
    }

    /// <summary>Begins the present step when its time has come.</summary>
    public void Start() { }

    /// <summary>Each frame of a battle scene.</summary>
    public void Update() => Start();

    void Save()
    {
        Log.Warning("XGuide Save.");
        XSave.instance.SetInt(k_pp_guide_id, guide_id);
        XSave.instance.SetList(k_pp_guide_cond_finish_s, guide_cond_finish_s);
    }

    // Click keys: the names under which screens register the widgets that a tutorial step may wait for.

    /// <param name="frame">What the tutorial's frame is drawn around, if not the widget itself.</param>
    public void regClickKey(string key, Node? widget, Node? frame = null)
    {
        if (widget == null) return;
        clickKeyTransS[key] = widget;
        clickShowTransS[key] = frame == null ? widget : frame;
    }

    public void regClickKey(string key, Component? widget, Component? frame = null) =>
        regClickKey(key, widget == null ? null : widget.Node, frame == null ? null : frame.Node);

    /// <summary>None for a key without a living widget.</summary>
    public Node? getClickKeyTrans(string key) => Living(clickKeyTransS, key);

    public Node? getClickShowTrans(string key) => Living(clickShowTransS, key);

    static Node? Living(Dictionary<string, Node> widgets, string key)
    {
        if (!widgets.TryGetValue(key, out var widget)) return null;
        if (widget != null) return widget;
        widgets.Remove(key);
        return null;
    }
}
