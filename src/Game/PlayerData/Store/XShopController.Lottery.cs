using System.Globalization;

namespace Convoy.Game;

// Weighted draws from the pools of prizes.
public static partial class XShopController
{
    const int k_only_quality = 1;                       // special type: only equipment of the quality given as the special id

    /// <param name="rewards">By reward type: the minimum and maximum, "1,3".</param>
    public readonly record struct dataLotteryRewardsShow(int ret, OrderedMap<string, string> rewards);

    /// <param name="rews">Entries of a reward string.</param>
    public readonly record struct dataGoodsRewards(int ret, List<string> rews);

    /// <summary>One prize from each pool of the goods. Equal prizes are merged.</summary>
    public static List<string> DrawLotterys(string goods_id, int special_type, string special_id)
    {
        List<Reward> prizes = [];
        foreach (var (pool, weights) in Pools(goods_id))
        {
            LotteryPoolHandle(pool, weights, special_type, special_id);
            if (Reward.ParseFirstFields(DrawLottery(pool, weights)) is { } prize) prizes.Add(prize);
        }
        return [.. Reward.Merge(prizes).Select(prize => prize.ToString())];
    }

    /// <summary>Removes what the player can't use or the draw does not allow.</summary>
    public static void LotteryPoolHandle(List<string> pool, List<string> weights, int special_type, string special_id)
    {
        for (int i = pool.Count - 1; i >= 0; i--)
        {
            bool isOut = Reward.Parse(pool[i]) switch
            {
                { Type: XStaticTypeS.k_t_arms_piece, Id: var bing_id } => !IsUnlocked(bing_id),
                { Type: XStaticTypeS.k_t_equip, Id: var equip_id } =>
                    special_type == k_only_quality && $"{Tables.GetEquipTable(equip_id)?.quality}" != special_id,
                _ => false,
            };
            if (!isOut) continue;
            pool.RemoveAt(i);
            weights.RemoveAt(i);
        }
    }

    /// <summary>Takes one entry out of the pool; "" when there is none.</summary>
    public static string DrawLottery(List<string> pool, List<string> weights)
    {
        OrderedMap<int, int> places = [];
        for (int i = 0; i < weights.Count; i++)
            if (weights[i] != "")
                places[i] = int.TryParse(weights[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out int weight) ? weight : 0;
        int place = XShaiZi.WeightRandom(places);
        if (place >= pool.Count) return "";
        string entry = pool[place];
        pool.RemoveAt(place);
        weights.RemoveAt(place);
        return entry;
    }

    /// <summary>Draws from the goods and grants the prizes.</summary>
    public static int actionGetQualityBoxAward(string goods_id) =>
        goods_id == "" ? -1 : XPlayerController.actionAddRewardsByRewardString(string.Join('|', DrawLotterys(goods_id, 0, "")), false);

    /// <summary>The range of each reward type in a draw, for entries that give a minimum and a maximum count.</summary>
    public static dataLotteryRewardsShow GetLotteryRewardsShow(string goods_id)
    {
        const int k_least = 3, k_most = 4;
        OrderedMap<string, string> rewards = [];
        if (XDataMgr.instance.shop is null || Tables.GetShopTable(goods_id) is not { sets: not "" }) return new(-1, rewards);
        foreach (var (pool, _) in Pools(goods_id))
            foreach (var type in pool.Where(entry => entry.Count(letter => letter == ',') >= k_most).GroupBy(entry => entry[..entry.IndexOf(',')]))
            {
                var counts = type.Select(entry => XStrAry.Read<long>(entry)).ToList();
                var sum = XStrAry.Read<long>(rewards.Get(type.Key, "0,0"));
                rewards[type.Key] = $"{sum[0] + counts.Min(count => count[k_least])},{sum[1] + counts.Max(count => count[k_most])}";
            }
        return new(0, rewards);
    }

    static IEnumerable<(List<string> pool, List<string> weights)> Pools(string goods_id)
    {
        foreach (string? set in XStrAry.Read(Tables.GetShopTable(goods_id)?.sets))
        {
            if (Tables.GetShopLotterySetTable(set) is not { } row) continue;
            List<string> pool = [.. row.rewards.Split('|')], weights = [.. row.weight.Split('|')];
            if (pool.Count == weights.Count) yield return (pool, weights);
        }
    }
}
