using System.Numerics;

namespace Convoy.Game;

/// <summary>The territory map. Names that end in Ms are times in milliseconds, all others in seconds.</summary>
public sealed class X4X : IRecordPart
{
    public static readonly string[] k_barracks = [XStaticIdS.k_basis_bingying_a, XStaticIdS.k_basis_bingying_b, XStaticIdS.k_basis_bingying_c];
    public static readonly string[] k_bases = [.. k_barracks, XStaticIdS.k_basis_yiliao];

    public readonly OrderedMap<string, X4XBase> bases = [];
    public readonly OrderedMap<string, int> freebings = [];         // the player's troops at home
    public readonly OrderedMap<string, X4XCountry> countries = [];  // the player's first
    public readonly OrderedMap<string, X4XOutpost> outposts = [];   // by position on the map
    public long lastOutpostAddTimeMs;
    public readonly List<X4XQueue> queues = [];

    // The battle for a region that nobody owns. It is pending as long as it has a region, also from one run to the next.
    public long x4x_pve_start_time_ms;
    public string x4x_pve_region = "";
    public readonly OrderedMap<string, int> x4x_pve_bings = [];
    public int x4x_pve_section;                                     // S4XSectionTable
    public XPlayerChapter.FightSaveData fight_save_data = new();
    public int rogue_selected;                                      // 1 once the perk of this section was picked
    public bool x4x_back_to_main;                                   // the battle is over; not saved

    // Set by the console.
    public int gm_skip_pve;                                         // above 0: such battles are won at once
    public float gm_march_rate = 1;                                 // how much faster all marches are

    // Measured by the map view when it is shown; not saved. Marches are named by start and target: "001_004".
    public readonly OrderedMap<string, long> marchTimeS = [], marchTimeSOutpost = [];       // milliseconds
    public readonly OrderedMap<string, Vector3> outpostPoses = [];
    public readonly List<string> freePlayerOutposts = [];           // positions without an outpost

    /// <summary>The player's country; null until the countries are set up.</summary>
    public X4XCountry? Player => countries.GetValueOrDefault(XStaticIdS.k_4x_country_player);

    /// <summary>The key of <see cref="marchTimeS"/>.</summary>
    public static string Route(string from, string to) => $"{from}_{to}";

    public void Create()
    {
        CreateBases();
        CreateQueues();
        XDataMgr.instance.x4x = this;
    }

    public void CreateBases()
    {
        bases.Clear();
        foreach (string id in k_bases) bases[id] = new X4XBase { id = id };
    }

    public void CreateQueues()
    {
        queues.Clear();
        queues.Add(new X4XQueue { isdefault = 1 });
    }

    public static X4X Load()
    {
        var record = new X4X();
        record.Create();
        RecordText.Load(XGameConsts.k_pp_key_4x, record);
        return record;
    }

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_4x, this);

    public void Fields(RecordText text)
    {
        text.Parts(bases, base_ => base_.id);
        text.Troops(freebings);
        text.Parts(countries, country => country.id);
        text.Parts(outposts, outpost => outpost.index);
        text.Amount(ref lastOutpostAddTimeMs);
        text.Parts(queues);
        text.Amount(ref x4x_pve_start_time_ms);
        text.Field(ref x4x_pve_section);
        text.Field(ref x4x_pve_region);
        text.Troops(x4x_pve_bings);
        fight_save_data.Fields(text);
        text.Field(ref rogue_selected);
        text.Field(ref gm_skip_pve);
        text.Field(ref gm_march_rate);
        if (text.IsReading) Repair();
    }

    /// <summary>Restores what the rules rely on, in case the save was damaged.</summary>
    void Repair()
    {
        foreach (string id in bases.Keys.Except(k_bases).ToArray()) bases.Remove(id);
        foreach (string id in k_bases) bases.TryAdd(id, new X4XBase { id = id });
        if (Player is null) countries.Clear();                      // the map then begins again
        if (queues.Count == 0) CreateQueues();
        foreach (var queue in queues)                               // one that has lost its march would never be free again
            if (!queue.IsIdle && Player?.FindJourney(queue.ID) is null) queue.state = X4XQueue.k_arrived;
        if (!queues.Exists(queue => queue.isdefault == 1)) queues[0].isdefault = 1;
        if (!float.IsFinite(gm_march_rate) || gm_march_rate <= 0) gm_march_rate = 1;
    }
}
