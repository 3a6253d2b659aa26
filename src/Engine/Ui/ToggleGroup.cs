namespace Convoy.Engine;

/// <summary>Keeps one of its toggles on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Allows all toggles to be off.</summary>
    public bool AllowNone { get; set; }
}
