using System.Numerics;
using System.Runtime.InteropServices;

namespace Convoy.Engine;

/// <summary>
/// A corner as the window's graphics take it, 24 bytes. A face is flat: its normal and colour are in the corner that
/// its triangles name last.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct SolidVertex
{
    public Vector3 Position;

    /// <summary>Four signed bytes: normal in 127ths, and the corner's brightness.</summary>
    public uint Normal;

    /// <summary>Red, green, blue; alpha names the <see cref="ColourSlot"/>: 255 own, 0 accent, 96 cloth; 200 is an own colour that shines.</summary>
    public uint Colour;

    /// <summary>Three signed bytes in 63rds: the way out for a line of width 1 around the body.</summary>
    public uint Hull;
}
