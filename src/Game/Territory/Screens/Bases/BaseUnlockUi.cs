/*
 * Adds the build button to the widgets that BaseLevelUi fills.
 */
namespace Convoy.Game;

public sealed class BaseUnlockUi : BaseLevelUi
{
    public Button unlock_btn;
}
