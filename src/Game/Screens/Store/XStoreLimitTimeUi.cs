namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A gift of the store that is there for a time.</summary>
public sealed class XStoreLimitTimeUi : Component
{
    /// <param name="uid">Of the gift in the store record.</param>
    public static Node? Open(string uid, Action? back_cb) => XUIManager.Open<XStoreLimitTimeUi>(XGameConsts.k_store_limit_time_ui);
}
