using System.Numerics;

namespace Convoy.Game;

/// <summary>Darkens everything but one widget or world object, and follows it.</summary>
public sealed class XHighLightUi : GameScreen<XHighLightUi, HighLightUi>
{
    Vector2 pos, size;
    Node? trans;
    Vector3 pos_plus;

    /// <param name="pos">UI units from the screen's centre.</param>
    /// <param name="pos_plus">Added to the position of a world object.</param>
    public static XHighLightUi Open(Vector2 pos, Vector2 size, Node? trans, Vector3 pos_plus)
    {
        var screen = Create(XGameConsts.k_highlight_ui);
        (screen.pos, screen.size, screen.trans, screen.pos_plus) = (pos, size, trans, pos_plus);
        return screen;
    }

    protected override void Start()
    {
        ui.rect_high_light.SizeDelta = size;
        LateUpdate();
    }

    protected override void LateUpdate()
    {
        if (trans != null) pos = XGuideUi.MakePos(trans, pos_plus);
        ui.rect_high_light.AnchoredPosition = pos;
    }
}
