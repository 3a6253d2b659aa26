namespace Convoy.Game;

/// <summary>Widgets of one reward on the card of a rank.</summary>
public sealed class PvpAwardChildItemUi : Component
{
    /// <summary>The touch area, which is also the coloured frame.</summary>
    public Image btn;

    public Image icon;
    public Text numText;

    /// <summary>The description bubble and its two texts.</summary>
    public Node descGo;
    public Text nametext, desctext;
}
