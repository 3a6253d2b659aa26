namespace Convoy.Game;

/// <summary>An overlay that hides everything.</summary>
public static class XLoadingBlack
{
    public static XLoadingUiBase Open() => XLoadingUiAlpha.Open(1, false);
}
