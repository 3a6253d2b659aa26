namespace Convoy.Game;

/// <summary>Announces for a moment how the battle for a region ended.</summary>
public sealed class XX4XJieSuanTipUi : GameScreen<XX4XJieSuanTipUi, X4XJieSuanTipUi>
{
    /// <summary>Seconds of real time until the mark appears, until the points appear, and until the tip closes.</summary>
    const float k_mark_delay = .05f, k_points_delay = ani_dt - .4f, ani_dt = 1.5f;

    bool iswin;
    long point;

    public static Node Open(bool iswin, long point)
    {
        var screen = Create(XGameConsts.k_4x_jiesuan_tip_ui);
        (screen.iswin, screen.point) = (iswin, point);
        return screen.Node;
    }

    protected override void Start()
    {
        ui.text.Node.Active = ui.win.Active = ui.lose.Active = false;
        ui.text.Content = $"+{point}";
        this.Later(() => (iswin ? ui.win : ui.lose).Active = true, k_mark_delay, true);
        if (iswin) this.Later(() => ui.text.Node.Active = true, k_points_delay, true);
        this.Later(() => CloseAfter(iswin ? FlyPoint : null), ani_dt, true);
    }

    void FlyPoint() => XX4xMainUi.instance.Alive()?.FlyPoint(false, ui.pointgo);
}
