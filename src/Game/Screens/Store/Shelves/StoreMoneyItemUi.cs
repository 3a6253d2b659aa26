namespace Convoy.Game;

/// <summary>Widgets of a money exchange.</summary>
public sealed class StoreMoneyItemUi : Component
{
    /// <summary>Marks a first purchase, which is doubled.</summary>
    public Node doubleGo;
    public Text costText, numText, adTimeText;

    /// <summary>A picture for each position on the shelf.</summary>
    public Node[] icons = [];

    /// <summary>How it is paid.</summary>
    public Node adGo, diamondGo;
    public Button btn;
    public Node rp;
}
