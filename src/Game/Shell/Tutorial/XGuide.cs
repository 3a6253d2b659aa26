namespace Convoy.Game;

/// <summary>The tutorial: where the player is in its chain of guides, and the widgets that its steps may name.</summary>
public sealed partial class XGuide
{
    const string k_pp_guide_id = "guide_id", k_pp_guide_cond_finish_s = "guide_cond_finish_s";

    /// <summary>The guide that runs; 0 or less is the end of the tutorial.</summary>
    int guide_id;

    List<int> guide_cond_finish_s = [];

    static XGuide() => World.Ended += () => instance = new();

    public static XGuide instance { get; private set; } = new();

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
}
