using System.Globalization;

namespace Convoy.Game;

// Reward strings, "type,id,level,count|...", are how tables and code name everything that a player gets.
public static partial class XPlayerController
{
    const int k_reward_fields = 4;

    /// <summary>Grants one entry of a reward string.</summary>
    /// <returns>-1 for an entry that is no reward, else what the called action gives.</returns>
    public static int actionAddReward(string? reward)
    {
        if (reward?.Split(',') is not [var type, var id, _, var count]) return -1;
        long n = Count(count);
        int small = (int)Math.Min(n, int.MaxValue);
        return type switch
        {
            XStaticTypeS.k_t_money => actionMoney(n, false),
            XStaticTypeS.k_t_diamond => actionDiamond(n, false),
            XStaticTypeS.k_t_exp => actionExp(n, false),
            XStaticTypeS.k_t_qiyou => actionQiyou(n, false, isForce: true),
            XStaticTypeS.k_t_danyao => actionDanyao(n, false),
            XStaticTypeS.k_t_arms => XBingController.actionActivate(id, isForce: true),
            XStaticTypeS.k_t_arms_piece => XBingController.actionSuipian(id, small, false),
            XStaticTypeS.k_t_zaiju_suipian => XZaijuController.actionSuiPian(id, n),
            XStaticTypeS.k_t_weaponpiece => XItemController.actionSuipian(small, false),
            XStaticTypeS.k_t_equip => XEquipController_zj.actionAddEquip(id),
            XStaticTypeS.k_t_equip_daibi => XEquipController_zj.actionPosDaiBi((int)Count(id), small, false),
            XStaticTypeS.k_t_talent => XTalentController.actionTalentStone(n),
            XStaticTypeS.k_t_talent2 => XTalentController.actionTalentStone2(n),
            XStaticTypeS.k_t_talent3 => XTalentController.actionTalentStone3(n),
            XStaticTypeS.k_t_box_key or XStaticTypeS.k_t_box_key2 or XStaticTypeS.k_t_box_key3 or XStaticTypeS.k_t_box_key4 =>
                XShopController.actionAddBoxKey(id, small),
            XStaticTypeS.k_t_box_exp => AddBoxExp(n),
            XStaticTypeS.k_t_quality_box => XShopController.actionGetQualityBoxAward(id),
            XStaticTypeS.k_t_store_gift => XShopController.actionAddGift(id),
            _ => -1,
        };
    }

    /// <summary>Grants all entries in their order; one that is refused does not hold up the next.</summary>
    /// <param name="isBigSave">Save everything then, also after an empty string.</param>
    public static int actionAddRewardsByRewardString(string? rewards, bool isBigSave)
    {
        foreach (string reward in (rewards ?? "").Split('|')) actionAddReward(reward);
        if (isBigSave) actionBigSave();
        return 0;
    }

    /// <summary>One reward string of several: equal entries become one with the sum of their counts.</summary>
    public static string JoinRewardsStrs(string?[] rewards)
    {
        OrderedMap<string, string> counts = [];
        foreach (string? text in rewards)
            foreach (string entry in (text ?? "").Split('|'))
            {
                string[] fields = entry.Split(',');
                if (fields.Length != k_reward_fields) continue;
                string key = string.Join(',', fields[..^1]);
                if (!counts.TryAdd(key, fields[^1])) counts[key] = (Count(counts[key]) + Count(fields[^1])).ToString(CultureInfo.InvariantCulture);
            }
        return string.Join('|', counts.Select(entry => entry.Key + "," + entry.Value));
    }

    static int AddBoxExp(long exp)
    {
        XShopController.actionAddBingBoxExp(exp);
        return 0;
    }

    /// <summary>What is no number counts 0, which every action refuses.</summary>
    static long Count(string text) => long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out long count) ? count : 0;
}
