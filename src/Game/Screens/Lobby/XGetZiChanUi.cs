namespace Convoy.Game;

/// <summary>Offers what the player is short of, for an advert.</summary>
public sealed partial class XGetZiChanUi : Component
{
    /// <summary>The player asks for it himself.</summary>
    public const string k_active = "主动";

    /// <param name="type">Currency word.</param>
    /// <param name="need">How much he is offered, or needs.</param>
    /// <param name="total">How much he has.</param>
    public static void Open(string mode, string position, string type, long need, long total, long need2, long total2, Action? get_cb, Action? back_cb) =>
        XUIManager.Open<XGetZiChanUi>(XGameConsts.k_getzichan_ui);
}
