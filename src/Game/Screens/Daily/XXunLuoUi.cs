namespace Convoy.Game;

// TODO: placeholder.
/// <summary>What the patrol has brought.</summary>
public sealed class XXunLuoUi : Component
{
    public static Node? Open(Action? back_cb) => XUIManager.Open<XXunLuoUi>(XGameConsts.k_xunluo_ui);
}
