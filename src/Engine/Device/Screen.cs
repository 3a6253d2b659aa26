using System.Numerics;

namespace Convoy.Engine;

/// <summary>The UI's virtual screen: always 1080 x 1920 units, origin bottom left, whatever the window's size.</summary>
public static class Screen
{
    static readonly Vector2 standard = new(1080, 1920);
    static Vector2 size = standard;
    static UiBox? safeArea;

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

    /// <summary>The area not covered by a notch or system bars: the whole screen on a desktop.</summary>
    public static UiBox SafeArea { get => safeArea ?? new(Vector2.Zero, Size); set => safeArea = value; }

    /// <summary>The scene is drawn at most this many pixels wide; the interface stays sharp.</summary>
    public static int RenderWidth { get; set; } = int.MaxValue;

    internal static void Reset()
    {
        Size = standard;
        safeArea = null;
        RenderWidth = int.MaxValue;
    }
}
