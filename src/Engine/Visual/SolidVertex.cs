using System.Numerics;
using System.Runtime.InteropServices;

namespace Convoy.Engine;

/// <summary>
/// A vertex in the GPU's layout, 24 bytes. Faces are flat-shaded: normal and colour come from the last vertex of each triangle.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct SolidVertex
{
    public Vector3 Position;

    /// <summary>Four signed bytes: normal in 127ths, and the vertex's brightness.</summary>
    public uint Normal;

    /// <summary>
    /// Red, green, blue; alpha names the <see cref="ColourSlot"/>: 255 own, 0 accent, 96 cloth; 200 is an emissive own colour.
    /// </summary>
    public uint Colour;

    /// <summary>Three signed bytes in 63rds: the vertex's offset for an outline of width 1.</summary>
    public uint Hull;
}
