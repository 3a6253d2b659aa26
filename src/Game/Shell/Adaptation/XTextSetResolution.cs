namespace Convoy.Game;

/// <summary>Lays a label out larger and scales it back down, which keeps its size but makes it sharper.</summary>
public sealed class XTextSetResolution : Component
{
    public float scale = 4;

    protected override void Start()
    {
        var text = Node.Get<Text>();
        if (text == null || scale <= 1) return;
        float outline = text.Outline;
        text.Size = MathF.Max(1, MathF.Round(text.Size * scale, MidpointRounding.ToEven));
        text.Outline = outline * scale;
        Node.LocalScale /= scale;
        text.Rect.SetSize(text.Rect.Size * scale);
    }
}
