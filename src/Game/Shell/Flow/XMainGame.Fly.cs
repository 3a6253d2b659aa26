namespace Convoy.Game;

// Currencies on their way into the bar at the top of the lobby.
public sealed partial class XMainGame
{
    const int k_icons = 8;

    /// <summary>Radius of the burst, then seconds: between two icons, of the burst, of the flight.</summary>
    const float k_spread = 50, k_interval = .025f, k_spread_time = .1f, k_fly_time = .8f;

    /// <summary>Gained, but not yet flown in.</summary>
    public long fly_money, fly_diamond;

    /// <summary>A currency is in flight: the lobby holds its pop-ups and its counters back.</summary>
    public bool fly_award;

    /// <summary>Currency words in flight. The bar keeps the old number of each until it arrives.</summary>
    public readonly List<string> flyawardTypeS = [];

    readonly List<Node> flyawardS = [];

    /// <summary>Lets the gained money fly in.</summary>
    public void FlyZiChan()
    {
        if (fly_money <= 0) return;
        fly_award = FlyZiChan(XFlyeffUi.fly_money, () => fly_award = false);
        fly_money = 0;
    }

    /// <param name="award_type">Kind of icon, or currency word.</param>
    /// <returns>False when the lobby is not there to fly in; then the callback never runs.</returns>
    public bool FlyZiChan(string award_type, Action? cbOver)
    {
        if (XMainStartUi.GetMoneyStarUITrans() is not { } from || XMainStartUi.instance!.xpropertyUi.GetAirUIObj(award_type) is not { } to) return false;
        flyawardS.Add(XFlyeffUi.Open(award_type, from, to, k_icons, 0, null, () =>
        {
            cbOver?.Invoke();
            XSound.Play(XGameConsts.k_fly_money);
        }, k_spread, k_interval, k_spread_time, k_fly_time, k_interval, canthrough: true));
        return true;
    }

    /// <summary>Ends every flight that began here.</summary>
    public void CloseFlyAward()
    {
        fly_award = false;
        foreach (var flight in flyawardS) flight.Destroy();
        flyawardS.Clear();
    }
}
