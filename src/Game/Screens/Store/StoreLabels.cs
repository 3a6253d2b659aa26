namespace Convoy.Game;

/// <summary>Texts that several parts of the store write in the same way.</summary>
public static class StoreLabels
{
    /// <summary>"100+100", the bonus in yellow.</summary>
    public static string Doubled(string amount) => $"{amount}{XGameColors.k_zichan_yellow}+{amount}{XGameColors.k_mColorBackText}";

    /// <summary>The count of a reward entry, with the bonus of a first purchase.</summary>
    public static string Amount(string entry, bool isDoubled)
    {
        string amount = XLanguage.LongToUnit(Reward.Parse(entry)?.Count ?? 0, 2);
        return isDoubled ? Doubled(amount) : amount;
    }

    /// <summary>The wait until something can be had for an advert again.</summary>
    public static string OpensIn(int seconds, char separator = ' ') =>
        XTime.SecFormat(Math.Max(0, seconds), false) + separator + XLanguage.GetText(XGameTexts.k_store_timer);

    /// <summary>The time that an offer has left.</summary>
    public static string EndsIn(int seconds) =>
        XLanguage.Fill(XGameTexts.k_shop_gift_time, XTime.SecFormatBig(Math.Max(0, seconds), "h", "m", "s", true));
}
