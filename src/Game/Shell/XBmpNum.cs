namespace Convoy.Game;

/// <summary>A number drawn with pictures of its characters.</summary>
public sealed class XBmpNum : Component
{
    public string text = "";
}
