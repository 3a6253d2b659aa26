using System.Numerics;

namespace Convoy.Engine;

/// <summary>Size of a simple shape in its object's own space.</summary>
/// <param name="Half">Half of width, height and depth.</param>
/// <param name="Round">An upright capsule, which is a sphere when it is no higher than wide; else a box.</param>
readonly record struct Extent(Vector3 Center, Vector3 Half, bool Round = false);
