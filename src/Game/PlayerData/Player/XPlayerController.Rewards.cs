namespace Convoy.Game;

// Reward strings, "type,id,level,count|...", are how tables and code name everything that a player gets.
public static partial class XPlayerController
{
    /// <summary>Grants one entry of a reward string.</summary>
    /// <returns>-1 for an entry that is not a reward, otherwise the result of the granting action.</returns>
    public static int actionAddReward(string? reward)
    {
        if (Reward.Parse(reward) is not var (type, id, _, n)) return -1;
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
            XStaticTypeS.k_t_equip_daibi => XEquipController_zj.actionPosDaiBi(int.TryParse(id, out int slot) ? slot : 0, small, false),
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

    /// <summary>Grants all entries in their order; one that is refused does not stop the rest.</summary>
    /// <param name="isBigSave">Save everything afterwards, also after an empty string.</param>
    public static int actionAddRewardsByRewardString(string? rewards, bool isBigSave)
    {
        foreach (string reward in Reward.Entries(rewards)) actionAddReward(reward);
        if (isBigSave) actionBigSave();
        return 0;
    }

    /// <summary>Merges several reward strings into one, summing the counts of equal entries.</summary>
    public static string JoinRewardsStrs(string?[] rewards) => Reward.Join(Reward.Merge(rewards.SelectMany(Reward.ParseAll)));

    static int AddBoxExp(long exp)
    {
        XShopController.actionAddBingBoxExp(exp);
        return 0;
    }
}
