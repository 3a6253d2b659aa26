using System.Numerics;

namespace Convoy.Game;

/// <summary>Extends its object to the top of the screen from inside a panel that is fitted to the safe area.</summary>
public sealed class XFitSafeAreaAnti : Component
{
    bool setted;

    protected override void Start() => Fit();

    /// <summary>Once more, for a panel that was fitted later in the first frame.</summary>
    protected override void Update() => Fit();

    void Fit()
    {
        if (setted) return;
        var above = Node.Parent == null ? null : Node.Parent.GetAbove<XFitSafeArea>();
        if (above != null && !above.Fitted) return;
        setted = true;
        var _panel = Node.Get<UiRect>();
        if (above == null || _panel == null) return;
        _panel.AnchorMin = Vector2.Zero;
        _panel.AnchorMax = new Vector2(1, 1 / above.Node.Need<UiRect>().AnchorMax.Y);
    }
}
