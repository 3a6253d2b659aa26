namespace Convoy.Game;

/// <summary>The names on rankings and opponent cards.</summary>
public static class OpponentName
{
    public static string Player => XLanguage.GetText(XGameTexts.k_player_name);

    /// <summary>The tables hold Chinese names such as "指挥官12号". This translates the title and keeps the number.</summary>
    public static string Of(string tableName) =>
        XLanguage.GetText(XGameTexts.k_zhihuiguan) + tableName.Replace(XGameTexts.k_zhihuiguan, "").Replace(XGameTexts.k_zhihuiguan_hap, "");
}
