using System.Numerics;

namespace Convoy.Game;

/// <summary>Icons burst out of one point and fly in curves to another, such as coins into the bar. Runs at any game speed.</summary>
public sealed class XFlyeffUi : Component
{
    /// <summary>Kinds of icons.</summary>
    public const string fly_money = "money", fly_diamond = "zuanshi";

    /// <summary>A name for the icon that the caller may give; the kind alone decides what flies.</summary>
    public string fish_icon = "";

    FlyeffUi ui;
    string type = "";
    Node starttrans, endtrans;
    int objnum;
    float exclosetime, spread, interval, spreadTIme, flyTime, flyInterval;
    Action? cbOne, cbOver;
    bool canthrough;

    /// <summary>Read once: a screen may close while icons are still to come.</summary>
    Vector3 startpos, endpos;

    /// <param name="exclosetime">Seconds from the last arrival to the end.</param>
    /// <param name="cbOne">Runs for each icon that arrives but the last.</param>
    /// <param name="cbOver">Runs at the end.</param>
    /// <param name="spread">Radius of the burst.</param>
    /// <param name="interval">Seconds from one icon's burst to the next.</param>
    /// <param name="flyInterval">What each icon waits longer than the one before it.</param>
    /// <param name="canthrough">Touches pass through.</param>
    public static Node Open(string type, Node starttrans, Node endtrans, string? fish_icon, int objnum, float exclosetime,
        Action? cbOne, Action? cbOver, float spread, float interval, float spreadTIme, float flyTime, float flyInterval, bool canthrough)
    {
        var flight = XTools.Clone(XGameConsts.k_flyeff_ui)!.Add<XFlyeffUi>();
        (flight.type, flight.starttrans, flight.endtrans, flight.objnum) = (type, starttrans, endtrans, objnum);
        (flight.exclosetime, flight.cbOne, flight.cbOver, flight.spread) = (exclosetime, cbOne, cbOver, spread);
        (flight.interval, flight.spreadTIme, flight.flyTime, flight.flyInterval) = (interval, spreadTIme, flyTime, flyInterval);
        (flight.canthrough, flight.fish_icon) = (canthrough, fish_icon ?? "");
        return flight.Node;
    }

    public void Close()
    {
        cbOver?.Invoke();
        Node.Destroy();
    }

    protected override void Start()
    {
        ui = Node.Need<FlyeffUi>();
        ui.gr.Enabled = !canthrough;
        ui.start_go.Position = starttrans.Position;
        ui.end_go.Position = endtrans.Position;
        (startpos, endpos) = (starttrans.Position, endtrans.Position with { Z = 0 });
        for (int i = 0; i < objnum; i++) StartRoutine(Fly(i));
    }

    IEnumerator<Wait> Fly(int i)
    {
        yield return Wait.RealSeconds(i * interval);
        var icon = XTools.Clone(type == fly_diamond ? ui.zuanshi : ui.money);
        icon.LocalPosition = ui.start_go.LocalPosition;
        var burst = FlightPath.Burst(startpos, spread, i, objnum);
        Tween.Move(icon, burst, spreadTIme).With(Ease.OutQuart).OnRealTime();

        yield return Wait.RealSeconds(spreadTIme + i * flyInterval);
        Tween.Path(icon, [FlightPath.Bend(startpos, burst, endpos), endpos], flyTime)
            .With(Ease.InQuart).OnRealTime().OnDone(() => Arrive(icon, isLast: i == objnum - 1));
    }

    void Arrive(Node icon, bool isLast)
    {
        icon.Destroy();
        if (isLast) this.Later(Close, exclosetime, true);
        else cbOne?.Invoke();
    }
}
