using System.Numerics;

namespace Convoy.Engine;

/// <summary>One primitive of a model part, standing on its <paramref name="At"/> point (the middle of its base).</summary>
/// <param name="Size">Width, height and depth.</param>
/// <param name="Colour">With a slot: what shows until the model is given its team's colours.</param>
/// <param name="Taper">Size of the top as a fraction of the base, along x and z; 0 for z makes a roof's ridge.</param>
/// <param name="Turn">Euler degrees about the base point.</param>
/// <param name="Sides">Segments of a round shape; below 3 the shape's usual number.</param>
/// <param name="Bevel">Width of the slanted edge around the top of a box or cylinder.</param>
/// <param name="Glow">Emissive, like a window at night.</param>
/// <param name="Open">Without its underside, because another solid always hides it.</param>
public readonly record struct Solid(SolidShape Shape, Vector3 At, Vector3 Size, Colour Colour, ColourSlot Slot, Vector2 Taper,
    Vector3 Turn, int Sides, float Bevel = 0, bool Glow = false, bool Open = false);
