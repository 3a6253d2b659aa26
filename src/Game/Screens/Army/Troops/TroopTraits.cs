/*
 * Turns a troop's table rows and the game's constants into the text of its speciality. Of fills
 * the placeholders of the translated sentence, then joins the lines from Numbers, which depend on
 * the troop's id, with those from AuraNumbers, which also need the aura's rows. Show puts the
 * finished record into widgets. Missing rows or an id without a case give fewer lines or none, not
 * an error.
 */
using static Convoy.Game.XGameTexts;
using static Convoy.Game.XShuZhi;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>What is special about a troop: a sentence, and a line for each of its numbers.</summary>
public sealed record TroopTraits(string Description, string[] Lines)
{
    /// <param name="hasMinusSigns">Writes what the troop takes from its enemies as a negative number.</param>
    public static TroopTraits Of(SBingZhongTable troop, int lv, bool hasMinusSigns)
    {
        string text = XLanguage.GetText(troop.texing_desc);
        var tables = XStaticMgr.instance;
        // Without a row for this level the sentence is returned with its placeholders unfilled and
        // no lines.
        if (tables.GetSBingZhonglvTable(troop.id, lv) is not { } level) return new(text, []);
        // May be null, so the cases that read it test for that first; a troop that fails the test
        // falls through to the default case.
        var burn = tables.GetDotlvTable(level.dot_id, level.dot_lv);
        // Replace changes every lower-case x in the sentence, so the texts of these troops can use
        // that letter only as the placeholder. Fractions are multiplied by 100 first: 0.25 is
        // written as 25.
        text = troop.id switch
        {
            k_obj_id_lieying_man => text.Replace("x", ArmyTexts.Plain(k_baolu_time)),
            k_obj_id_swat_man =>
                text.Replace("x", ArmyTexts.Plain(k_state_kuangbao_per * 100)).Replace("&", ArmyTexts.Plain(k_state_kuangbao_time)),
            k_obj_id_zhidao_man when burn is not null => text.Replace("x", ArmyTexts.Plain(burn.time)),
            _ => text,
        };
        // The minus sign reaches only Numbers, as the aura lines are bonuses for allies and carry
        // a plus.
        return new(text, [.. Numbers(troop.id, level, burn, hasMinusSigns ? "-" : ""), .. AuraNumbers(troop.id, level)]);
    }

    /// <param name="lineTemplate">Its first child has the text.</param>
    public void Show(Text description, Node lineTemplate, Node parent)
    {
        description.Content = Description;
        // Removes the lines of the troop shown before; without this the new ones would be added
        // below them.
        Cells.Clear(parent);
        foreach (string line in Lines) Cells.Add(lineTemplate, parent).Children[0].Need<Text>().Content = line;
    }

    /// <summary>
    /// The string minus is "-" or empty and stands before the values taken from enemies. Values
    /// kept as fractions go through Percent, while k_baolu_kangxing is already a percentage and is
    /// written directly.
    /// </summary>
    static string[] Numbers(string id, SBingZhonglvTable level, SDotlvTable? burn, string minus) => id switch
    {
        k_obj_id_tuji_man => [Line(k_texing_tuji, minus + Percent(k_yazhi_jingzhundu))],
        k_obj_id_yiliao_man =>
            [Line(k_texing_yiliao_zhiliao_people, $"{yiliao_bingzhong_num}"), Line(k_texing_yiliao_zhiliao, PerSecond(level.yiliaoliang))],
        k_obj_id_liudan_man => [Line(k_texing_liudan, Seconds(k_zhimang_time))],
        k_obj_id_juji_man => [Line(k_texing_jujishou, Percent(k_juji_chuantou_per))],
        k_obj_id_huojian_man => [Line(k_texing_huojianpaoshou, Percent(k_huojian_yishang))],
        k_obj_id_fangbao_man => [Line(k_texing_shield, $"+{level.shield}"), Line(k_texing_shiheng, Seconds(k_zhimang_time))],
        k_obj_id_penhuo_man when burn is not null =>
            [Line(k_texing_zhuoshao_damge, PerSecond(burn.damage)), Line(k_texing_zhuoshao_time, Seconds(burn.time))],
        k_obj_id_lieying_man =>
        [
            Line(k_texing_zhenchang_range, ArmyTexts.Plain(level.zhenchafanwei)), Line(k_texing_zhenchang_time, Seconds(k_baolu_time)),
            Line(k_texing_kangxing, $"{minus}{k_baolu_kangxing}%"),
        ],
        k_obj_id_bilei_man =>
            [Line(k_texing_enemy_damage, minus + Percent(k_chihuan_shanghai)), Line(k_texing_enemy_gongsu, minus + Percent(k_chihuan_gongsu))],
        k_obj_id_swat_man => [Line(k_texing_kuangbao, Seconds(k_state_kuangbao_time))],
        k_obj_id_ghosts_man =>
        [
            Line(k_texing_crit, Bonus(level.crit * 100)),
            Line(k_texing_crit_damage, ArmyTexts.Plain(level.crit_damage) + XLanguage.GetText(k_texing_bei)),
        ],
        k_obj_id_zhidao_man when burn is not null => [Line(k_texing_huanyan, Seconds(burn.time))],
        _ => [],
    };

    static string[] AuraNumbers(string id, SBingZhonglvTable level)
    {
        // The aura's own row gives the number of allies and its level row the strength, so a troop
        // lacking either gets no aura lines.
        if (XStaticMgr.instance.GetCircleTable(level.circle_id) is not { } aura
            || XStaticMgr.instance.GetCirclelvTable(level.circle_id, level.circle_lv) is not { } strength) return [];
        string allies = Line(k_texing_zengyi_people, $"{aura.num}"), first = Bonus(strength.effect_1), second = Bonus(strength.effect_2);
        return id switch
        {
            k_obj_id_zhiyuan_man => [allies, Line(k_texing_damage, first), Line(k_texing_jingzhundu, second)],
            k_obj_id_buji_man => [allies, Line(k_texing_huandan, first), Line(k_texing_danxia, second)],
            k_obj_id_junyi_man => [allies, Line(k_texing_hp, first)],
            _ => [],
        };
    }

    static string Line(string key, string value) => XLanguage.GetText(key) + value;
    /// <summary>
    /// Takes a fraction, so 0.25 becomes "25%".
    /// </summary>
    static string Percent(float fraction) => $"{ArmyTexts.Plain(fraction * 100)}%";
    /// <summary>
    /// Takes a value already in percent, so 25 becomes "+25%". A fraction such as level.crit has to
    /// be multiplied by 100 before the call.
    /// </summary>
    static string Bonus(float percent) => $"+{ArmyTexts.Plain(percent)}%";
    static string Seconds(float seconds) => ArmyTexts.Plain(seconds) + XLanguage.GetText(k_time_s);
    static string PerSecond(int amount) => $"{amount}/{XLanguage.GetText(k_time_s)}";
}
