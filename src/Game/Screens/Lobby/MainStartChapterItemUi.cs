namespace Convoy.Game;

/// <summary>Widgets of one reward of the chapter.</summary>
public sealed class MainStartChapterItemUi : Component
{
    public Image icon;
}
