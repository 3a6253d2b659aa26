/*
 * Turns the table rows of troops, items and vehicles into lines of key, value and change for the
 * attribute rows. Current values go through Lines, which drops empty texts, and the steps between
 * two levels go through Gains, which drops attributes that are 0 now. Both pair values with a key
 * array of XStaticTypeS purely by position, so the order of the arguments must follow that array.
 * Nothing is kept between calls.
 */
using System.Globalization;
using static Convoy.Game.ArmyTexts;

namespace Convoy.Game;

/// <summary>The attributes of troops, items and vehicles as all screens write them. A missing table row gives no lines.</summary>
public static class AttrTexts
{
    static XStaticMgr Tables => XStaticMgr.instance;

    public static List<AttrLine> Troop(string id, int lv) => Troop(id, TroopStats.Base(id, lv));

    /// <summary>
    /// Life, damage, clip and reload time come from the given stats, so a caller can pass
    /// TroopStats.Equipped; the rest is read from the tables by id.
    /// </summary>
    public static List<AttrLine> Troop(string id, TroopStats stats)
    {
        if (Tables.GetSbingzhongTable(id) is not { } troop || Tables.GetSattributeTabl(id) is not { } unit) return [];
        return Lines(XStaticTypeS.k_yangcheng_bing_attr_type,
            Amount(stats.Life), $"{troop.tili}", $"{troop.num}", Amount(stats.Damage), FireRate(unit.attack_cd), $"{stats.Clip}",
            Plain(stats.ReloadSeconds), Plain(troop.car_cd), Percent(unit.accuracy), Plain(unit.attack_distance));
    }

    public static List<AttrLine> Vehicle(string id, int lv)
    {
        if (Tables.GetZaiJuLv(id, lv) is not { } level || Tables.GetSattributeTabl(id) is not { } unit) return [];
        return Lines(XStaticTypeS.k_zaiju_attr_type,
            Amount(level.life), Amount(level.damage), Plain(unit.attack_distance), Percent(unit.accuracy), FireRate(unit.attack_cd));
    }

    /// <summary>Only the attributes that the item has.</summary>
    public static List<AttrLine> Item(string id, int lv)
    {
        if (Tables.GetSItemlvTable(id, lv) is not { } level) return [];
        float[] values = [level.cd_time, level.damage, level.item_time, level.num, level.bing_lv];
        // A value of 0 or less becomes an empty text instead of being left out, so the later
        // values still meet their own keys before Lines drops it.
        return Lines(XStaticTypeS.k_yangcheng_item_attr_type, [.. values.Select(value => value > 0 ? Plain(value) : "")]);
    }

    /// <summary>The resistances of a troop or a vehicle in percent, without those that are 0.</summary>
    public static List<(NameData Name, int Percent)> GetKangXing(string id)
    {
        if (Tables.GetSattributeTabl(id) is not { } unit) return [];
        int[] percents = [unit.kangxing_zidan, unit.kangxing_baozha, unit.kangxing_chuantou, unit.kangxing_dot_burn];
        // Pairing comes before filtering for the same reason. Negative percentages pass, since
        // they are weaknesses.
        return [.. XStaticTypeS.k_yangcheng_kangxing_type.Zip(percents)
            .Where(pair => pair.Second != 0)
            .Select(pair => (new NameData(XLanguage.GetText(pair.First), pair.First), pair.Second))];
    }

    // What the step from a level to the next one changes.

    public static List<AttrLine> TroopGains(string id, int lv)
    {
        // At the highest level there is no next row, so the list is empty.
        if (Tables.GetSBingZhonglvTable(id, lv) is not { } now || Tables.GetSBingZhonglvTable(id, lv + 1) is not { } next) return [];
        // For other troops the pair (0, 0) fills the third place, and Gains removes it.
        return Gains(XStaticTypeS.k_lvup_bing_attr_type, (now.life, next.life), (now.damage, next.damage),
            id == XStaticIdS.k_obj_id_yiliao_man ? (now.yiliaoliang, next.yiliaoliang) : (0, 0));
    }

    public static List<AttrLine> ItemGains(string id, int lv)
    {
        if (Tables.GetSItemlvTable(id, lv) is not { } now || Tables.GetSItemlvTable(id, lv + 1) is not { } next) return [];
        // The keys are those of Item, but Zip stops after these three pairs, so num and bing_lv
        // get no line.
        return Gains(XStaticTypeS.k_yangcheng_item_attr_type,
            (now.cd_time, next.cd_time), (now.damage, next.damage), (now.item_time, next.item_time));
    }

    public static List<AttrLine> VehicleGains(string id, int lv)
    {
        if (Tables.GetZaiJuLv(id, lv) is not { } now || Tables.GetZaiJuLv(id, lv + 1) is not { } next) return [];
        return Gains(XStaticTypeS.k_zaiju_attr_type, (now.life, next.life), (now.damage, next.damage));
    }

    /// <summary>
    /// An attribute that stays the same keeps its line, with an empty change.
    /// </summary>
    static List<AttrLine> Gains(string[] keys, params (float Now, float Next)[] values) =>
        [.. keys.Zip(values)
            .Where(pair => pair.Second.Now != 0)
            .Select(pair => new AttrLine(pair.First, Rounded(pair.Second.Now), Signed(pair.Second.Next - pair.Second.Now)))];

    static List<AttrLine> Lines(string[] keys, params string[] values) =>
        [.. keys.Zip(values, (key, value) => new AttrLine(key, value)).Where(line => line.Value != "")];

    /// <summary>
    /// The sign is chosen after rounding, so a change of 0.004 gives an empty text and not "+0".
    /// </summary>
    static string Signed(float change) => Round(change) switch
    {
        > 0 => "+" + Rounded(change),
        < 0 => "-" + Rounded(-change),
        _ => "",
    };

    /// <summary>
    /// Halves go away from zero: 0.125 becomes 0.13, where the default rounding would give 0.12.
    /// </summary>
    static float Round(float number) => MathF.Round(number, 2, MidpointRounding.AwayFromZero);
    static string Rounded(float number) => XLanguage.FloatToUnit(Round(number), 2);
    static string Percent(float share) => Plain(Round(share * 100)) + "%";

    /// <summary>
    /// Turns seconds per shot into shots per second: 0.5 gives 2.00. An interval of 0 is written as
    /// it is, which avoids dividing by zero.
    /// </summary>
    static string FireRate(float shotSeconds)
    {
        string rate = shotSeconds > 0 ? (1 / shotSeconds).ToString("F2", CultureInfo.InvariantCulture) : Plain(shotSeconds);
        return $"{rate}/{XLanguage.GetText(XGameTexts.k_time_s)}";
    }
}
