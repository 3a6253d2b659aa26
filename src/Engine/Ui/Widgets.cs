using System.Numerics;

namespace Convoy.Engine;

/// <summary>Common to all widgets that can be greyed out.</summary>
public abstract class Widget : UiPart
{
    bool interactable = true;

    /// <summary>Switched off, it is greyed out and does nothing, but still holds the pointer back.</summary>
    public bool Interactable
    {
        get => interactable;
        set { interactable = value; UiOrder.Changed(); }
    }

    internal override void Shape(ref UiLook look) => look.Grey |= !interactable;
}

public sealed class Button : Widget
{
    public event Action? Clicked;
    public void ClearClicked() => Clicked = null;

    /// <summary>What a click does; also for code that presses the button itself.</summary>
    public void Click() { if (Interactable) Clicked?.Invoke(); }
}

public sealed class Toggle : Widget
{
    public ToggleGroup? Group { get; set; }

    /// <summary>Shown while the toggle is on.</summary>
    public Graphic? Mark { get; set; }

    public bool On { get; set; }

    /// <summary>Only on a change, also for the one that a group switches off.</summary>
    public event Action<bool>? Changed;
    public void ClearChanged() => Changed = null;
}

/// <summary>Keeps one of its toggles on.</summary>
public sealed class ToggleGroup : UiPart
{
    public bool AllowNone { get; set; }
}

public sealed class Slider : Widget
{
    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public float Value { get; set; }
    public Image? Bar { get; set; }
    public UiRect? Knob { get; set; }
    public event Action<float>? Changed;

    /// <summary>Sets the value without the event.</summary>
    public void SetQuietly(float value) { }
}

public sealed class InputField : Widget
{
    public Text? Label { get; set; }
    public string Content { get; set; } = "";
    public int MaxLength { get; set; }
    public event Action<string>? Changed;
    public event Action<string>? Entered;
}

public sealed class ScrollView : UiPart
{
    public UiRect? Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>0 is bottom and left, 1 top and right.</summary>
    public Vector2 Normalised { get; set; }

    public event Action<Vector2>? Scrolled;
}

/// <summary>A long vertical list that shows a few rows and uses them again.</summary>
public sealed class RecyclingList : UiPart
{
    /// <summary>Path of the template of one row.</summary>
    public string RowTemplate { get; set; } = "";

    public int Count { get; set; }

    /// <summary>Fills a row object for an index.</summary>
    public Action<Node, int>? FillRow { get; set; }

    /// <summary>Shows the list from the index on.</summary>
    public void ShowFrom(int index) { }

    /// <summary>Fills the visible rows anew where they stand.</summary>
    public void Refresh() { }
}
