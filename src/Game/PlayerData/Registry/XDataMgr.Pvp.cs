using System.Globalization;

namespace Convoy.Game;

// Who fights in the PvP battle: the player's line-up, and the picked opponent as its table row tells it.
public sealed partial class XDataMgr
{
    /// <summary>Troop ids by slot. The main line-up stands in until the player edits the one for PvP.</summary>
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
    public List<(string id, string lv)>? GetPvpEnemysBingS()
    {
        const int k_shortest_entry = 2;
        if (GetPvpEnemyRow() is not { bings: not "" } row) return null;
        List<(string, string)> bings = [];
        foreach (string entry in row.bings.Split('|'))
        {
            if (entry.Length < k_shortest_entry) break;
            string[] fields = entry.Split(',');
            bings.Add((fields[0], fields.Length > 1 ? fields[1] : ""));
        }
        return bings;
    }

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

    /// <summary>What the pieces add by being of one set.</summary>
    public void SetPvpBingEquipSuitAttrS(XEquipPvp equips)
    {
        if (equips.equips.Count == 0) return;
        equips.entries.Clear();
        foreach (var (key, value) in XEquipController_zj.AvtivePvpEquipSuitEntrys(equips.equips)) equips.entries[key] = value;
    }

    SPvpEnemyTable? GetPvpEnemyRow() =>
        pvp is { fight_enmey_id: not "" } ? XStaticMgr.instance.GetSPvpEnemyTable(pvp.fight_enmey_id) : null;

    static int Number(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
