using System.Numerics;

namespace Convoy.Engine;

/// <summary>Places the active children of its object. Switched off, it leaves them where they are.</summary>
public abstract class LayoutGroup : UiPart
{
    /// <summary>Size that the children ask for, padding included.</summary>
    internal abstract Vector2 Needed { get; }

    internal abstract void Arrange();

    internal override void Joining()
    {
        base.Joining();
        Rect.Layout = this;
        ContentChanged();
    }

    protected internal override void OnEnable() => ContentChanged();

    /// <summary>The child at the index if it takes part, or none.</summary>
    internal UiRect? Taken(int index) => Node.Child(index) is { Active: true, Rect: { } rect } ? rect : null;
}

/// <summary>Where a row of children stands in a longer rectangle.</summary>
public enum LayoutAlign { Start, Middle, End }

/// <summary>Puts the active children below one another. Sideways each keeps its own place.</summary>
public sealed class VerticalLayout : LayoutGroup
{
    float spacing;
    Vector4 padding;
    LayoutAlign align;

    public float Spacing { get => spacing; set { spacing = value; ContentChanged(); } }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get => padding; set { padding = value; ContentChanged(); } }

    public LayoutAlign Align { get => align; set { align = value; ContentChanged(); } }

    internal override Vector2 Needed => Line.Needed(this, 1, spacing, padding);
    internal override void Arrange() => Line.Arrange(this, 1, spacing, padding, align);
}

/// <summary>Puts the active children side by side. Up and down each keeps its own place.</summary>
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

/// <summary>Puts the active children into cells of one size, row by row from the top left.</summary>
public sealed class GridLayout : LayoutGroup
{
    int columns = 2;
    Vector2 cell = new(100, 100), spacing;
    Vector4 padding;

    public int Columns { get => columns; set { columns = Math.Max(1, value); ContentChanged(); } }
    public Vector2 Cell { get => cell; set { cell = value; ContentChanged(); } }
    public Vector2 Spacing { get => spacing; set { spacing = value; ContentChanged(); } }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get => padding; set { padding = value; ContentChanged(); } }

    internal override Vector2 Needed
    {
        get
        {
            int count = 0;
            for (int i = 0; i < Node.ChildCount; i++)
                if (Taken(i) is not null) count++;
            var cells = new Vector2(Math.Min(count, columns), (count + columns - 1) / columns);
            var gaps = Vector2.Max(cells - Vector2.One, Vector2.Zero);
            return cells * cell + gaps * spacing + new Vector2(padding.X + padding.Z, padding.Y + padding.W);
        }
    }

    internal override void Arrange()
    {
        int at = 0;
        for (int i = 0; i < Node.ChildCount; i++)
        {
            if (Taken(i) is not { } child) continue;
            child.PlaceFromEdge(0, padding.X + at % columns * (cell.X + spacing.X), cell.X);
            child.PlaceFromEdge(1, padding.Y + at / columns * (cell.Y + spacing.Y), cell.Y);
            at++;
        }
    }
}

/// <summary>Gives the rectangle the size that its layout, its text or its picture needs.</summary>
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
        : null;}

/// <summary>A row of children along one axis: 0 to the right, 1 downwards.</summary>
static class Line
{
    public static Vector2 Needed(LayoutGroup group, int axis, float spacing, Vector4 padding)
    {
        int count = 0;
        float along = 0, across = 0;
        for (int i = 0; i < group.Node.ChildCount; i++)
        {
            if (group.Taken(i) is not { } child) continue;
            count++;
            along += child.SizeNow[axis];
            if (!child.StretchedAlong(1 - axis)) across = MathF.Max(across, child.SizeNow[1 - axis]);
        }
        along += MathF.Max(0, count - 1) * spacing;
        return (axis == 0 ? new Vector2(along, across) : new Vector2(across, along))
            + new Vector2(padding.X + padding.Z, padding.Y + padding.W);
    }

    public static void Arrange(LayoutGroup group, int axis, float spacing, Vector4 padding, LayoutAlign align)
    {
        float at = axis == 0 ? padding.X : padding.Y;
        if (align != LayoutAlign.Start)
        {
            float free = group.Rect.SizeNow[axis] - Needed(group, axis, spacing, padding)[axis];
            at += align == LayoutAlign.Middle ? free / 2 : free;
        }
        for (int i = 0; i < group.Node.ChildCount; i++)
        {
            if (group.Taken(i) is not { } child) continue;
            float length = child.SizeNow[axis];
            child.PlaceFromEdge(axis, at, length);
            at += length + spacing;
        }
    }
}
