namespace Convoy.Engine;

/// <summary>All visible graphics in drawing order. The list is made anew only when something has changed.</summary>
public static class UiOrder
{
    /// <summary>
    /// The first is drawn first. Valid until the next change of the interface; reading it allocates nothing. Colours,
    /// sprites, fills and <see cref="Text.Glyphs"/> are read from the graphics themselves.
    /// </summary>
    public static ReadOnlySpan<UiItem> Items => default;

    internal static void Changed() { }
}
