namespace Convoy.Game;

/// <summary>
/// Distinguishes a tap on a troop card from a long press. Both use real time, so they also work while the game is paused.
/// </summary>
public sealed class XZhenRongBingZhongUi : Component
{
    /// <summary>Seconds that make a long press.</summary>
    public const float target_timer = .5f;

    XIPointCom? press;

    /// <summary>Call it once, on an object with a <see cref="ZhenRongBingZhongUi"/>.</summary>
    public void Begin(Action? click_cb, Action? press_cb)
    {
        press = Node.Need<ZhenRongBingZhongUi>().xIPoint.Node.GetOrAdd<XIPointCom>();
        press.ispress = true;
        press.PointClick = click_cb;
        press.Press_cb = press_cb;
    }

    protected override void Update()
    {
        if (press == null) return;
        press.target_timer = XTurnOn.instance.IsOn(XGameConsts.k_turn_on_ban_intro_desc) ? float.PositiveInfinity : target_timer;
    }
}
