namespace Convoy.Game;

/// <summary>The ways to open the store's confirm dialog. <see cref="XStoreAwardUi.Open"/> explains the arguments.</summary>
public static class XStoreAward
{
    /// <summary>For goods that cost a currency, a key or an advert, or are free.</summary>
    public static void Open(string award_type, string consume_type, long consume_num, string rews, Func<bool>? okCb,
        string ad_pos, string ad_type, string ui_type, Action? cb) =>
        XStoreAwardUi.Open(award_type, consume_type, consume_num, rews, "", okCb, ad_pos, ad_type, ui_type, cb, 1, 0);

    /// <summary>The same with no rewards to show.</summary>
    public static void Open(string award_type, string consume_type, long consume_num, Func<bool>? okCb,
        string ad_pos, string ad_type, string ui_type, Action? cb) =>
        Open(award_type, consume_type, consume_num, "", okCb, ad_pos, ad_type, ui_type, cb);

    /// <summary>For a product, which the player simply takes.</summary>
    public static void Open(string award_type, string rews, string purchases_id, Func<bool>? okCb, Action? cb,
        int reward_multiplier = 1, int time_end = 0) =>
        XStoreAwardUi.Open(award_type, "", 0, rews, purchases_id, okCb, "", "", "", cb, reward_multiplier, time_end);
}
