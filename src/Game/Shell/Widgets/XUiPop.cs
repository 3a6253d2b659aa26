using System.Numerics;

namespace Convoy.Game;

/// <summary>Plays a pop-in animation when its object is created.</summary>
public sealed class XUiPop : Component
{
    const float k_small = .2f, k_seconds = .17f;

    protected override void Start()
    {
        var full = Node.LocalScale;
        Node.LocalScale = new Vector3(k_small, k_small, 1);
        Tween.Scale(Node, full, k_seconds).With(Ease.OutBack);
    }
}
