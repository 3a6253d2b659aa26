using System.Numerics;

namespace Convoy.Game;

/// <summary>A hand that taps on a target until it is closed. It blocks no input.</summary>
public sealed class XRuanClickui : GameScreen<XRuanClickui, RuanClickUi>
{
    Node? trans;

    /// <returns>Null without a target.</returns>
    public static XRuanClickui? Open(Node? trans)
    {
        if (trans == null) return null;
        var hint = Create(XGameConsts.k_ruan_click_ui);
        hint.trans = trans;
        return hint;
    }

    protected override void Start() => LateUpdate();

    protected override void LateUpdate()
    {
        if (trans != null) ui.click_trans.LocalPosition = new Vector3(XGuideUi.MakePos(trans), 0);
    }
}
