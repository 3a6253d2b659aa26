namespace Convoy.Engine;

/// <summary>Lets the pointer reach the widgets of its canvas.</summary>
public sealed class UiRaycaster : UiPart
{
    internal override void Shape(ref UiDrawState look) => look.Cast = true;
}
