namespace Convoy.Game;

/// <summary>Distinguishes a tap on a vehicle card from a long press, by game time. Any drag cancels both.</summary>
public sealed class XZhenRongZaiJuUi : Component
{
    const float target_timer = XZhenRongBingZhongUi.target_timer;

    Action? click_cb, press_cb;
    bool isclick;
    float timer;

    public void Begin(Action? click_cb, Action? press_cb)
    {
        var ui = Node.Need<ZhenRongZaiJuUi>();
        (this.click_cb, this.press_cb) = (click_cb, press_cb);
        XTouch.OnDown(ui.xIPoint, _ => isclick = true);
        XTouch.OnUp(ui.xIPoint, _ => Release(ui.xIPoint.Node));
        XTouch.OnDrag(ui.xIDrag, _ => Cancel());
    }

    protected override void Update()
    {
        if (!Pointer.Held) Cancel();                                // no release comes when touch is banned meanwhile
        if (!isclick || XTurnOn.instance.IsOn(XGameConsts.k_turn_on_ban_intro_desc)) return;
        timer += Time.Delta;
        if (timer < target_timer) return;
        Cancel();
        press_cb?.Invoke();
    }

    void Release(Node area)
    {
        if (!isclick) return;
        Cancel();
        if (click_cb is null) return;
        click_cb();
        XTouch.clickNotifyCb?.Invoke(area, ETouchType.click);
    }

    void Cancel() => (isclick, timer) = (false, 0);
}
