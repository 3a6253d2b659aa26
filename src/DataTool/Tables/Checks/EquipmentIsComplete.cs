/*
 * Groups the level rows of main and deputy attributes by attribute and quality, then measures each
 * piece of equipment against those groups. Number checks that the keys in a group count up from 1,
 * which is what lets the size of a group stand for its top level further down. Sets and their
 * bonuses are tested last and don't use the groups.
 */
using System.Globalization;

namespace Convoy.DataTool;

/// <summary>
/// Every quality of equipment has its values at each level, and room only for attributes that it can gain. A slot's price list ends
/// one level before the values do. Sets give bonuses that the battle asks for.
/// </summary>
sealed class EquipmentIsComplete : IDataCheck
{
    static readonly string[] bonuses =
    [
        XStaticIdS.k_equip_suit_attr_key_accuracy, XStaticIdS.k_equip_suit_attr_key_bushu_cd, XStaticIdS.k_equip_suit_attr_key_attack_cd,
        XStaticIdS.k_equip_suit_attr_key_nengliang,
    ];

    public void Run(Tables tables, Action<object, string> report)
    {
        // A lookup gives an empty group for an unknown key instead of throwing, so a piece with a
        // wrong attribute leads to a report and not to a crash.
        var deputies = tables.Rows<SEquipDeputyAttrLvTable>().ToLookup(row => (row.sp_attr_id, row.quality));
        var mains = tables.Rows<SEquipAttrLvTable>().ToLookup(row => (row.sp_attr_id, row.quality));
        foreach (var levels in mains) Number(levels, row => row.id, levels.Key, report);
        foreach (var main in tables.Rows<SEquipAttrLvTable>())
            if (main.attr_key != (main.sp_attr_id == XStaticIdS.k_equip_main_attr_id_hp ? XStaticTypeS.hp : XStaticTypeS.atk))
                report(main, $"attribute {main.sp_attr_id} is not called '{main.attr_key}'");
        foreach (var levels in deputies) Number(levels, row => row.id, levels.Key, report);

        foreach (var piece in tables.Rows<SEquipTable>())
        {
            // Zero if the main attribute has no rows for this quality. The next test then reports
            // the piece in any case, since prices + 1 is at least 1.
            int top = mains[(piece.main_attr_id, piece.quality)].Count();
            int prices = tables.Rows<SEquipPosLvTable>().Count(price => price.pos_id == piece.pos);
            if (top != prices + 1) report(piece, $"its slot has prices up to level {prices + 1}, its main attribute values up to level {top}");
            foreach (string id in piece.unlock_pool.Split(','))
                if (!deputies.Contains((id, piece.quality))) report(piece, $"attribute {id} has no values for quality {piece.quality}");
            // The division drops the remainder: with a top level of 20 and an interval of 6, a
            // piece could gain 3 attributes.
            if (piece.sp_attr_num > top / XShuZhi.k_attr_interval_lv) report(piece, $"it can't gain {piece.sp_attr_num} attributes by level {top}");
        }
        foreach (var set in tables.Rows<SEquipSuitTable>())
            if (!XStaticIdS.k_equip_suit_ids.Contains(set.id) || set.num.Split(',').Length != set.entrys.Split(',').Length)
                report(set, "a set has an id from 1 to 4, and a bonus for each number of pieces");
        foreach (var bonus in tables.Rows<SEquipEntryTable>())
            if (!bonuses.Contains(bonus.attrs_key) || !float.TryParse(bonus.attrs_value, CultureInfo.InvariantCulture, out _))
                report(bonus, $"'{bonus.attrs_key} {bonus.attrs_value}' is not a bonus that the battle supports");
    }

    /// <summary>
    /// Expects the rows of one group in level order, as they stand in the table: attribute 'a' of
    /// quality 2 must have the keys a_2_1, a_2_2 and so on. After a gap the later rows are reported
    /// too, because the count goes on by one per row.
    /// </summary>
    static void Number<T>(IEnumerable<T> levels, Func<T, string> id, (string Attribute, int Quality) of, Action<object, string> report)
    {
        int level = 0;
        // The level is raised inside the comparison, so the message below already shows the
        // expected number.
        foreach (var row in levels)
            if (id(row) != $"{of.Attribute}_{of.Quality}_{++level}") report(row!, $"the key must be {of.Attribute}_{of.Quality}_{level}");
    }
}
