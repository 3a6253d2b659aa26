using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Places the active children of its object. When disabled, it leaves them where they are. Each layout declares its settings itself: a
/// clone does not copy inherited settings.
/// </summary>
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

    /// <summary>The child at the index if it takes part, or null.</summary>
    internal UiRect? Taken(int index) => Node.Child(index) is { Active: true, Rect: { } rect } ? rect : null;
}
