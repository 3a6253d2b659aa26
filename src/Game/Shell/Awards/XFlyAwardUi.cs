using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// A handful of pictures that burst out of a point and fly along bent ways to another, also in a pause. Whatever ends it
/// early, its end is told: others wait for it.
/// </summary>
public sealed class XFlyAwardUi : Component
{
    const string k_template = "XUIs/fly_award_ui";

    /// <summary>Reach of the burst, and seconds between two pictures, of the burst and of the flight.</summary>
    const float spread = 50, interval = .025f, spreadTIme = .3f, flyTime = .5f;

    /// <summary>Share of the way at which the flight bends, and by how many units at least and at most.</summary>
    const float k_bend_at = .2f, k_least_bend = 20, k_most_bend = 80;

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
        (flight.cbOne, flight.cbOver, flight.startpos, flight.endpos) = (cbOne, cbOver, start, end);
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
        var trail = XTools.Clone(ui.trail).Get<XLineRenderer>()!;
        var icon = XTools.Clone(Template());
        icon.Position = startpos;
        trail.obj = icon;
        var burst = Burst(360 / objnum * (number + 1));
        Tween.Move(icon, burst, spreadTIme).With(Ease.OutQuart).OnRealTime();
        yield return Wait.RealSeconds(spreadTIme);
        if (isup) Tween.Alpha(icon.GetOrAdd<UiGroup>(), 0, k_rise_seconds).OnRealTime();
        var flight = isup ? Tween.Move(icon, icon.Position + new Vector3(0, k_rise, 0), k_rise_seconds)
            : Tween.Path(icon, [Bend(burst), new Vector3(endpos.X, endpos.Y, 0)], flyTime).With(Ease.InQuart);
        flight.OnRealTime().OnDone(() =>
        {
            icon.Destroy();
            if (number == objnum - 1) Close();
            else cbOne?.Invoke();
        });
    }

    /// <summary>The height is left to chance: a ring of pictures would look like one.</summary>
    Vector3 Burst(float degrees)
    {
        float reach = (int)Screen.Width / 12;
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new Vector3(startpos.X + spread * sin, startpos.Y + cos + Between(-reach, reach), 0);
    }

    /// <summary>Outwards, to the side to which the burst went.</summary>
    Vector3 Bend(Vector3 burst)
    {
        var to = new Vector3(endpos.X, endpos.Y, 0);
        var (way, side) = (to - startpos, burst - startpos);
        float bend = Between(k_least_bend, k_most_bend) * (way.Y * side.X - way.X * side.Y < 0 ? 1 : -1);
        return burst + k_bend_at * (to - burst) + new Vector3(bend, 0, 0);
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

    static float Between(float least, float most) => least + Device.Random.NextSingle() * (most - least);
}
