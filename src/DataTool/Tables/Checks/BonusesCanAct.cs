/*
 * Checks perks and talents against what the battles really contain. Run first gathers the perk ids
 * of all pools and reports perks that are in none. It then compares the guards with the damage
 * still to come in a stage, and the counters with the enemies of the whole campaign. Perks,
 * Enemies and Damage turn table rows and maps into the plain ids that are compared.
 */
using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.DataTool;

/// <summary>Every perk is offered somewhere, and a perk or talent that helps against one kind of enemy meets that enemy.</summary>
sealed class BonusesCanAct : IDataCheck
{
    static readonly (int Perk, string Damage)[] guards =
    [
        (k_rouge_id_diyuzidan, k_zidan_type_normal),
        (k_rouge_id_diyubaozha, k_zidan_type_bomb),
        (k_rouge_id_diyujuji, k_zidan_type_chuantou),
    ];

    /// <summary>
    /// Troop and Talent together form the key of the talent's row, "{troop}_{index}".
    /// </summary>
    static readonly (string Troop, int Talent, string Enemy)[] counters =
    [
        (k_obj_id_tuji_man, k_talent_8_liehuofenshen, k_obj_id_penhuo_man),
        (k_obj_id_penhuo_man, k_talent_102_duili, k_obj_id_penhuo_man),
        (k_obj_id_lieying_man, k_talent_108_fanzhencha, k_obj_id_lieying_man),
    ];

    public void Run(Tables tables, Action<object, string> report)
    {
        var battles = tables.Battles().ToList();
        // Without battles, perks and talents would be reported merely because there is nothing to
        // compare them with.
        if (battles.Count == 0) return;

        var offered = battles.SelectMany(battle => Perks(battle.Section))
            .Concat(tables.Rows<SZombieStageTable>().SelectMany(stage => Perks(stage.rouge_id_weight_s))).ToHashSet();
        foreach (var perk in tables.Rows<SRouGeTable>())
            if (perk.is_pvp != 1 && !offered.Contains($"{perk.id}")) report(perk, "this perk is in no pool");

        // A perk lasts until the end of its stage.
        foreach (var (section, _) in battles)
        {
            // Includes the section itself but not earlier ones: for a perk offered in section 3,
            // an enemy met only in section 2 doesn't count. The query is lazy and runs only when a
            // guard is really offered.
            var damageAhead = battles.Where(other => (other.Section.chapter, other.Section.stage) == (section.chapter, section.stage)
                && other.Section.section >= section.section).SelectMany(other => Enemies(other.Map)).Select(id => Damage(tables, id));
            foreach (var (perk, damage) in guards)
                if (Perks(section).Contains($"{perk}") && !damageAhead.Contains(damage))
                    report(section, $"perk {perk} is offered, but no enemy in the rest of the stage deals '{damage}'");
        }

        // Talents are compared with all battles, not with one stage. A counter whose talent has no
        // row is passed over.
        foreach (var (troop, index, enemy) in counters)
            if (tables.Find<STalentTable>($"{troop}_{index}") is { } talent
                && !battles.Exists(battle => Enemies(battle.Map).Contains(enemy)))
                report(talent, $"this talent acts only against troop {enemy}, which is on no map of the campaign");
    }

    /// <summary>
    /// Joining the pools with the separator they use themselves lets one split read all three.
    /// </summary>
    static IEnumerable<string> Perks(SSectionTable section) =>
        Perks($"{section.rouge_id_weight_s}|{section.rouge_id_weight_s_2}|{section.event_kt_rouge_id_weight_s}");

    /// <summary>
    /// Keeps what stands before the comma: "12,5|14,3" gives 12 and 14. An empty pool gives an
    /// empty entry, which equals no perk number.
    /// </summary>
    static IEnumerable<string> Perks(string weightedIds) => weightedIds.Split('|').Select(entry => entry.Split(',')[0]);

    /// <summary>
    /// A troop counts as an enemy even if it only comes out of a building, hence both ids.
    /// </summary>
    static IEnumerable<string> Enemies(XMapFile map) => map.data.datas.SelectMany(placed => new[] { placed.obj_id, placed.bing });

    /// <summary>Mines and drums fire no shot: their blast has their own id.</summary>
    static string? Damage(Tables tables, string unit) =>
        tables.Find<SZiDanTable>(tables.Find<SattributeTable>(unit) is { zidan_id: not "" and var shot } ? shot : unit)?.type;
}
