namespace Convoy.Engine;

/// <summary>How something is drawn: a shader by name and its colours.</summary>
public sealed class Material(string shader)
{
    readonly Dictionary<string, Colour> colours = [];

    public string Shader => shader;

    /// <summary>None when no shader has that name.</summary>
    public static Material? Named(string shader) => null;

    public Colour this[string name]
    {
        get => colours.GetValueOrDefault(name, Colour.White);
        set => colours[name] = value;
    }
}
