using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// A handful of icons that burst out of one point and curve towards another, also during a pause. The end callback runs even if it is
/// closed early, because callers wait for it.
/// </summary>
public sealed class XFlyAwardUi : Component
{
    const string k_template = "XUIs/fly_award_ui";

    const float k_rise = 80, k_rise_seconds = .5f;

    FlyAwardUi ui;
    string type = "";
    Vector3 startpos, endpos;
    int objnum, uiOrder;
    float exclosetime, spread, interval, spreadTIme, flyTime, flyInterval;
    bool isup;
    Action? cbOne, cbOver;

    /// <summary>Start and end are on the plane of the UI. All times are seconds of real time.</summary>
    /// <param name="canthrough">Not used: the icons never catch a press.</param>
    /// <param name="exclosetime">From the last arrival to the end.</param>
    /// <param name="spread">The radius of the burst.</param>
    /// <param name="interval">Between the starts of two icons.</param>
    /// <param name="spreadTIme">The duration of the burst.</param>
    /// <param name="flyInterval">Each icon waits this much longer than the one before it between burst and flight.</param>
    public static void Open(string type, bool isup, int objnum, Action? cbOne, Action? cbOver, int uiOrder, bool canthrough,
        float startX, float startY, float startZ, float endX, float endY, float endZ,
        float exclosetime, float spread, float interval, float spreadTIme, float flyTime, float flyInterval)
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
        (flight.cbOne, flight.cbOver, flight.startpos, flight.endpos) = (cbOne, cbOver, new(startX, startY, startZ), new(endX, endY, 0));
        (flight.exclosetime, flight.spread, flight.interval) = (exclosetime, spread, interval);
        (flight.spreadTIme, flight.flyTime, flight.flyInterval) = (spreadTIme, flyTime, flyInterval);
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
        var callback = cbOver;
        cbOver = null;
        callback?.Invoke();
    }

    IEnumerator<Wait> Fly(int number)
    {
        yield return Wait.RealSeconds(number * interval);
        var trail = XTools.Clone(ui.trail).Need<XLineRenderer>();
        var icon = XTools.Clone(Template());
        icon.Position = startpos;
        trail.obj = icon;
        var burst = FlightPath.Burst(startpos, spread, number, objnum);
        Tween.Move(icon, burst, spreadTIme).With(Ease.OutQuart).OnRealTime();
        yield return Wait.RealSeconds(spreadTIme + number * flyInterval);
        float riseSeconds = number * interval + k_rise_seconds;
        if (isup) Tween.Alpha(icon.GetOrAdd<UiGroup>(), 0, riseSeconds).OnRealTime();
        var flight = isup ? Tween.Move(icon, icon.Position + new Vector3(0, k_rise, 0), riseSeconds)
            : Tween.Path(icon, [FlightPath.Bend(startpos, burst, endpos), endpos], flyTime).With(Ease.InQuart);
        flight.OnRealTime().OnDone(() =>
        {
            icon.Destroy();
            if (number < objnum - 1) cbOne?.Invoke();
            else if (exclosetime > 0) this.Later(Close, exclosetime, is_realtime: true);
            else Close();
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
