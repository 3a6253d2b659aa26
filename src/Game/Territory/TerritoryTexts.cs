namespace Convoy.Game;

/// <summary>Formats that several territory screens share.</summary>
static class TerritoryTexts
{
    /// <summary>"00:02:50", in whole seconds.</summary>
    public static string MarchTime(long ms) => XTime.SecFormat((int)(ms / 1000), true);
}
