namespace Convoy.Game;

/// <summary>The rectangle within which a battle camera may move.</summary>
public readonly record struct CameraLimits(float MinX, float MaxX, float MinZ, float MaxZ);
