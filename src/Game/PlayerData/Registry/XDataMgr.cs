using System.Globalization;

namespace Convoy.Game;

/// <summary>All loaded records of the player. Look-ups return null for what is missing.</summary>
public sealed class XDataMgr
{
    public static XDataMgr instance { get; private set; } = new();

    /// <summary>The game is starting and the records are incomplete: nothing is saved and no badge shows.</summary>
    public bool isLoading;

    /// <summary>Average level of the zombie line-up when the current run began; 0 outside a run.</summary>
    public int zombieRunAverageLv;

    public XPlayer? player;
    public XPlayerChapter? playerChapter;
    public XPlayerBingS? playerBingS;
    public readonly OrderedMap<string, XBing> bing_s = [];
    public readonly OrderedMap<int, XBing> player_shangzhen_bing_s = [];
    public XPlayerZaijuS? playerZaijuS;
    public readonly OrderedMap<string, XZaiju> zaiju_s = [];
    public readonly OrderedMap<int, XZaiju> player_shangzhen_zaiju_s = [];
    public XPlayerItemS? playerItemS;
    public readonly OrderedMap<string, XItem> item_s = [];
    public XPatrol? patrol;
    public XShop? shop;
    public XPvp? pvp;
    public X4X? x4x;
    public XPlayerEquip_zj? equip;
    public XTalent? talent;
    public XPlayerActionGift? playerActionGift;
    public XZombie? corpse;

    public bool IsInited => player is not null;

    public void Init() { }

    /// <summary>Talents, the event's gift and the zombie week stay until the next load replaces them.</summary>
    public void Clear()
    {
        player = null;
        playerChapter = null;
        playerBingS = null;
        playerZaijuS = null;
        playerItemS = null;
        patrol = null;
        shop = null;
        pvp = null;
        x4x = null;
        equip = null;
        bing_s.Clear();
        zaiju_s.Clear();
        item_s.Clear();
        player_shangzhen_bing_s.Clear();
        player_shangzhen_zaiju_s.Clear();
    }

    public void SetPlayer(XPlayer? record) => player = record;
    public XPlayer? GetPlayer() => player;
    public void SetPlayerChapter(XPlayerChapter? record) => playerChapter = record;
    public XPlayerChapter? GetPlayerChapter() => playerChapter;
    public void SetPlayerBingS(XPlayerBingS? record) => playerBingS = record;
    public XPlayerBingS? GetPlayerBingS() => playerBingS;
    public void SetPlayerZaijuS(XPlayerZaijuS? record) => playerZaijuS = record;
    public XPlayerZaijuS? GetPlayerZaijuS() => playerZaijuS;
    public void SetPlayerItemS(XPlayerItemS? record) => playerItemS = record;
    public XPlayerItemS? GetPlayerItemS() => playerItemS;
    public void SetPatrol(XPatrol? record) => patrol = record;
    public XPatrol? GetPatrol() => patrol;
    public void SetShop(XShop? record) => shop = record;
    public XShop? GetShop() => shop;
    public void SetPVP(XPvp? record) => pvp = record;
    public XPvp? GetPvp() => pvp;
    public void Set4X(X4X? record) => x4x = record;
    public X4X? Get4X() => x4x;
    public void SetPlayerEquip(XPlayerEquip_zj? record) => equip = record;
    public XPlayerEquip_zj? GetPlayerEquip() => equip;
    public void SetTalent(XTalent? record) => talent = record;
    public XTalent? GetTalent() => talent;
    public void SetPlayerActionGift(XPlayerActionGift? record) => playerActionGift = record;
    public XPlayerActionGift? GetPlayerActionGift() => playerActionGift;
    public void SetZombie(XZombie? record) => corpse = record;
    public XZombie? GetZombie() => corpse;

    // Troops, vehicles and items by their ids, and the slots of the line-ups.

    public void InsertBing(XBing bing) => bing_s.Add(bing.sid, bing);
    public void RemoveBing(string id) => bing_s.Remove(id);
    public XBing? GetBing(string? id) => id is null ? null : bing_s.GetValueOrDefault(id);

    public void InsertZaiju(XZaiju zaiju) => zaiju_s.Add(zaiju.sid, zaiju);
    public void RemoveZaiju(string id) => zaiju_s.Remove(id);
    public XZaiju? GetZaiju(string? id) => id is null ? null : zaiju_s.GetValueOrDefault(id);

    public void InsertItem(XItem item) => item_s.Add(item.sid, item);
    public void RemoveItem(string id) => item_s.Remove(id);
    public XItem? GetItem(string? id) => id is null ? null : item_s.GetValueOrDefault(id);

    /// <returns>-1 when the troop's slot is taken.</returns>
    public int InsertShangzhenBing(XBing bing) => player_shangzhen_bing_s.TryAdd(bing.shangzhenPosIndex, bing) ? 0 : -1;

    /// <returns>-1 for the last troop, which has to stay; 1 when the slot was empty.</returns>
    public int RemoveShangzhenBing(int pos) =>
        player_shangzhen_bing_s.Count < 2 ? -1 : player_shangzhen_bing_s.Remove(pos) ? 0 : 1;

