namespace Convoy.Engine;

/// <summary>
/// Balls and chunks are small solids with light and shade; a ring, and the border of an area, lie flat; the others are pictures
/// that face the camera. A puff is a dense round cloud. Sparks and stars that don't glow have a dark rim, and show on bright ground.
/// </summary>
public enum ParticleLook { Ball, Chunk, Soft, Flame, Spark, Star, Ring, Border, Bubble, Puff }
