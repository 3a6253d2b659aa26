namespace Convoy.Game;

/// <summary>The way out of the fixed chapter map.</summary>
public sealed class ChapterMapUi : Component
{
    public Button backBtn;
}
