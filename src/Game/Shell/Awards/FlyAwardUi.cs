namespace Convoy.Game;

/// <summary>Widgets of the fly-in: a hidden picture for each currency.</summary>
public sealed class FlyAwardUi : Component
{
    public Canvas canvas;
    public Node money, diamond, exp, danyao, qiyou, point;

    /// <summary>What a picture draws behind itself.</summary>
    public Node trail;
}
