using System.Numerics;

namespace Convoy.Engine;

/// <summary>Root of a screen, drawn over the scene. With equal orders the later canvas lies on top.</summary>
public sealed class Canvas : Component
{
    public int Order { get; set; }

    /// <summary>Inside another canvas: sorted by its own order instead of its place in the tree.</summary>
    public bool OwnOrder { get; set; }

    /// <summary>Only stored: every canvas is an overlay.</summary>
    public Camera? Camera { get; set; }
}

/// <summary>Fits a canvas of a reference size to the screen.</summary>
public sealed class CanvasScaler : Component
{
    public Vector2 Reference = new(1080, 1920);

    /// <summary>0 fits the width, 1 the height.</summary>
    public float Match;
}

/// <summary>Lets the pointer reach the widgets of its canvas.</summary>
public sealed class UiRaycaster : Component;

/// <summary>Fades and blocks a whole tree of widgets.</summary>
public sealed class UiGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool CatchesPointer { get; set; } = true;
}
