namespace Convoy.Game;

public sealed class BaseLvUpUi : BaseLevelUi
{
    public Button lvup_btn;

    /// <summary>The price while there is a next level, and the note at the top level.</summary>
    public Node lvup, max;
}
