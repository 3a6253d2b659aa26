using System.Numerics;

namespace Convoy.Game;

/// <summary>A hand that drags from a widget to a target, again and again until it is closed. It blocks no input.</summary>
public sealed class XRuanDragUi : GameScreen<XRuanDragUi, RuanDragUi>
{
    /// <summary>When the target is measured: for the first drag only, or for each.</summary>
    public const int k_mode_once = 0, k_mode_follow = 1;

    /// <summary>States of the animator before and after the hand moves.</summary>
    public const string k_press = "ruan_drag_bg_01", k_release = "ruan_drag_bg_02";

    const float k_drag_seconds = 1;

    /// <summary>Without a target the hand moves up by the screen's height divided by this.</summary>
    const float k_free_drag_divisor = 2.5f;

    Node? trans, tarTrans;
    int mode;
    Vector2 tarPos;

    /// <returns>Null without a start.</returns>
    public static XRuanDragUi? Open(Node? trans, Node? tarTrans, int mode)
    {
        if (trans == null) return null;
        var hint = Create(XGameConsts.k_ruan_drag_ui);
        (hint.trans, hint.tarTrans, hint.mode) = (trans, tarTrans, mode);
        return hint;
    }

    protected override void Start() => StartRoutine(Repeat());

    IEnumerator<Wait> Repeat()
    {
        for (bool isFirst = true; trans != null; isFirst = false)
        {
            var start = XGuideUi.MakePos(trans);
            ui.drag_trans.LocalPosition = new Vector3(start, 0);
            if (tarTrans == null) tarPos = start + new Vector2(0, Screen.Height / k_free_drag_divisor);
            else if (mode == k_mode_follow || mode == k_mode_once && isFirst) tarPos = XGuideUi.MakePos(tarTrans);

            yield return Play(k_press);
            Tween.MoveLocal(ui.drag_trans, new Vector3(tarPos, 0), k_drag_seconds).With(Ease.InOutSine);
            yield return Wait.Seconds(k_drag_seconds);
            yield return Play(k_release);
        }
    }

    Wait Play(string state)
    {
        ui.anim.Play(state);
        return Wait.Seconds(ui.anim.StateLength);
    }
}
