/*
 * Opens the sign-in screen and tells XPlayerController of it only if XUIManager returned a screen.
 */
namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The daily sign-in.</summary>
public sealed class XQianDaoUi : Component
{
    public static Node? Open(Action? back_cb)
    {
        var screen = XUIManager.Open<XQianDaoUi>(XGameConsts.k_qiandao_ui);
        if (screen != null) XPlayerController.actionOnSinginOpened();
        return screen;
    }
}
