using System.Numerics;

namespace Convoy.Engine;

/// <summary>Puts the active children side by side. Their vertical positions are not changed.</summary>
public sealed class HorizontalLayout : LayoutGroup
{
    float spacing;
    Vector4 padding;
    LayoutAlign align;

    public float Spacing { get => spacing; set { spacing = value; ContentChanged(); } }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get => padding; set { padding = value; ContentChanged(); } }

    public LayoutAlign Align { get => align; set { align = value; ContentChanged(); } }

    internal override Vector2 Needed => Line.Needed(this, 0, spacing, padding);
    internal override void Arrange() => Line.Arrange(this, 0, spacing, padding, align);
}
