using System.Numerics;
using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>Per-instance data: transform and colours.</summary>
[StructLayout(LayoutKind.Sequential)]
struct PartInstance
{
    /// <summary>Rows of the matrix that takes a column vector to the world.</summary>
    public Vector4 RowX, RowY, RowZ;

    /// <summary>Bytes: red, green, blue; alpha 255 where the team has a colour.</summary>
    public uint Accent, Cloth;

    /// <summary>Colour multiplier, and opacity.</summary>
    public uint Tint;

    /// <summary>Colour of the outline, and strength of the hit flash.</summary>
    public uint Edge;
}
