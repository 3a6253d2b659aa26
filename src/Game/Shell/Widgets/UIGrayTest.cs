namespace Convoy.Game;

/// <summary>Greys its own picture out.</summary>
public sealed class UIGrayTest : Component
{
    protected override void Start()
    {
        var image = Node.Get<Image>();
        if (image != null) UIGray.SetUIGray(image);
    }
}
