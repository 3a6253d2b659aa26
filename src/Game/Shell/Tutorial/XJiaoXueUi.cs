/*
 * Open stores the chosen gesture on the new screen, Start shows the picture that matches it, and
 * Update checks the pointer each frame.
 */
namespace Convoy.Game;

/// <summary>A picture that teaches one gesture. Any press closes it.</summary>
public sealed class XJiaoXueUi : GameScreen<XJiaoXueUi, JiaoXueUi>
{
    public const int down_drag = 0, around_drag = 1, click_screen = 2, drag_show = 3;

    int ui_type;

    /// <param name="cb">Is never called.</param>
    public static XJiaoXueUi Open(int ui_type, Action? cb)
    {
        var screen = Create(XGameConsts.k_jiaoxue_ui);
        screen.ui_type = ui_type;
        return screen;
    }

    protected override void Start()
    {
        // A ui_type outside 0 to 3 matches none of these tests, so all four pictures are hidden.
        ui.down_bg.Active = ui_type == down_drag;
        ui.quan_bg.Active = ui_type == around_drag;
        ui.click_screen.Active = ui_type == click_screen;
        ui.drag_show_bg.Active = ui_type == drag_show;
    }

    protected override void Update()
    {
        if (Pointer.Pressed) Close();
    }
}
