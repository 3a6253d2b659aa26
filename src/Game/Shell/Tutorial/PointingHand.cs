using System.Numerics;

namespace Convoy.Game;

/// <summary>Mirrors the hand, whose arm extends down and to the right, when the edge of the screen would cut it off.</summary>
public sealed class PointingHand : Component
{
    /// <summary>Screen units from the fingertip to the end of the sleeve.</summary>
    const float k_reach = 230;

    protected override void LateUpdate()
    {
        var tip = Node.Position;
        Node.LocalScale = new Vector3(tip.X > Screen.Width - k_reach ? -1 : 1, tip.Y < k_reach ? -1 : 1, 1);
    }
}
