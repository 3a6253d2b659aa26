namespace Convoy.Game;

/// <summary>The close button of the fixed chapter map.</summary>
public sealed class ChapterMapUi : Component
{
    public Button backBtn;
}
