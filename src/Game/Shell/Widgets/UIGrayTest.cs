namespace Convoy.Game;

/// <summary>Greys out its own image.</summary>
public sealed class UIGrayTest : Component
{
    protected override void Start()
    {
        var image = Node.Get<Image>();
        if (image != null) UIGray.SetUIGray(image);
    }
}
