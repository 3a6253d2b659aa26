namespace Convoy.Engine;

/// <summary>Clips its descendants to its rectangle.</summary>
public sealed class Mask : UiPart;
