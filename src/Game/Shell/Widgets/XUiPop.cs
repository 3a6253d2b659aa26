using System.Numerics;

namespace Convoy.Game;

/// <summary>Lets its object pop up when it is made.</summary>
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
