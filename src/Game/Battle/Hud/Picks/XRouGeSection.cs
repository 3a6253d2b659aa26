namespace Convoy.Game;

/// <summary>The perk picks before a section: up to two screens, one after the other.</summary>
public static class XRouGeSection
{
    /// <param name="back_cb">Runs exactly once, after the last screen.</param>
    public static void Open(Action? back_cb)
    {
        var (first, second, _) = PerkOffer.OfCurrentSection();
        first.Open(step: 0, () => second.Open(step: 1, back_cb));
    }
}
