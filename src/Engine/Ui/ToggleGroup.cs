namespace Convoy.Engine;

/// <summary>Keeps one of its toggles on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>The one that is on can be switched off.</summary>
    public bool AllowNone { get; set; }
}
