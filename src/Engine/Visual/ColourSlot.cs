namespace Convoy.Engine;

/// <summary>Where a solid takes its colour from: its own, or the unit's team.</summary>
public enum ColourSlot { Own, Accent, Cloth }
