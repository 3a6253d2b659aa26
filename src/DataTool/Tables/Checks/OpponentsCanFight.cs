/*
 * Takes apart the packed text columns of each PvP opponent and looks up what they name. Bars
 * separate entries and commas the fields of an entry, and the fields are joined with underscores
 * to form the keys of the level tables. Equipment does this for one slot at a time, and the last
 * test concerns the player's own choice of perks, not a single opponent.
 */
namespace Convoy.DataTool;

/// <summary>
/// Each opponent of the PvP ladder brings different troops, equipment and perks that exist at these levels, and an award with a
/// picture.
/// </summary>
sealed class OpponentsCanFight : IDataCheck
{
    const int offered = 3;

    public void Run(Tables tables, Action<object, string> report)
    {
        var opponents = tables.Rows<SPvpEnemyTable>().ToList();
        // An empty table is allowed; one or two opponents are too few to choose from.
        if (opponents.Count is > 0 and < offered) report(opponents[0], $"the player chooses between {offered} opponents");
        foreach (var opponent in opponents)
        {
            // Entries have the form 'id,level', and replacing the comma gives the level key, so
            // 'x,5' is looked up as 'x_5'.
            string[] troops = opponent.bings.Split('|');
            foreach (string troop in troops)
                if (tables.Find<SBingZhonglvTable>(troop.Replace(',', '_')) == null) report(opponent, $"bings: troop '{troop}' has no such level");
            // Only the id counts for duplicates, so the same troop at two different levels is
            // reported.
            if (troops.Length > XShuZhi.k_pvp_zhenrong_slot || troops.DistinctBy(troop => troop.Split(',')[0]).Count() < troops.Length)
                report(opponent, $"bings: at most {XShuZhi.k_pvp_zhenrong_slot} troops, each once");

            Equipment(tables, opponent, opponent.equips_1, opponent.equips_1_deputy, report);
            Equipment(tables, opponent, opponent.equips_2, opponent.equips_2_deputy, report);
            Equipment(tables, opponent, opponent.equips_3, opponent.equips_3_deputy, report);
            Equipment(tables, opponent, opponent.equips_4, opponent.equips_4_deputy, report);

            // An empty column still gives one entry, which then fails as a perk below.
            string[] perks = opponent.rouge_id_weight_s.Split('|');
            if (perks.Length < opponent.rouge_show_num) report(opponent, $"{opponent.rouge_show_num} perks can't be drawn from {perks.Length}");
            foreach (string perk in perks)
                if (!int.TryParse(perk.Split(',')[0], out int id) || tables.Find<SRouGeTable>(id) is not { is_pvp: 1 })
                    report(opponent, $"perk '{perk}' does not belong to PvP");
            // Empty awards are dropped, so an opponent may have none for winning or losing. The
            // first field of an award names its picture.
            foreach (string award in $"{opponent.win_award}|{opponent.lose_award}".Split('|', StringSplitOptions.RemoveEmptyEntries))
                if (!tables.HasFile(XGameConsts.k_zichan_small_icons + award.Split(',')[0]))
                    report(opponent, $"'{award}' has no small picture for the result");
        }
        // Only perks that aren't tied to a soldier count. The comparison includes equality because
        // one more than the constant is needed.
        if (opponents.Count > 0 && tables.Rows<SRouGeTable>().Count(perk => perk is { is_pvp: 1, soldier_id: "" }) <= XShuZhi.k_pvp_rouge_def_pick)
            report(opponents[0], $"a match lets the player choose {XShuZhi.k_pvp_rouge_def_pick + 1} perks, so there must be as many");
    }

    /// <summary>
    /// The two lists run in parallel: the attributes at position i belong to the piece at position
    /// i. With pieces 'a,5|b,3' and gained 'c_1,d_2|', the first piece has two attributes and the
    /// second none.
    /// </summary>
    static void Equipment(Tables tables, SPvpEnemyTable opponent, string pieces, string gained, Action<object, string> report)
    {
        if (pieces == "") return;
        string[] attributes = gained.Split('|');
        foreach (var (piece, i) in pieces.Split('|').Select((piece, i) => (piece, i)))
        {
            // The attributes are checked only if the piece exists, because their keys need its
            // quality. They are written 'id_level', so an id with an underscore of its own would
            // give three parts and be reported.
            if (piece.Split(',') is not [var id, var lv] || tables.Find<SEquipTable>(id) is not { } equip
                || tables.Find<SEquipAttrLvTable>($"{equip.main_attr_id}_{equip.quality}_{lv}") == null)
                report(opponent, $"equipment '{piece}' does not exist");
            else if (i < attributes.Length && attributes[i] != "")
                foreach (string attribute in attributes[i].Split(','))
                    if (attribute.Split('_') is not [var deputy, var level] || !equip.unlock_pool.Split(',').Contains(deputy)
                        || tables.Find<SEquipDeputyAttrLvTable>($"{deputy}_{equip.quality}_{level}") == null)
                        report(opponent, $"equipment '{piece}' can't have the attribute '{attribute}'");
        }
    }
}