    public XBing? GetShangzhenBing(int pos) => player_shangzhen_bing_s.GetValueOrDefault(pos);
    public OrderedMap<int, XBing> GetPlayerShangzhenBings() => player_shangzhen_bing_s;

    /// <returns>-1 when the vehicle's slot is taken.</returns>
    public int InsertShangzhenZaiju(XZaiju zaiju) => player_shangzhen_zaiju_s.TryAdd(zaiju.shangzhenPosIndex, zaiju) ? 0 : -1;

    /// <returns>-1 for a slot beyond the number of vehicles in the line-up; 1 when the slot was empty.</returns>
    public int RemoveShangzhenZaiju(int pos) =>
        pos >= player_shangzhen_zaiju_s.Count ? -1 : player_shangzhen_zaiju_s.Remove(pos) ? 0 : 1;

    public XZaiju? GetShangzhenZaiju(int pos) => player_shangzhen_zaiju_s.GetValueOrDefault(pos);
    public OrderedMap<int, XZaiju> GetPlayerShangzhenZaijus() => player_shangzhen_zaiju_s;

    /// <summary>The ids of the troops that the player has, up to the first one without a record or a row.</summary>
    public List<string> GetActiveBings()
    {
        List<string> active = [];
        foreach (string id in playerBingS?.playerbing_s ?? [])
        {
            if (GetBing(id) is not { } bing || XStaticMgr.instance.GetSbingzhongTable(id) is null) break;
            if (bing.isActivated > 0) active.Add(id);
        }
        return active;
    }

    // The two sides of a PvP battle: the player's line-up, and the picked opponent as its table row describes it.

    /// <summary>Troop ids by slot. The main line-up is used until the player edits the one for PvP.</summary>
    public OrderedMap<int, string> GetPvpShangZhenBingS()
    {
        OrderedMap<int, string> line_up = [];
        if (pvp is { ison: not 0 })
        {
            foreach (var (pos, id) in pvp.shangzhenbing_s)
                if (id != "") line_up[pos] = id;
        }
        else
        {
            foreach (var (pos, bing) in player_shangzhen_bing_s) line_up[pos] = bing.sid;
        }
        return line_up;
    }

    /// <summary>The opponent's troops and their levels; null without an opponent.</summary>
    public List<(string id, string lv)>? GetPvpEnemysBingS() => GetPvpEnemyRow() is { bings: not "" } row ? row.Troops() : null;

    /// <summary>The equipment of the opponent's troops.</summary>
    public OrderedMap<string, XEquipPvp> GetPvpEnemysBingSEquipS()
    {
        OrderedMap<string, XEquipPvp> equips = [];
        if (GetPvpEnemyRow() is not { } row || GetPvpEnemysBingS() is not { } bings) return equips;
        for (int i = 0; i < bings.Count; i++)
        {
            var (id, lv) = bings[i];
            if (lv == "") continue;
            equips[id] = i switch
            {
                0 => GetPvpBingEquipS(row.equips_1, row.equips_1_deputy),
                1 => GetPvpBingEquipS(row.equips_2, row.equips_2_deputy),
                2 => GetPvpBingEquipS(row.equips_3, row.equips_3_deputy),
                3 => GetPvpBingEquipS(row.equips_4, row.equips_4_deputy),
                _ => new XEquipPvp(),
            };
        }
        return equips;
    }

    /// <param name="equip_s">Pieces and their levels: 1,3|2,1</param>
    /// <param name="deputy_s">The deputy attributes of each piece and their levels: 1_2,4_1|2_1</param>
    public XEquipPvp GetPvpBingEquipS(string equip_s, string deputy_s)
    {
        var equips = new XEquipPvp();
        string[] deputies = deputy_s.Split('|');
        int at = 0;
        foreach (string entry in equip_s.Split('|'))
        {
            if (entry == "") break;
            if (GetPvpBingEquip(entry, at < deputies.Length ? deputies[at] : "") is { } equip) equips.equips.Add(equip);
            at++;
        }
        SetPvpBingEquipSuitAttrS(equips);
        return equips;
    }

    public XEquip? GetPvpBingEquip(string equip, string deputy)
    {
        if (equip.Split(',') is not [var id, var lv, ..]) return null;
        var piece = new XEquip { equip_id = id, lv = Number(lv) };
        foreach (string attr in deputy.Split(','))
        {
            if (attr == "") break;
            if (attr.Split('_') is [var key, var value, ..]) piece.deputy_attrs[key] = Number(value);
        }
        return piece;
    }

    /// <summary>Fills in the set bonuses.</summary>
    public void SetPvpBingEquipSuitAttrS(XEquipPvp equips)
    {
        if (equips.equips.Count == 0) return;
        equips.entries.Clear();
        foreach (var (key, value) in XEquipController_zj.AvtivePvpEquipSuitEntrys(equips.equips)) equips.entries[key] = value;
    }

    /// <summary>The opponent who was picked; null without one.</summary>
    public SPvpEnemyTable? GetPvpEnemyRow() =>
        pvp is { fight_enmey_id: not "" } ? XStaticMgr.instance.GetSPvpEnemyTable(pvp.fight_enmey_id) : null;

    static int Number(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
