namespace Convoy.Game;

/// <summary>One attribute of a base building's level.</summary>
public sealed class BaseLvUpItemUi : Component
{
    public Text curText, addText, titleText;

    /// <summary>The icons for troops and for speed.</summary>
    public Node bing, time;
}
