namespace Convoy.Game;

/// <summary>Widgets of the fly-in: a hidden icon for each currency.</summary>
public sealed class FlyAwardUi : Component
{
    public Canvas canvas;
    public Node money, diamond, exp, danyao, qiyou, point;

    /// <summary>The trail behind an icon.</summary>
    public Node trail;
}
