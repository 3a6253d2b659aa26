namespace Convoy.Game;

/// <summary>
/// The one way in which the game hears the pointer. Everything that is bound or asked here honours two rules: the global
/// ban, which the blocking overlays raise, and the tutorial's filter, which lets only one widget answer.
/// </summary>
public static partial class XTouch
{
    static bool isBan;
    static UiDispatcher? banEventSystem;

    /// <summary>Raising the ban twice needs one lift.</summary>
    public static void BanTouch(bool ban)
    {
        if (isBan == ban) return;
        isBan = ban;
        if (ban)
        {
            banEventSystem = UiDispatcher.Current;
            if (banEventSystem != null) banEventSystem.Enabled = false;
        }
        else
        {
            if (banEventSystem != null) banEventSystem.Enabled = true;
            banEventSystem = null;
        }
    }
}
