using System.Numerics;

namespace Convoy.Game;

/// <summary>Helpers that build the advert screens in code: they belong to the platform, not to the game's own screens.</summary>
static class AdScreen
{
    public static readonly Vector2 Middle = new(.5f), TopRight = Vector2.One, TopLeft = Vector2.UnitY, Top = new(.5f, 1), Bottom = new(.5f, 0),
        BottomLeft = Vector2.Zero, BottomRight = Vector2.UnitX;

    /// <summary>Opens a screen that survives scene loads, because a caller is waiting for it to close.</summary>
    public static T Open<T>() where T : Component, new()
    {
        var screen = new Node(typeof(T).Name);
        screen.Persist();
        return screen.Add<T>();
    }

    /// <summary>Makes the object a screen. One that covers the game brings its own dispatcher, as touch is banned below it.</summary>
    public static void Make(Node screen, int order, Vector2 reference, bool coversGame)
    {
        screen.GetOrAdd<Canvas>().Order = order;
        screen.GetOrAdd<CanvasScaler>().Reference = reference;
        screen.GetOrAdd<UiRaycaster>();
        if (coversGame) screen.GetOrAdd<UiDispatcher>();
    }

    /// <summary>A child as large as its parent.</summary>
    public static Node Layer(string name, Node parent)
    {
        var layer = new Node(name, parent);
        var rect = layer.Add<UiRect>();
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        return layer;
    }

    /// <summary>A child at a corner, an edge or the middle of its parent.</summary>
    public static Node Box(string name, Node parent, Vector2 corner, float width, float height, float x = 0, float y = 0)
    {
        var box = new Node(name, parent);
        var rect = box.Add<UiRect>();
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = corner;
        rect.SizeDelta = new Vector2(width, height);
        rect.AnchoredPosition = new Vector2(x, y);
        return box;
    }

    public static void Panel(Node box, string style) => box.GetOrAdd<Image>().Panel = Resources.Style.Panel(style);

    /// <summary>The layer that covers the game, and the video on it.</summary>
    public static void Film(string name, Node screen)
    {
        var layer = Layer(name, screen);
        layer.Add<Image>().Colour = Colour.Black;
        if (Resources.Template("XUIs/advert/film") is { } film) Node.Clone(film, layer);
    }

    /// <summary>The label that marks the screen as an advert.</summary>
    public static Text Caption(Node parent, string key)
    {
        var box = Box("text", parent, TopLeft, 500, 80, 30, -32);
        Panel(box, "tag");
        var caption = Label(box, key, "label", 38);
        caption.Fit = true;
        return caption;
    }

    /// <summary>A label that the pointer passes through.</summary>
    public static Text Label(Node box, string key, string style, float size)
    {
        var label = box.Add<Text>();
        label.Style = Resources.Style.Text(style);
        label.Size = size;
        label.Content = XLanguage.GetText(key);
        label.CatchesPointer = false;
        return label;
    }

    /// <summary>Makes a box a button. It is bound directly, as the game's own input may be banned.</summary>
    public static Button Press(Node box, string panel, Action pressed)
    {
        Panel(box, panel);
        var button = box.Add<Button>();
        button.Clicked += pressed;
        return button;
    }
}
