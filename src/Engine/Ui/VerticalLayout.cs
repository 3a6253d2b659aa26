using System.Numerics;

namespace Convoy.Engine;

/// <summary>Puts the active children below one another. Their horizontal positions are not changed.</summary>
public sealed class VerticalLayout : LayoutGroup
{
    float spacing;
    Vector4 padding;
    LayoutAlign align;
    bool upwards;

    public float Spacing { get => spacing; set { spacing = value; ContentChanged(); } }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get => padding; set { padding = value; ContentChanged(); } }

    public LayoutAlign Align { get => align; set { align = value; ContentChanged(); } }

    /// <summary>Stacks the children from the lower edge up, so that a new one leaves the others in place.</summary>
    public bool Upwards { get => upwards; set { upwards = value; ContentChanged(); } }

    internal override Vector2 Needed => Line.Needed(this, 1, spacing, padding);
    internal override void Arrange() => Line.Arrange(this, 1, spacing, padding, align, upwards);
}
