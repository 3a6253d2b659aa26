namespace Convoy.Game;

/// <summary>Widgets of the hand that suggests a tap.</summary>
public sealed class RuanClickUi : Component
{
    public Node click_trans;
}
