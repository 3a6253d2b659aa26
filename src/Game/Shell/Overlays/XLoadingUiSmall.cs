namespace Convoy.Game;

/// <summary>An overlay that only shows a spinner, for waits of a few seconds.</summary>
public static class XLoadingUiSmall
{
    public static XLoadingUiBase Open() => XLoadingUiAlpha.Open(0, true);
}
