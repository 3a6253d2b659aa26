using System.Numerics;

namespace Convoy.Game;

/// <summary>Icons burst out of one point and fly in curves to another, such as coins into the bar. Runs at any game speed.</summary>
public sealed class XFlyeffUi : Component
{
    /// <summary>Kinds of icons.</summary>
    public const string fly_money = "money", fly_diamond = "zuanshi";

    /// <summary>By how much a burst may miss its circle, up and down, and a curve its straight line.</summary>
    const int k_miss = 90;
    const float k_least_bend = 20, k_most_bend = 80;

    /// <summary>Part of the way at which the curve bends.</summary>
    const float k_bend_at = .2f;

    FlyeffUi ui;
    string type = "";
    Node starttrans, endtrans;
    int objnum;
    float exclosetime, spread, interval, spreadTIme, flyTime, flyInterval;
    Action? cbOne, cbOver;
    bool canthrough;

    /// <summary>Read once: a screen may close while icons are still to come.</summary>
    Vector2 startpos, endpos;

    /// <param name="exclosetime">Seconds from the last arrival to the end.</param>
    /// <param name="cbOne">Runs for each icon that arrives but the last.</param>
    /// <param name="cbOver">Runs at the end.</param>
    /// <param name="spread">Radius of the burst.</param>
    /// <param name="interval">Seconds from one icon's burst to the next.</param>
    /// <param name="flyInterval">What each icon waits longer than the one before it.</param>
    /// <param name="canthrough">Touches pass through.</param>
    public static Node Open(string type, Node starttrans, Node endtrans, int objnum, float exclosetime, Action? cbOne, Action? cbOver,
        float spread, float interval, float spreadTIme, float flyTime, float flyInterval, bool canthrough)
    {
        var flight = XTools.Clone(XGameConsts.k_flyeff_ui)!.Add<XFlyeffUi>();
        (flight.type, flight.starttrans, flight.endtrans, flight.objnum) = (type, starttrans, endtrans, objnum);
        (flight.exclosetime, flight.cbOne, flight.cbOver, flight.spread) = (exclosetime, cbOne, cbOver, spread);
        (flight.interval, flight.spreadTIme, flight.flyTime, flight.flyInterval) = (interval, spreadTIme, flyTime, flyInterval);
        flight.canthrough = canthrough;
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
        (startpos, endpos) = (Flat(starttrans.Position), Flat(endtrans.Position));
        for (int i = 0; i < objnum; i++) StartRoutine(Fly(i));
    }

    IEnumerator<Wait> Fly(int i)
    {
        yield return Wait.RealSeconds(i * interval);
        var icon = XTools.Clone(type == fly_diamond ? ui.zuanshi : ui.money);
        icon.LocalPosition = ui.start_go.LocalPosition;
        float angle = (i + 1) * (360 / objnum) * MathF.PI / 180;
        var burst = startpos + new Vector2(spread * MathF.Sin(angle), MathF.Cos(angle) + Device.Random.Next(-k_miss, k_miss));
        Tween.Move(icon, new Vector3(burst, 0), spreadTIme).With(Ease.OutQuart).OnRealTime();

        yield return Wait.RealSeconds(spreadTIme + i * flyInterval);
        Tween.Path(icon, [new Vector3(burst, 0), new Vector3(Bend(burst), 0), new Vector3(endpos, 0)], flyTime)
            .With(Ease.InQuart).OnRealTime().OnDone(() => Arrive(icon, isLast: i == objnum - 1));
    }

    /// <summary>Icons that left the straight line on one side turn back over the other.</summary>
    Vector2 Bend(Vector2 from)
    {
        Vector2 u = Direction(endpos - startpos), v = Direction(from - startpos);
        float bend = k_least_bend + (k_most_bend - k_least_bend) * Device.Random.NextSingle();
        return Vector2.Lerp(from, endpos, k_bend_at) + new Vector2(u.Y * v.X - u.X * v.Y >= 0 ? -bend : bend, 0);
    }

    void Arrive(Node icon, bool isLast)
    {
        icon.Destroy();
        if (isLast) this.Later(Close, exclosetime, true);
        else cbOne?.Invoke();
    }

    static Vector2 Direction(Vector2 way) => way.Length() < 1e-5f ? Vector2.Zero : Vector2.Normalize(way);

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);
}
