using System.Numerics;

namespace Convoy.Game;

/// <summary>Lets a canvas that fits the width of a phone fit the height of a wider screen, so that nothing is cut off.</summary>
public sealed class XUiAdaptForPad : Component
{
    const float ui_make_width = 9, ui_make_height = 16;

    CanvasScaler? cs;
    Vector2 adapted;

    protected override void Awake()
    {
        var canvas = Node.Get<Canvas>();
        if (canvas == null) canvas = Outermost(Node);
        var scaler = canvas == null ? null : canvas.Node.Get<CanvasScaler>();
        if (scaler == null || scaler.Match != 0) return;
        cs = scaler;
        cs.Reference = new Vector2(cs.Reference.X, cs.Reference.X * ui_make_height / ui_make_width);
        Adapt();
    }

    protected override void Update()
    {
        if (cs != null && Screen.Size != adapted) Adapt();
    }

    void Adapt()
    {
        adapted = Screen.Size;
        cs!.Match = Screen.Width * ui_make_height - Screen.Height * ui_make_width <= 0 ? 0 : 1;
    }

    static Canvas? Outermost(Node node)
    {
        Canvas? found = null;
        for (var above = node.Parent; above != null; above = above.Parent)
            if (above.Get<Canvas>() is { } canvas) found = canvas;
        return found;
    }
}
