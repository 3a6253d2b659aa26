/*
 * Folds its opacity and pointer setting into the state that its subtree inherits; both setters
 * notify UiOrder.
 */
namespace Convoy.Engine;

/// <summary>Fades and blocks a whole tree of widgets.</summary>
public sealed class UiGroup : UiPart
{
    float alpha = 1;
    bool catchesPointer = true;

    public float Alpha
    {
        get => alpha;
        set { alpha = value; UiOrder.Changed(); }
    }

    public bool CatchesPointer
    {
        get => catchesPointer;
        set { catchesPointer = value; UiOrder.Changed(); }
    }

    internal override void Shape(ref UiDrawState look)
    {
        // Nested groups multiply: .5 within .5 gives .25.
        look.Alpha *= Math.Clamp(alpha, 0, 1);
        // Once an outer group sets this, an inner one can't clear it.
        look.Passed |= !catchesPointer;
    }
}
