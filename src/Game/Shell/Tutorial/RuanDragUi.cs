namespace Convoy.Game;

/// <summary>Widgets of the hand that suggests a drag.</summary>
public sealed class RuanDragUi : Component
{
    public Node drag_trans;
    public Animator anim;
}
