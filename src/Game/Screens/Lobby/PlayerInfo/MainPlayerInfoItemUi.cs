namespace Convoy.Game;

/// <summary>Widgets of one reward of the next level.</summary>
public sealed class MainPlayerInfoItemUi : Component
{
    public Image icon;
    public Text num_text;

    // The bubble with the reward's name.
    public Node desc_go;
    public Text desc_text;

    /// <summary>The touch area.</summary>
    public Image xIPoint;
}
