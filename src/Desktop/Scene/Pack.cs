namespace Convoy.Desktop;

/// <summary>Packs colours into four bytes for the GPU, red first.</summary>
static class Pack
{
    public const uint White = 0xffffffff;

    /// <summary>The outline colour by default: #1a1a29, without a flash.</summary>
    public const uint Outline = 0x00291a1a;

    public static uint Bytes(Colour colour) => Bytes(colour, colour.A);

    public static uint Bytes(Colour colour, float alpha) =>
        Byte(colour.R) | Byte(colour.G) << 8 | Byte(colour.B) << 16 | Byte(alpha) << 24;

    static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + .5f);
}
