using System.Numerics;

namespace Convoy.Engine;

/// <summary>How something is drawn: a shader by name and its colours.</summary>
public sealed class Material(string shader)
{
    /// <summary>Plain solids: "_Color" tints them, its alpha lets them fade.</summary>
    public const string Solid = "Custom/Solid";

    /// <summary>Draws a UI image in greyscale.</summary>
    public const string Grey = "Custom/UI-Gray";

    /// <summary>The textures of a <see cref="LineRenderer"/>. A border covers the middle of the line and fades out to its left.</summary>
    public const string Dashes = "Line/Dashes", Arrows = "Line/Arrows", Border = "Line/Border";

    /// <summary>A trail on the UI.</summary>
    public const string Trail = "Line/Trail";

    readonly Dictionary<string, Colour> colours = [];
    Dictionary<string, float>? numbers;

    public string Shader => shader;

    /// <summary>How often the texture repeats, and how far it is shifted. A line uses x, which runs along it.</summary>
    public Vector2 TextureScale = Vector2.One, TextureOffset;

    /// <summary>A new material, or null when no shader has that name.</summary>
    public static Material? Named(string shader) => shader is Solid or Grey or Dashes or Arrows or Border or Trail ? new Material(shader) : null;

    /// <summary>A new material for solids with a tint such as "#80c0ff60", or null when that is not a valid colour.</summary>
    public static Material? Tinted(string tint) => Colour.TryParse(tint, out var colour) ? new Material(Solid) { ["_Color"] = colour } : null;

    /// <summary>"_Color" tints, "_HColor" colours the lit sides, "_OutlineColor" the line around. White when never set.</summary>
    public Colour this[string name]
    {
        get => colours.GetValueOrDefault(name, Colour.White);
        set => colours[name] = value;
    }

    public bool Has(string name) => colours.ContainsKey(name);

    /// <summary>0 when never set.</summary>
    public float GetFloat(string name) => numbers?.GetValueOrDefault(name) ?? 0;

    public void SetFloat(string name, float value) => (numbers ??= [])[name] = value;

    public Material Copy()
    {
        var copy = new Material(shader) { TextureScale = TextureScale, TextureOffset = TextureOffset };
        if (numbers is not null) copy.numbers = new(numbers);
        foreach (var (name, colour) in colours) copy.colours.Add(name, colour);
        return copy;
    }
}
