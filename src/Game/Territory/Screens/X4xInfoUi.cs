/*
 * Holds the info screen's only control, which XX4xInfoUi binds to closing.
 */
namespace Convoy.Game;

public sealed class X4xInfoUi : Component
{
    public Button ok_btn;
}
