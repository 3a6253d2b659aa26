namespace Convoy.Game;

// TODO: placeholder.
/// <summary>Offers what the player is short of, for an advert.</summary>
public sealed class XGetZiChanUi : Component
{
    /// <summary>The player asks for it himself.</summary>
    public const string k_active = "主动";

    /// <param name="type">Currency word.</param>
    /// <param name="need">How much he is offered, or needs.</param>
    /// <param name="total">How much he has.</param>
    public static void Open(string mode, string position, string type, long need, long total, long need2, long total2, Action? get_cb, Action? back_cb) =>
        XUIManager.Open<XGetZiChanUi>(XGameConsts.k_getzichan_ui);

    /// <summary>Lets a button offer one of the day's free top-ups, as long as there are any.</summary>
    /// <param name="left">How many the player can still have.</param>
    public static void OpenOnClick(Button button, Func<XPlayer, int> left, string position, string type, long need, bool isSilent = false) =>
        XTouch.OnClick(button, () =>
        {
            bool isLeft = XDataMgr.instance.player is { } player && left(player) > 0;
            if (!isSilent) XUIManager.PlaySound(isLeft ? XGameConsts.k_page : XGameConsts.k_small_clcik);
            if (isLeft) Open(k_active, position, type, need, 0, 0, 0, null, null);
            else XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_zichan_today_free_num));
        });
}
