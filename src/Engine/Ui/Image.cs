using System.Numerics;

namespace Convoy.Engine;

/// <summary>A sprite, a panel of the style sheet, or a plain rectangle.</summary>
public class Image : Graphic
{
    Sprite? sprite;
    float fill = 1;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (ReferenceEquals(sprite, value)) return;
            sprite = value;
            ContentChanged();
        }
    }

    /// <summary>A rounded panel instead of a sprite.</summary>
    public PanelStyle? Panel { get; set; }

    public FillDirection FillDirection { get; set; }

    /// <summary>Visible fraction, 0 to 1.</summary>
    public float Fill { get => fill; set => fill = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1); }

    /// <summary>Keeps the sprite's aspect ratio inside the rectangle.</summary>
    public bool KeepShape { get; set; }

    /// <summary>A custom mesh drawn instead of the rectangle, in local coordinates.</summary>
    public UiMesh? Mesh { get; set; }

    /// <summary>Gives the rectangle the size of the sprite.</summary>
    public void UseNativeSize()
    {
        if (sprite is not null) Rect.SetSize(new Vector2(sprite.Width, sprite.Height));
    }
}
