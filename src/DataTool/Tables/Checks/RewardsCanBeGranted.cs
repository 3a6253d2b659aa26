/*
 * Takes reward cells apart and reports each entry that breaks a rule for its type. Run splits a
 * cell at '|' and passes every entry to Fault, which checks the form first and then, by type,
 * whether the id leads to a row. Fault returns the first problem as text or null, and Run adds the
 * column and the entry to it.
 */
using System.Globalization;

namespace Convoy.DataTool;

/// <summary>The game silently skips a reward entry that it can't grant, so all of them must be right here.</summary>
sealed class RewardsCanBeGranted : IDataCheck
{
    /// <summary>
    /// Columns listed here must hold entries in the form type,id,level,count, joined by '|'. A
    /// reward column that isn't listed goes unchecked.
    /// </summary>
    static readonly (Type Table, string[] Columns)[] rewards =
    [
        (typeof(SChapterTable), [nameof(SChapterTable.reward)]),
        (typeof(SStageTable), [nameof(SStageTable.reward)]),
        (typeof(SSectionTable), [nameof(SSectionTable.reward)]),
        (typeof(S4XSectionTable), [nameof(S4XSectionTable.reward)]),
        (typeof(SLevelTable), [nameof(SLevelTable.otherreward)]),
        (typeof(SSignTable), [nameof(SSignTable.reward)]),
        (typeof(STaskTable), [nameof(STaskTable.reward)]),
        (typeof(SCdkeyTable), [nameof(SCdkeyTable.reward)]),
        (typeof(SShopTable), [nameof(SShopTable.reward)]),
        (typeof(SShopCabinetGoodsTable), [nameof(SShopCabinetGoodsTable.reward)]),
        (typeof(SShopLotterySetTable), [nameof(SShopLotterySetTable.rewards)]),
        (typeof(SPurchasesAndroidTable), [nameof(SPurchasesAndroidTable.reward), nameof(SPurchasesAndroidTable.reward2)]),
        (typeof(SActionGiftTable), [nameof(SActionGiftTable.reward)]),
        (typeof(SPvpLvTable), [nameof(SPvpLvTable.otherreward)]),
        (typeof(SPvpEnemyTable), [nameof(SPvpEnemyTable.win_award), nameof(SPvpEnemyTable.lose_award)]),
        (typeof(SZombieStageTable),
        [
            nameof(SZombieStageTable.stage_initially), nameof(SZombieStageTable.stage_reward), nameof(SZombieStageTable.win_reward),
            nameof(SZombieStageTable.lose_reward),
        ]),
        (typeof(SZombieRankAwardTable), [nameof(SZombieRankAwardTable.reward)]),
    ];

    /// <summary>
    /// The row's type is handed on because one rule depends on the table that the reward comes
    /// from. An empty cell means no reward, but a stray '|' leaves an empty entry, which is
    /// reported for lacking four fields.
    /// </summary>
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var (row, column, value) in tables.Cells(rewards))
            if (value is string text && text != "")
                foreach (string entry in text.Split('|'))
                    if (Fault(tables, row.GetType(), entry) is { } fault) report(row, $"{column} '{entry}': {fault}");
    }

    /// <summary>What is wrong with one entry; null when it can be granted.</summary>
    static string? Fault(Tables tables, Type from, string entry)
    {
        // The level is discarded here, so its content isn't checked.
        if (entry.Split(',') is not [var type, var id, _, var count]) return "a reward has four fields: type,id,level,count";
        // NumberStyles.None admits digits only: "+5", "-5" and " 5" fail, as does a number too
        // large for a long. Zero parses and needs its own test.
        if (!long.TryParse(count, NumberStyles.None, CultureInfo.InvariantCulture, out long number) || number == 0)
            return "the count must be a positive integer";
        if (id == "") return "the id must not be empty, write 0 if there is no id";
        // The order of the arms matters. Troops outside the sign-in and quality boxes with a count
        // above 1 are caught by the guarded arms before the general arms for the same types look
        // for a row. Types that return null need no row, so their id may be anything but empty. A
        // slot id is parsed first because that table is searched by number.
        return type switch
        {
            XStaticTypeS.k_t_money or XStaticTypeS.k_t_diamond or XStaticTypeS.k_t_exp or XStaticTypeS.k_t_qiyou or XStaticTypeS.k_t_danyao
                or XStaticTypeS.k_t_weaponpiece or XStaticTypeS.k_t_box_exp
                or XStaticTypeS.k_t_talent or XStaticTypeS.k_t_talent2 or XStaticTypeS.k_t_talent3 => null,
            XStaticTypeS.k_t_arms when from != typeof(SSignTable)
                => "a player who owns the troop would get nothing: only the sign-in turns it into fragments",
            XStaticTypeS.k_t_arms or XStaticTypeS.k_t_arms_piece => Missing<SBingZhongTable>(tables, id),
            XStaticTypeS.k_t_zaiju_suipian => Missing<SZaiJuTable>(tables, id),
            XStaticTypeS.k_t_equip => Missing<SEquipTable>(tables, id),
            XStaticTypeS.k_t_equip_daibi => int.TryParse(id, CultureInfo.InvariantCulture, out int slot)
                ? Missing<SEquipPosTable>(tables, slot) : "no slot has this number",
            XStaticTypeS.k_t_box_key or XStaticTypeS.k_t_box_key2 or XStaticTypeS.k_t_box_key3 or XStaticTypeS.k_t_box_key4
                => XStaticIdS.k_shop_lottery_goods_ids.Contains(id) ? Missing<SShopTable>(tables, id) : $"no key opens '{id}'",
            XStaticTypeS.k_t_quality_box when number > 1 => "a quality box is drawn once, whatever its count says",
            XStaticTypeS.k_t_quality_box
                => tables.Find<SShopTable>(id) is { sets: "" } ? $"'{id}' has no prizes to draw" : Missing<SShopTable>(tables, id),
            XStaticTypeS.k_t_store_gift => Missing<SPurchasesAndroidTable>(tables, id),
            _ => $"'{type}' is not a reward type",
        };
    }

    /// <summary>
    /// The id is an object because keys may be strings or, for slots, an int.
    /// </summary>
    static string? Missing<T>(Tables tables, object id) where T : class, ITableLoad =>
        tables.Find<T>(id) == null ? $"{id} has no row in {TableFileAttribute.NameOf(typeof(T))}" : null;
}
