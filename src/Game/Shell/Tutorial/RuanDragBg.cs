using System.Numerics;

namespace Convoy.Game;

/// <summary>Loops a template's hand: wait, move to the end point, start again.</summary>
public sealed class RuanDragBg : Component
{
    const float k_rest_seconds = 1, k_move_seconds = 1;

    public Node end_pos, hand;

    Vector3 hand_pos;

    protected override void Start()
    {
        hand_pos = hand.LocalPosition;
        Restart();
    }

    /// <summary>Runs from the tween's completion: a delayed call could come before its last step, which would undo the reset.</summary>
    void Restart()
    {
        hand.LocalPosition = hand_pos;
        this.Later(() => Tween.Move(hand, end_pos.Position, k_move_seconds).OnDone(Restart), k_rest_seconds);
    }
}
