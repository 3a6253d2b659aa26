namespace Convoy.Game;

/// <summary>Widgets of one building of the barracks.</summary>
public sealed class JunYingItemUi : Component
{
    /// <summary>The name as a picture, and an invisible copy that gives the name plate its width.</summary>
    public Image nameIcon, nameIconAir;

    public Node lockPlate;
    public Text unlockText;
    public Image icon;
    public Button btn;
}
