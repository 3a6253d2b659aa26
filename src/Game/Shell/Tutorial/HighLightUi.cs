namespace Convoy.Game;

/// <summary>A dark screen with a hole.</summary>
public sealed class HighLightUi : Component
{
    public UiRect rect_high_light;
}
