namespace Convoy.Game;

// TODO: placeholder.
/// <summary>Offers a free item in battle.</summary>
public sealed class XMainFightItemAwardUi : Component
{
    /// <summary>None while no battle offers one.</summary>
    public static XMainFightItemAwardUi? instance { get; private set; }

    /// <summary>Begins to offer anew.</summary>
    public void ResetAward() { }
}
