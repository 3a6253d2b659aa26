using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

/// <summary>One kind of a patrol's earnings, ready to be shown.</summary>
/// <param name="Icon">Path of the picture.</param>
/// <param name="Rarity">Chooses the frame, see <see cref="RewardLook.Rarity"/>.</param>
public readonly record struct PatrolGain(string Name, string Amount, string Icon, int Rarity = 0)
{
    /// <summary>Money, experience, petrol and blueprints, each only if there is any.</summary>
    public static IEnumerable<PatrolGain> Supplies(XPatrolController.dataReward reward)
    {
        if (reward.money > 0) yield return OfType(k_t_money, RewardLook.CountText(reward.money));
        if (reward.exp > 0) yield return OfType(k_t_exp, RewardLook.CountText(reward.exp)) with { Icon = RewardLook.ExpIcon };
        if (reward.qiyou > 0) yield return OfType(k_t_qiyou, $"x{reward.qiyou}");
        if (reward.weaponpiece > 0)
            yield return OfType(k_t_weaponpiece, $"x{reward.weaponpiece}") with { Name = XLanguage.GetText(XGameTexts.k_item_suipian) };
    }

    /// <summary>All fragments as one, if there are any. Which troops get them is only drawn when they are collected.</summary>
    public static IEnumerable<PatrolGain> FragmentsInAll(XPatrolController.dataReward reward) =>
        reward.armspieces_allnum > 0 ? [OfType(k_t_arms_piece, $"x{reward.armspieces_allnum}")] : [];

    public static IEnumerable<PatrolGain> FragmentsByTroop(XPatrolController.dataReward reward) =>
        from share in reward.armspieces_id.Zip(reward.armspieces_num, (id, count) => (id, count))
        let troop = XStaticMgr.instance.GetSbingzhongTable(share.id)
        where share.count > 0 && troop is not null
        let name = XLanguage.GetText(troop.name) + XLanguage.GetText(XGameTexts.k_suipian)
        select new PatrolGain(name, $"x{share.count}", XGameConsts.k_big_award + troop.name, troop.quality);

    static PatrolGain OfType(string type, string amount) => new(XLanguage.GetText(type), amount, XGameConsts.k_big_award + type);
}
