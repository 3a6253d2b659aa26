/*
 * Holds only the buttons of a dialog, without any logic.
 */
namespace Convoy.Game;

public sealed class X4XZhanLiTipUi : Component
{
    public Button backBtn, okBtn, trainBtn;
}
