/*
 * Keeps the lists of things the player has gained but not yet looked at. An Unlock method adds an
 * id once, the matching Click method removes it, and the badge checks only test whether the id is
 * still listed. The three card lists are written to XSave on every real change, while equipment,
 * outposts and the ranking flag stay in memory. Load has to run before the first change, because
 * Save writes all three lists and would replace the stored ones.
 */
namespace Convoy.Game;

// New cards: each lights its badge until the player has looked at it.
public sealed partial class XRedPoint
{
    const string k_key_bing_card = "red_bing_card";
    const string k_key_prop_card = "red_prop_card";
    const string k_key_zaiju_card = "red_zaiju_card";

    // Ids of troops, items and vehicles.
    public List<string> red_bing_card = [], red_prop_card = [], red_zaiju_card = [];

    // These last only for this run: uids of pieces of equipment, outposts of the territory, its ranking.
    public readonly List<string> red_bing_equip = [], red_outpost = [];
    public bool isnewrank;

    public void Load()
    {
        Log.Warning("XRedPoint Load.");
        // The lists are replaced, not merged, so entries that were not saved are lost here.
        red_bing_card = Read(k_key_bing_card);
        red_prop_card = Read(k_key_prop_card);
        red_zaiju_card = Read(k_key_zaiju_card);
    }

    public void Save()
    {
        XSave.instance.SetList(k_key_bing_card, red_bing_card);
        XSave.instance.SetList(k_key_prop_card, red_prop_card);
        XSave.instance.SetList(k_key_zaiju_card, red_zaiju_card);
    }

    /// <summary>
    /// An id without a table row is ignored, so no badge is lit for a card that cannot be looked
    /// up.
    /// </summary>
    public void UnlockNewBingCard(string id)
    {
        if (XStaticMgr.instance.GetSbingzhongTable(id) is not null) Add(red_bing_card, id);
    }

    /// <summary>Items that belong to a vehicle have no card of their own.</summary>
    public void UnlockNewPropCard(string id)
    {
        if (XStaticMgr.instance.GetSitemTable(id) is { zaiju: 0 }) Add(red_prop_card, id);
    }

    public void UnlockNewZaijuCard(string id)
    {
        if (XStaticMgr.instance.GetZaiJuTable(id) is not null) Add(red_zaiju_card, id);
    }

    /// <summary>
    /// The table is checked by equip_id, but the list holds the uid, so two pieces of the same kind
    /// have separate badges.
    /// </summary>
    public void UnlockNewBingEquip(string uid, string equip_id)
    {
        if (XStaticMgr.instance.GetEquipTable(equip_id) is not null && !red_bing_equip.Contains(uid)) red_bing_equip.Add(uid);
    }

    public void UnlockNewOutpost(string id)
    {
        if (!red_outpost.Contains(id)) red_outpost.Add(id);
    }

    public void ClickNewBingCard(string id) => Remove(red_bing_card, id);
    public void ClickNewPropCard(string id) => Remove(red_prop_card, id);
    public void ClickNewZaijuCard(string id) => Remove(red_zaiju_card, id);
    /// <summary>
    /// Remove is shared with the card lists, so this also triggers a Save, although red_bing_equip
    /// itself is not stored.
    /// </summary>
    public void ClickNewBingEquip(string uid) => Remove(red_bing_equip, uid);
    public void ClickNewOutpost(string id) => Remove(red_outpost, id);

    public void NewRank() => isnewrank = true;
    public void ClickRank() => isnewrank = false;

    /// <summary>
    /// A duplicate returns before Save, so unlocking a known card again writes nothing.
    /// </summary>
    void Add(List<string> cards, string id)
    {
        if (cards.Contains(id)) return;
        cards.Add(id);
        Save();
    }

    void Remove(List<string> cards, string id)
    {
        if (cards.Remove(id)) Save();
    }

    /// <summary>
    /// An absent list becomes an empty one, and OfType drops null entries, so the fields filled by
    /// Load are never null.
    /// </summary>
    static List<string> Read(string key) => [.. XSave.instance.GetList<string>(key)?.OfType<string>() ?? []];
}
