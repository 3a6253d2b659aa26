/*
 * Turns reward strings and spendings into analytics events stamped with the current XTime. Gained
 * parses the string and lets each entry's type decide whether it goes out as a diamond change or
 * as an article, and under which id; types without a case are skipped. Spent handles a single
 * amount.
 */
using System.Globalization;

namespace Convoy.Game;

/// <summary>Reports to the analytics what the player gains and spends.</summary>
public static class EconomyLog
{
    const string k_reason_patrol = "挂机收益";

    /// <param name="rews">A reward string.</param>
    /// <param name="logtype">The reason.</param>
    public static void Gained(string rews, string logtype)
    {
        foreach (var (type, id, _, count) in Reward.ParseAll(rews))
        {
            switch (type)
            {
                case XStaticTypeS.k_t_diamond:
                    if (count != 0) XSdkHelper.Log_Diamond_change("", count, logtype, Now);
                    break;
                case XStaticTypeS.k_t_arms_piece or XStaticTypeS.k_t_zaiju_suipian:
                    LogArticle(id, count, logtype);
                    break;
                case XStaticTypeS.k_t_weaponpiece:
                    // Patrol income reports weapon pieces under their shared type; with any other
                    // reason the entry's own id is used.
                    LogArticle(logtype == k_reason_patrol ? type : id, count, logtype);
                    break;
                // These are reported by type, and the entry's id is ignored.
                case XStaticTypeS.k_t_money or XStaticTypeS.k_t_qiyou
                    or XStaticTypeS.k_t_talent or XStaticTypeS.k_t_talent2 or XStaticTypeS.k_t_talent3
                    or XStaticTypeS.k_t_box_key or XStaticTypeS.k_t_box_key2 or XStaticTypeS.k_t_box_key3 or XStaticTypeS.k_t_box_key4:
                    LogArticle(type, count, logtype);
                    break;
            }
        }
    }

    /// <summary>Of all that is spent, only diamonds are reported.</summary>
    /// <param name="num">Negative.</param>
    public static void Spent(string awardtype, float num, string logtype)
    {
        // The amount keeps its sign, which tells a spending from a gain in the same event.
        if (awardtype == XStaticTypeS.k_t_diamond) XSdkHelper.Log_Diamond_change("", num, logtype, Now);
    }

    /// <summary>
    /// The invariant culture keeps the date format independent of the device's regional settings.
    /// </summary>
    static string Now => XTime.DateTime.ToString(CultureInfo.InvariantCulture);

    static void LogArticle(string id, long count, string logtype)
    {
        // An entry with a count of zero changes nothing, so no event is sent.
        if (count != 0) XSdkHelper.Log_article_change(id, count, logtype, Now);
    }
}
