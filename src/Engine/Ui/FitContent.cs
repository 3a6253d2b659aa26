using System.Numerics;

namespace Convoy.Engine;

/// <summary>Gives the rectangle the size that its layout, its text or its sprite needs.</summary>
public sealed class FitContent : UiPart
{
    bool width, height = true;

    public bool Width { get => width; set { width = value; ContentChanged(); } }
    public bool Height { get => height; set { height = value; ContentChanged(); } }

    internal override void Joining()
    {
        base.Joining();
        Rect.Fit = this;
        ContentChanged();
    }

    protected internal override void OnEnable() => ContentChanged();

    /// <summary>The width first: the height of a text follows from it.</summary>
    internal void Apply(LayoutGroup? layout)
    {
        if (width && Needed(layout) is { } wide) Rect.SetLength(0, wide.X);
        if (height && Needed(layout) is { } high) Rect.SetLength(1, high.Y);
    }

    Vector2? Needed(LayoutGroup? layout) =>
        layout is not null ? layout.Needed
        : Node.Get<Text>() is { } text ? text.PreferredSize
        : Node.Get<Image>() is { Sprite: { } sprite } ? new Vector2(sprite.Width, sprite.Height)
        : null;
}
