using System.Numerics;

namespace Convoy.Game;

/// <summary>Distinguishes a click from a long press on its object. Screens use it for items that show a tooltip while held.</summary>
public sealed class XIPointCom : Component
{
    /// <summary>Units by which the pointer may move in a click.</summary>
    const float k_click_way = 10;

    public Action? PointClick, Press_cb;

    /// <summary>Any press anywhere on the screen.</summary>
    public Action? Input_down_cb;

    public Action? Update_cb;

    /// <summary>Clicks end when the pointer moves away, and the tutorial is notified of them.</summary>
    public bool ispress;

    /// <summary>The duration of a long press, in seconds.</summary>
    public float target_timer = .5f;

    float timer;
    bool isclick;
    Vector2 down_pos;

    protected override void Start()
    {
        XTouch.OnDown(Node, _ => (isclick, down_pos) = (true, XTouch.GetMousePosition()));
        XTouch.OnUp(Node, _ => Up());
    }

    protected override void Update()
    {
        if (!Pointer.Held) (timer, isclick) = (0, false);           // no release comes when touch is banned meanwhile
        if (isclick)
        {
            timer += Time.RealDelta;
            if (timer >= target_timer)
            {
                (timer, isclick) = (0, false);
                Press_cb?.Invoke();
            }
        }
        if (XTouch.GetMouseButtonAny()) Input_down_cb?.Invoke();
        Update_cb?.Invoke();
    }

    void Up()
    {
        if (!isclick) return;                                       // it was a long press already
        (timer, isclick) = (0, false);
        if (!ispress) PointClick?.Invoke();
        else if (Vector2.Distance(XTouch.GetMousePosition(), down_pos) <= k_click_way)
        {
            PointClick?.Invoke();
            XTouch.clickNotifyCb?.Invoke(Node, ETouchType.click);
        }
    }
}
