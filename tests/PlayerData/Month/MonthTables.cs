/*
 * Lays the tables of a small but complete game, computed from a few formulas instead of read from
 * data. Lay starts with an empty table manager and calls one method per area. The tables refer to
 * one another by ids inside strings, so a reward, unlock or task condition works only if another
 * method lays the row it names. Renaming an id or shortening a range therefore means checking the
 * other areas too.
 */
namespace Convoy.Tests;

/// <summary>A small game: everything that a player can meet in a month, in few rows.</summary>
static class MonthTables
{
    /// <summary>
    /// The order counts: Army derives quality and activation price from the position, so 21 costs 0
    /// suipian to activate and 114, the last, costs 30.
    /// </summary>
    static readonly string[] troops = ["21", "8", "9", "101", "102", "103", "114"];

    public static void Lay()
    {
        // A new manager drops rows left by other tests, which would otherwise mix with these.
        XStaticMgr.instance = new();
        Campaign();
        Army();
        Equipment();
        Rules();
        Modes();
        Tasks();
        Store();
    }

    static IEnumerable<int> To(int last) => Enumerable.Range(1, last);

    /// <summary>
    /// Turns a lazy sequence or a list of rows into the array form that PlayerTest.Lay is given
    /// elsewhere.
    /// </summary>
    static void Lay<T>(params IEnumerable<T> rows) where T : class, ITableLoad, new() => PlayerTest.Lay([.. rows]);

    static void Campaign()
    {
        const int chapters = 6, stages = 5, sections = 3;
        Lay(To(chapters).Select(c => new SChapterTable { index = c, stage_num = stages, reward = $"钻石,0,0,{50 * c}", purchases_id = $"chapter_{c}_ios", purchases_id2 = $"gift_{c}" }));
        Lay(To(chapters).SelectMany(c => To(stages).Select(s => new SStageTable
        {
            id = $"{c}_{s}", chapter = c, stage = s, section_num = sections, reward = $"金钱,0,0,{20 * c}|经验,0,0,{5 * c}|载具碎片,24,0,2", fail_num = 2,
            arrive_purchases_id = s == 3 ? "stage_gift" : "", unlock = Unlock(c, s),
            patrol_money = 5 * c, patrol_exp = c, patrol_qiyou = .5f, patrol_weaponpiece = .2f, patrol_armspiece_num = 1.5f, patrol_armspieces = "21,8",
        })));
        Lay(To(chapters).SelectMany(c => To(stages).SelectMany(s => To(sections).Select(x => new SSectionTable
        {
            id = $"{c}_{s}_{x}", chapter = c, stage = s, section = x, reward = $"金钱,0,0,{10 * x}|兵种碎片,21,0,{x}|经验,0,0,{10 * c}",
        }))));
        // Experience grows with the square of the level: 0 for level 1, 80 for 2, 240 for 3 and
        // 34,800 for 30. Every fifth level adds diamonds and every third a box key.
        Lay(To(30).Select(lv => new SLevelTable { lv = lv, exp = 40 * (lv - 1) * lv, money = 20 * lv, diamond = lv % 5 == 0 ? 10 : 0, otherreward = lv % 3 == 0 ? "宝箱钥匙,box_bing_1,0,1" : "" }));
    }

    /// <summary>
    /// Opens troops, slots and features step by step along the campaign. The ids must exist in
    /// Army; vehicle 24 has the same stage, 2_3, in its own row there, so the two must be changed
    /// together. Other stages open nothing.
    /// </summary>
    static string Unlock(int chapter, int stage) => (chapter, stage) switch
    {
        (1, 1) => "兵种,8,0|开关,七日签到,0|开关,任务,0",
        (1, 2) => "兵种,101,0|上阵兵种上限,0,3|开关,巡逻,0",
        (1, 4) => "道具,i3,0|兵种,114,0|开关,商城,0",
        (2, 1) => "兵种,9,0|上阵兵种上限,0,4|开关,军营,0|开关,运营活动1,0",
        (2, 3) => "上阵载具上限,0,1|载具,24,0|开关,僵尸,0",
        (3, 1) => "兵种,102,0|兵种,103,0",
        _ => "",
    };

