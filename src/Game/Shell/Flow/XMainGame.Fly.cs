namespace Convoy.Game;

// Currencies on their way into the bar at the top of the lobby.
public sealed partial class XMainGame
{
    /// <summary>Gained, but not yet flown in.</summary>
    public long fly_money, fly_diamond;

    /// <summary>A currency is in flight: the lobby holds its pop-ups and its counters back.</summary>
    public bool fly_award;

    /// <summary>Currency words in flight. The bar keeps the old number of each until it arrives.</summary>
    public readonly List<string> flyawardTypeS = [];

    readonly List<Node> flyawardS = [];

    /// <summary>Ends every flight that began here.</summary>
    public void CloseFlyAward()
    {
        fly_award = false;
        foreach (var flight in flyawardS) flight.Destroy();
        flyawardS.Clear();
    }
}
