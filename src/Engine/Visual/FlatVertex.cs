using System.Numerics;

namespace Convoy.Engine;

/// <param name="Along">Texture coordinate along a line; the pattern repeats at every integer.</param>
/// <param name="Across">-1 at the right edge of a line, 1 at its left edge.</param>
public readonly record struct FlatVertex(Vector3 Position, float Along = 0, float Across = 0);
