namespace Convoy.Engine;

/// <summary>Where a row of children is placed in a longer rectangle.</summary>
public enum LayoutAlign { Start, Middle, End }
