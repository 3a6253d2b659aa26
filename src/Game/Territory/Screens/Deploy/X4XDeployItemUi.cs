/*
 * Holds the widgets of one troop row, wired by XX4XDeployItemUi.Init.
 */
namespace Convoy.Game;

public sealed class X4XDeployItemUi : Component
{
    public Image icon;
    public Text nameText, numText;
    public Slider slider;
    public Button addBtn, decBtn;
}
