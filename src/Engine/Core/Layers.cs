namespace Convoy.Engine;

/// <summary>Every object is on one layer, and a camera draws one layer. This keeps two views in the same scene apart.</summary>
public static class Layers
{
    public const int Default = 0, Unknown = -1;

    static readonly string[] names = ["Default", "4X", "UI"];

    /// <summary>The number of a layer, or <see cref="Unknown"/>.</summary>
    public static int Find(string name) => Array.IndexOf(names, name);
}
