using System.Numerics;

namespace Convoy.Engine;

/// <summary>The interface's own measure: always 1080 x 1920 units, origin bottom left, whatever the window's size.</summary>
public static class Screen
{
    static readonly Vector2 standard = new(1080, 1920);
    static Vector2 size = standard;

    /// <summary>A test may set another size; it never reads 0.</summary>
    public static Vector2 Size
    {
        get => size;
        set
        {
            size = Vector2.Max(value, Vector2.One);
            UiLayout.ScreenChanged();
        }
    }

    public static float Width => Size.X;
    public static float Height => Size.Y;

    /// <summary>Share of the window's resolution at which the scene is drawn; the interface stays sharp.</summary>
    public static float RenderScale { get; set; } = 2 / 3f;

    internal static void Reset()
    {
        Size = standard;
        RenderScale = 2 / 3f;
    }
}
