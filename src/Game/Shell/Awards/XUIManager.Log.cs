/*
 * Splits a reward string at its bars and passes the gains of the listed types to the SDK. Diamonds
 * go out as a float through their own call, while pieces and the other listed currencies share
 * LogArticle, which takes whole numbers. A type without a case is dropped silently, so a new one
 * needs a case here to be reported.
 */
using System.Globalization;

namespace Convoy.Game;

// Tells the analytics what the player gains and spends.
public static partial class XUIManager
{
    const string k_reason_patrol = "挂机收益";

    /// <param name="rews">A reward string.</param>
    /// <param name="logtype">The reason.</param>
    public static void AwardLog(string rews, string logtype)
    {
        foreach (string entry in rews.Split('|'))
        {
            // Takes just four fields: type, id, level, count. An empty entry, as after a closing
            // bar, is skipped.
            if (entry.Split(',') is not [var type, var id, _, var count]) continue;
            switch (type)
            {
                case XStaticTypeS.k_t_diamond:
                    if (float.TryParse(count, NumberStyles.Float, CultureInfo.InvariantCulture, out float diamonds))
                        XSdkHelper.Log_Diamond_change("", diamonds, logtype, Now);
                    break;
                case XStaticTypeS.k_t_arms_piece or XStaticTypeS.k_t_zaiju_suipian:
                    LogArticle(id, count, logtype);
                    break;
                case XStaticTypeS.k_t_weaponpiece:
                    // Patrol income is reported under the type, whatever the id of the piece.
                    LogArticle(logtype == k_reason_patrol ? type : id, count, logtype);
                    break;
                case XStaticTypeS.k_t_money or XStaticTypeS.k_t_qiyou
                    or XStaticTypeS.k_t_talent or XStaticTypeS.k_t_talent2 or XStaticTypeS.k_t_talent3
                    or XStaticTypeS.k_t_box_key or XStaticTypeS.k_t_box_key2 or XStaticTypeS.k_t_box_key3 or XStaticTypeS.k_t_box_key4:
                    LogArticle(type, count, logtype);
                    break;
            }
        }
    }

    /// <summary>Of all that is spent, only diamonds are told.</summary>
    /// <param name="num">Negative.</param>
    public static void DepleteLog(string awardtype, float num, string logtype)
    {
        if (awardtype == XStaticTypeS.k_t_diamond) XSdkHelper.Log_Diamond_change("", num, logtype, Now);
    }

    /// <summary>
    /// Invariant, so that the device's region does not change the format.
    /// </summary>
    static string Now => XTime.DateTime.ToString(CultureInfo.InvariantCulture);

    static void LogArticle(string id, string count, string logtype)
    {
        // A count such as "1.5" does not parse, and nothing is sent.
        if (long.TryParse(count, NumberStyles.Integer, CultureInfo.InvariantCulture, out long change))
            XSdkHelper.Log_article_change(id, change, logtype, Now);
    }
}