    static void Army()
    {
        const int levels = 12;
        Lay(troops.Select((id, i) => new SBingZhongTable { id = id, type = 1, defaultlv = 1, quality = i % 3 + 1, activate_suipian = i * 5, medium_icon = id }));
        Lay(troops.SelectMany(id => To(levels).Select(lv => new SBingZhonglvTable { id = $"{id}_{lv}", bingzhong_id = id, lv = lv, money = 30 * lv * lv, suipian = 4 * lv })));
        // i1 and i2 are open from level 1, the others from the level of their own number. i5 is
        // tied to vehicle 24 and gets no level rows of its own below; the vehicle has them.
        Lay(To(5).Select(i => new SItemTable { id = $"i{i}", unlocklv = i <= 2 ? 1 : i, zaiju = i == 5 ? 24 : 0 }));
        Lay(To(4).SelectMany(i => To(levels).Select(lv => new SItemlvTable { id = $"i{i}_{lv}", money = 20 * lv, suipian = 3 * lv })));
        Lay(new SZaiJuTable { id = "24", unlock_chapter = 2, unlock_stage = 3 });
        Lay(To(levels).Select(lv => new SZaiJulvTable { id = $"24_{lv}", money = 50 * lv, suipian = 2 * lv }));
        Lay(troops.SelectMany(id => To(3).Select(i => new STalentTable { id = $"{id}_{i}", bz_id = id, index = i, unlock_lv = 2 * i, type = i, price = 4 })));
    }

    static void Equipment()
    {
        // Ids join slot and quality, so e23 is slot 2 in quality 3. The set below, the PvP enemies
        // and the first lottery set name pieces by this pattern.
        Lay(To(4).SelectMany(pos => To(4).Select(quality => new SEquipTable
        {
            id = $"e{pos}{quality}", pos = pos, quality = quality, main_attr_id = "1", sp_attr_num = 2, unlock_pool = "1,2,3", sell_money = 10, sell_pos_token = 2,
        })));
        Lay(To(4).Select(pos => new SEquipPosTable { id = pos, unlock_lv = pos }));
        Lay(To(4).SelectMany(pos => To(15).Select(lv => new SEquipPosLvTable { id = $"{pos}_{lv}", pos_id = pos, lv = lv, money = 10 * lv, pos_token = lv })));
        Lay(To(3).SelectMany(id => To(4).SelectMany(quality => To(3).Select(lv => new SEquipDeputyAttrLvTable { id = $"{id}_{quality}_{lv}", attr_value = lv }))));
        Lay(new SEquipSuitTable { id = "s1", equip_ids = "e11,e21,e31,e41", num = "2,4", entrys = "n1,n2" });
        Lay(new SEquipEntryTable { id = "n1", attrs_key = "命中加成", attrs_value = "5" }, new() { id = "n2", attrs_key = "射速加成", attrs_value = "7.5" });
    }

    static void Rules()
    {
        Lay(To(14).Select(day => new SSignTable { id = $"{day}", reward = day == 7 ? "兵种,101,0,1" : $"钻石,0,0,{day}" }));
        // Multiples of 3 cost diamonds, the other even numbers an advert, and 1, 5 and 7 are free.
        Lay(To(9).Select(i => new SActionGiftTable { id = $"a{i}", index = i, currency_type = i % 3 == 0 ? "钻石" : i % 2 == 0 ? "广告" : "免费", cost = 10, reward = $"天赋石,0,0,{i}" }));
        Lay(new SCdkeyTable { id = "WELCOME", reward = "钻石,0,0,30" });
    }

