namespace Convoy.Game;

/// <summary>Widgets of a diamond product.</summary>
public sealed class StoreDiamondItemUi : Component
{
    /// <summary>Marks a first purchase, which is doubled.</summary>
    public Node doubleGo;
    public Text numText;

    /// <summary>A picture for each position on the shelf.</summary>
    public Node[] icons = [];
    public Button btn;
}
