using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// A bitmap-font label. Its children are the available glyphs, each named after its character; the first one sets the size and style of
/// all.
/// </summary>
public sealed class XBmpNum : Component
{
    const string k_glyph = "xbmpnum";

    /// <summary>Extra space between the characters.</summary>
    public float offset;

    /// <summary>The last character is at the object's own position, or the first one; without either the string is centred.</summary>
    public bool is_left, is_right;

    public string text = "";

    readonly Dictionary<char, Sprite> sp_s = [];
    readonly List<Image> glyphs = [];
    string text_last = "";
    float curoffset;
    Node? a_clone;

    /// <summary>Colours all characters: "#ff0000".</summary>
    public void SetColor(string colour)
    {
        if (!Colour.TryParse(colour, out var value)) value = Colour.Clear;
        foreach (var child in Node.Children)
        {
            var image = child.Get<Image>();
            if (image != null) image.Colour = value;
        }
    }

    protected override void Start()
    {
        curoffset = offset;
        foreach (var child in Node.Children)
        {
            child.Active = false;
            var image = child.Get<Image>();
            if (child.Name.Length != 1 || image == null || image.Sprite is null) continue;
            if (a_clone == null) a_clone = child;
            sp_s.TryAdd(child.Name[0], image.Sprite);
        }
        if (text != text_last) Layout();
    }

    protected override void Update()
    {
        if (text != text_last || offset != curoffset) Layout();
    }

    void Layout()
    {
        if (a_clone == null) return;
        text_last = text;
        curoffset = offset;
        float step = offset + a_clone.Need<UiRect>().Width * a_clone.LocalScale.X;
        float x = is_right ? 0 : step * (1 - text.Length) / (is_left ? 1 : 2);
        while (glyphs.Count < text.Length) glyphs.Add(NewGlyph(a_clone));
        for (int i = 0; i < glyphs.Count; i++, x += step)
        {
            var glyph = glyphs[i];
            glyph.Node.Active = i < text.Length;
            if (i >= text.Length) continue;
            glyph.Sprite = sp_s.GetValueOrDefault(text[i]);
            glyph.Enabled = glyph.Sprite is not null;               // a character without a glyph leaves a gap
            glyph.UseNativeSize();
            glyph.Node.LocalPosition = new Vector3(x, 0, 0);
        }
    }

    static Image NewGlyph(Node template)
    {
        var glyph = XTools.Clone(template);
        glyph.Name = k_glyph;
        return glyph.Need<Image>();
    }
}