    static void Modes()
    {
        // Level 1 starts at 0 points instead of the formula's 960, so a new player has a level.
        // Level 12 needs 1,620, well inside the enemies' range of 740 to 2,300 below.
        Lay(To(12).Select(lv => new SPvpLvTable { lv = lv, point = lv == 1 ? 0 : 900 + 60 * lv, otherreward = $"钻石,0,0,{lv}|品质宝箱,quality_box,0,1" }));
        Lay(To(40).Select(i => new SPvpEnemyTable { id = $"p{i}", point = 700 + 40 * i, bings = $"21,{i % 9 + 1}|8,2", equips_1 = "e11,2|e21,1", equips_1_deputy = "1_2|" }));
        Lay(To(50).Select(s => new SZombieStageTable { id = $"{s}", stage = s, win_reward = $"金钱,0,0,{s}", stage_initially = "钻石,0,0,1", lose_reward = "金钱,0,0,1", stage_reward = s % 5 == 0 ? $"钻石,0,0,{s}" : "" }));
        // The weeks form a ring, w1 to w2 to w3 and back to w1, so a next week is always found.
        Lay(To(3).Select(w => new SZombieWeekTable { id = $"w{w}", next_week_id = $"w{w % 3 + 1}", entry_ids = $"b{w},z{w}" }));
        Lay(To(3).SelectMany(w => new[] { "b", "z" }.Select(kind => new SZombieEntryTable { id = $"{kind}{w}", values = "20,0.5" })));
        // Stages run from 0 to 19 with three enemies on each.
        Lay(To(60).Select(i => new SZombieEnemyTable { id = $"r{i}", stage = i % 20, time = i, stage_limit_min = 1, stage_limit_max = 10, stage_refrsh_min = 0, stage_refrsh_max = 2, time_refrsh_min = 1, time_refrsh_max = 9 }));
    }

    /// <summary>
    /// A type's id is its position here plus one, and Task refers to it by that number. Adding a
    /// type anywhere but at the end would give existing tasks another meaning.
    /// </summary>
    static readonly (string type, int condis_type, int condis_num)[] task_types =
    [
        ("赢得【数量】场战斗", 1, 0), ("在战斗中击杀【数量】敌军", 1, 0), ("升级任意兵种【数量】次", 1, 0), ("花费【数量】门票", 1, 0), ("累计打开【数量】【宝箱id】", 1, 1),
        ("用【兵种】击杀【数量】敌军", 1, 1), ("通过【关卡名】", 0, 0), ("指挥官等级到达【x】级", 0, 0), ("【数量】天内完成至少【数量】天的每日任务", 0, 0), ("花费【数量】燃料", 1, 0),
    ];

    static void Tasks()
    {
        Lay(task_types.Select((type, i) => new STaskTypeTable { id = i + 1, type = type.type, condis_type = type.condis_type, condis_num = type.condis_num }));
        // Conditions follow the type: a bare count, an id with a count such as box_bing_1,1, or a
        // stage such as 2_3. Chain 0 gathers single tasks, while the others are climbed by next,
        // as in 2, 4 and 6 wins a day.
        Lay(
        [
            Task("1_1", "daily", 1, "2", next: 2, sp: 1), Task("1_2", "daily", 1, "4", next: 3), Task("1_3", "daily", 1, "6"),
            Task("0_1", "daily", 2, "60"), Task("0_2", "daily", 3, "1"), Task("0_3", "daily", 4, "2"), Task("0_4", "daily", 5, "box_bing_1,1"), Task("0_5", "daily", 6, "21,30"),
            Task("0_11", "weekly", 9, "7,3", sp: 1), Task("0_12", "weekly", 1, "30", sp: 1), Task("0_13", "weekly", 2, "800"), Task("0_14", "weekly", 3, "5"), Task("0_15", "weekly", 4, "10"), Task("0_16", "weekly", 10, "20"), Task("0_17", "weekly", 5, "box_bing_1,5"),
            Task("2_1", "achievement", 7, "1_2", next: 2, sp: 1), Task("2_2", "achievement", 7, "2_3", next: 3), Task("2_3", "achievement", 7, "4_1"),
            Task("3_1", "achievement", 8, "3", next: 2, sp: 1), Task("3_2", "achievement", 8, "8"), Task("0_21", "achievement", 2, "3000"),
        ]);
    }

    /// <summary>
    /// The id is split at its underscore, so 0_11 becomes chain 0, index 11. An id without one, or
    /// with anything but numbers around it, throws.
    /// </summary>
    static STaskTable Task(string id, string tag, int type, string condis, int next = 0, int sp = 0) => new()
    {
        id = id, chain_id = int.Parse(id[..id.IndexOf('_')]), index = int.Parse(id[(id.IndexOf('_') + 1)..]),
        tag = tag, type = type, condis = condis, next = next, sp = sp, reward = "金钱,0,0,40|钻石,0,0,2|天赋石2,0,0,1",
    };

