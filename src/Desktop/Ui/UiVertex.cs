using System.Numerics;
using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>A UI vertex, 32 bytes, in the layout that the shader reads.</summary>
[StructLayout(LayoutKind.Sequential)]
struct UiVertex
{
    /// <summary>Pixels in the window, y down.</summary>
    public Vector2 At;

    /// <summary>Atlas coordinates from 0 to 1; on a panel, units from its middle, y up.</summary>
    public Vector2 Place;

    /// <summary>Half the size of a panel in units.</summary>
    public Vector2 Half;

    /// <summary>Premultiplied tint, red in the lowest byte.</summary>
    public uint Tint;

    /// <summary>Number of the panel's style.</summary>
    public byte Style;

    /// <summary>255 draws without colour.</summary>
    public byte Grey;

    readonly short unused;

    public static UiVertex Between(in UiVertex a, in UiVertex b, float part) => a with
    {
        At = Vector2.Lerp(a.At, b.At, part),
        Place = Vector2.Lerp(a.Place, b.Place, part),
        Tint = a.Tint == b.Tint ? a.Tint : Between(a.Tint, b.Tint, part),
    };

    static uint Between(uint a, uint b, float part)
    {
        uint mixed = 0;
        for (int shift = 0; shift < 32; shift += 8)
        {
            float from = a >> shift & 255, to = b >> shift & 255;
            mixed |= (uint)(from + (to - from) * part + .5f) << shift;
        }
        return mixed;
    }
}
