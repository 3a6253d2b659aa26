/*
 * Goes through the store, cabinets, gifts, codes and packs, each in its own loop. Goods and gifts
 * share Price for the match of currency and cost; packs have no such test, and are checked for
 * slots, kind and limits instead. Most rules tie two columns of one row together, so changing one
 * of them usually means changing the other.
 */
using System.Globalization;

namespace Convoy.DataTool;

/// <summary>
/// Cabinets, packs and events ask for a price that the game can take, packs have a reward for each of their slots, and expiring gift
/// codes have a date.
/// </summary>
sealed class OffersCanBeTaken : IDataCheck
{
    static readonly string[] free = [XStaticTypeS.k_shop_free_type, XStaticTypeS.k_shop_ad_type];
    static readonly string[] paid = [XStaticTypeS.k_t_diamond, XStaticTypeS.k_t_money];

    /// <summary>Sections of the store.</summary>
    static readonly string[] sections = ["宝箱", XStaticTypeS.k_shop_duihuan_money_type, XStaticTypeS.k_t_quality_box];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var goods in tables.Rows<SShopTable>())
        {
            Price(goods, goods.currency_type, goods.cost, report);
            if (!sections.Contains(goods.type)) report(goods, $"the store has no section '{goods.type}'");
        }
        foreach (var goods in tables.Rows<SShopCabinetGoodsTable>())
        {
            Price(goods, goods.currency_type, goods.cost, report);
            if (goods.reward.Contains('|')) report(goods, "a cabinet slot holds exactly one reward");
        }
        // NumberStyles.None takes digits only, so '12' passes, but '-1' and ' 12' don't.
        foreach (var set in tables.Rows<SShopCabinetsTable>())
            if (!int.TryParse(set.id, NumberStyles.None, CultureInfo.InvariantCulture, out _))
                report(set, "the id must be a number, it gives the set's position");

        int next = 1;
        foreach (var gift in tables.Rows<SActionGiftTable>().OrderBy(gift => gift.index))
        {
            Price(gift, gift.currency_type, gift.cost, report);
            // The expected index goes up with each gift, hence next - 1 in the message. For 1, 2,
            // 4 the third gift is reported with index 3 missing, and the gifts after the gap are
            // reported too.
            if (gift.index != next++) report(gift, $"the gifts are taken one after another: index {next - 1} is missing");
            if (gift.quality < 1) report(gift, "quality starts at 1");
        }

        // Compares two conditions, so a row is reported when just one holds: type 1 without a
        // time, or another type with one.
        foreach (var code in tables.Rows<SCdkeyTable>())
            if (code.type == 1 != code.over_time > 0) report(code, "a code of type 1 needs an over_time, and other codes must not have one");

        foreach (var pack in tables.Rows<SPurchasesAndroidTable>())
        {
            bool isPopup = XStaticTypeS.k_shop_popup_gift_type.Contains(pack.award_type);
            // An empty reward still counts as one, because Split returns at least one part.
            int rewards = pack.reward.Split('|').Length;
            // With 3 rewards a pop-up pack needs a max_num of exactly 3. Another pack may have 5,
            // if reward2 isn't empty.
            if (isPopup && (pack.type != pack.award_type || pack.limit_time <= 0 || pack.max_num != rewards))
                report(pack, "a pop-up pack needs its kind in type too, a time, and as many slots as rewards");
            else if (pack.max_num < rewards || pack.max_num > rewards && pack.reward2 == "")
                report(pack, "max_num must count the rewards plus the slots that reward2 can fill");
            // A reward that can't be parsed gives null here, which differs from the diamond type
            // and is reported as well.
            if (pack.award_type == XStaticTypeS.k_shop_duihuan_diamond_type && Reward.Parse(pack.reward)?.Type != XStaticTypeS.k_t_diamond)
                report(pack, "this pack must give only diamonds");
            if (pack.limit_num < 1 && pack.award_type != XStaticTypeS.k_shop_duihuan_diamond_type)
                report(pack, "a pack must be claimable at least once");
        }
    }

    /// <summary>
    /// A currency in neither list gets only the first message, since its cost can't be judged.
    /// </summary>
    static void Price(object row, string currency, long cost, Action<object, string> report)
    {
        // Past the first test a currency that isn't paid must be free, so one comparison covers
        // both: a paid offer at 0 and a free one at 5 are reported.
        if (!free.Contains(currency) && !paid.Contains(currency)) report(row, $"'{currency}' is not a valid currency here");
        else if (paid.Contains(currency) != cost > 0) report(row, "cost must be above 0 for a paid offer and 0 for a free one");
    }
}