    static void Store()
    {
        Lay(
        [
            Goods("box_bing_1", "宝箱", 60), Goods("box_bing_2", "宝箱", 300), Goods("box_equip_1", "宝箱", 80, sets: "1"), Goods("box_equip_2", "宝箱", 200, sets: "1,2"),
            Goods("duihuan_money_1", "兑换金钱", 10), Goods("duihuan_money_2", "兑换金钱", 50), Goods("duihuan_money_3", "兑换金钱", 200), Goods("quality_box", "品质宝箱", 0, sets: "3"),
        ]);
        // Rewards and weights are matched by position, so both must run through slots and then
        // qualities. The weights of a slot add up to 100, which gives quality 1 a share of 60
        // percent and quality 4 one of 5.
        Lay(new SShopLotterySetTable { id = "1", rewards = string.Join('|', To(4).SelectMany(pos => To(4).Select(q => $"装备,e{pos}{q},0,1"))), weight = string.Join('|', To(4).SelectMany(_ => new[] { 60, 25, 10, 5 })) },
            new() { id = "2", rewards = "装备代币,1,0,5|装备代币,2,0,5|装备代币,3,0,5|装备代币,4,0,5", weight = "1|1|1|1" },
            new() { id = "3", rewards = "兵种碎片,21,0,3|兵种碎片,103,0,3|天赋石3,0,0,2", weight = "5|5|1" });
        // Common_Legend uses whole-number division: 0 at level 1, 1 at levels 2 and 3, and 4 at
        // level 8.
        Lay(To(8).Select(lv => new SShopBoxLvTable { lv = lv, exp = 200 * lv, Common_Rare = 5 + lv, Common_Epic = lv, Common_Legend = lv / 2, Advanced_Rare = 15, Advanced_Epic = 8, Advanced_Legend = 2 }));
        Lay(To(6).Select(i => new SShopCabinetGoodsTable { id = $"g{i}", currency_type = i % 3 == 0 ? "钻石" : i % 3 == 1 ? "免费" : "金钱", cost = i % 3 == 1 ? 0 : 10, reward = $"道具设计图,0,0,{i}" }));
        // Cabinet i offers g{i} and g{i + 3}, which have the same remainder by 3 and so the same
        // currency: cabinet 1 is free, 2 takes money and 3 diamonds.
        Lay(To(3).Select(i => new SShopCabinetsTable { id = $"{i}", ids = $"g{i},g{i + 3}" }));
        Lay([
            .. To(6).Select(c => Pack($"chapter_{c}_android", "章节礼包", c, limit: 2)), .. To(6).Select(c => Pack($"gift_{c}", "弹药库礼包", c, hours: 48)),
            Pack("stage_gift", "猎杀礼包", 1, hours: 24), Pack("diamond_1", "兑换钻石", 1),
        ]);
    }

    /// <summary>
    /// The order is the character code of the id's last character, which sorts _1 before _2 before
    /// _3. Money goods pay 20 times their cost, so 50 diamonds bring 1,000 money.
    /// </summary>
    static SShopTable Goods(string id, string type, long cost, string sets = "") => new()
    {
        id = id, type = type, order = id[^1], cost = cost, sets = sets, currency_type = "钻石", shouci_type = type == "兑换金钱" ? "广告" : "", isdouble = 1, reward = type == "兑换金钱" ? $"金钱,0,0,{cost * 20}" : "",
    };

    /// <summary>
    /// Hours are stored as seconds, 48 becoming 172,800. Packs laid without hours get a limit_time
    /// of 0.
    /// </summary>
    static SPurchasesAndroidTable Pack(string id, string type, int order, int limit = 1, int hours = 0) => new()
    {
        id = id, award_type = type, order = order, limit_num = limit, limit_time = hours * 3600, reward = "钻石,0,0,60|金钱,0,0,500",
    };
}
