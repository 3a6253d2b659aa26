namespace Convoy.Game;

/// <summary>The kinds of touch that are reported to the tutorial.</summary>
public enum ETouchType { click, down }
