namespace Convoy.Game;

// TODO: placeholder.
/// <summary>Shows what the player has been given. While it is open, the resource bars keep their numbers.</summary>
public sealed class XGetAwardUi : Component
{
    /// <summary>None while the pop-up is closed.</summary>
    public static XGetAwardUi? self { get; private set; }

    public GetAwardUi? UI { get; private set; }

    /// <param name="rews">A reward string that was granted already.</param>
    /// <param name="back_cb">Runs when the player closes the pop-up.</param>
    public static void Open(string rews, Action? back_cb)
    {
        XNewTipsUi.Tip(string.Join('\n', XUIManager.ShowAwards(rews).Select(award => $"{award.reward_name} x{award.reward_num}")));
        back_cb?.Invoke();
    }
}
