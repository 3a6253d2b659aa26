namespace Convoy.Game;

public sealed class X4XJieSuanTipUi : Component
{
    public Node lose, win;

    /// <summary>The points gained, and where their icon flies from.</summary>
    public Text text;
    public Node pointgo;
}
