namespace Convoy.Engine;

/// <summary>Size in pixels, and refresh rate in Hz.</summary>
public readonly record struct DisplayMode(int Width, int Height, int RefreshRate);
