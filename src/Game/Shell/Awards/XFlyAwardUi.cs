using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// A handful of pictures that burst out of a point and fly along bent ways to another, also in a pause. Whatever ends it
/// early, its end callback runs: others wait for it.
/// </summary>
public sealed class XFlyAwardUi : Component
{
    const string k_template = "XUIs/fly_award_ui";

    /// <summary>Reach of the burst, and seconds between two pictures, of the burst and of the flight.</summary>
    const float spread = 50, interval = .025f, spreadTIme = .3f, flyTime = .5f;

    const float k_rise = 80, k_rise_seconds = .5f;

    FlyAwardUi ui;
    string type = "";
    Vector3 startpos, endpos;
    int objnum, uiOrder;
    bool isup;
    Action? cbOne, cbOver;

    /// <param name="start">On the plane of the interface, like the end.</param>
    public static void Open(string type, bool isup, int objnum, Action? cbOne, Action? cbOver, int uiOrder, Vector3 start, Vector3 end)
    {
        var screen = XTools.Clone(k_template);
        if (screen == null || objnum < 1)
        {
            if (screen != null) screen.Destroy();
            cbOver?.Invoke();
            return;
        }
        var flight = screen.Add<XFlyAwardUi>();
        (flight.type, flight.isup, flight.objnum, flight.uiOrder) = (type, isup, objnum, uiOrder);
        (flight.cbOne, flight.cbOver, flight.startpos, flight.endpos) = (cbOne, cbOver, start, end with { Z = 0 });
    }

    public void Close() => Node.Destroy();

    protected override void Start()
    {
        ui = Node.Need<FlyAwardUi>();
        ui.canvas.Order = uiOrder;
        for (int i = 0; i < objnum; i++) StartRoutine(Fly(i));
    }

    protected override void OnDestroy()
    {
        var told = cbOver;
        cbOver = null;
        told?.Invoke();
    }

    IEnumerator<Wait> Fly(int number)
    {
        yield return Wait.RealSeconds(number * interval);
        var trail = XTools.Clone(ui.trail).Need<XLineRenderer>();
        var icon = XTools.Clone(Template());
        icon.Position = startpos;
        trail.obj = icon;
        var burst = FlightWay.Burst(startpos, spread, number, objnum);
        Tween.Move(icon, burst, spreadTIme).With(Ease.OutQuart).OnRealTime();
        yield return Wait.RealSeconds(spreadTIme);
        if (isup) Tween.Alpha(icon.GetOrAdd<UiGroup>(), 0, k_rise_seconds).OnRealTime();
        var flight = isup ? Tween.Move(icon, icon.Position + new Vector3(0, k_rise, 0), k_rise_seconds)
            : Tween.Path(icon, [FlightWay.Bend(startpos, burst, endpos), endpos], flyTime).With(Ease.InQuart);
        flight.OnRealTime().OnDone(() =>
        {
            icon.Destroy();
            if (number == objnum - 1) Close();
            else cbOne?.Invoke();
        });
    }

    Node Template() => type switch
    {
        FlyAward.fly_exp => ui.exp,
        FlyAward.fly_danyao => ui.danyao,
        FlyAward.fly_qiyou => ui.qiyou,
        FlyAward.fly_point => ui.point,
        FlyAward.fly_diamond => ui.diamond,
        _ => ui.money,
    };
}
