using System.Numerics;

namespace Convoy.Desktop;

/// <summary>Where the portrait screen lies in the window: as large as fits, with letterbox bars.</summary>
/// <param name="Left">Pixels from the window's left edge.</param>
/// <param name="Top">Pixels from the window's upper edge.</param>
/// <param name="Scale">Pixels per screen unit.</param>
readonly record struct Viewport(int Left, int Top, int Width, int Height, float Scale)
{
    public static Viewport Fit(int windowWidth, int windowHeight)
    {
        float scale = Math.Max(1, Math.Min(windowWidth / Screen.Width, windowHeight / Screen.Height) * Screen.Width) / Screen.Width;
        int width = (int)MathF.Round(Screen.Width * scale), height = (int)MathF.Round(Screen.Height * scale);
        return new Viewport((windowWidth - width) / 2, (windowHeight - height) / 2, width, height, scale);
    }

    /// <summary>Pixels, y down, to screen units, y up.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new((pixel.X - Left) / Scale, (Top + Height - pixel.Y) / Scale);
}
