/*
 * Translates anchor words into two corners, as fractions of the parent's rectangle with y pointing
 * up, so "top" has y = 1. An axis on which Min and Max differ stretches with the parent:
 * "top-wide" does so in x only. Placement reads the corners axis by axis.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>A named anchor in the parent's rectangle: a point, an edge, or all of it.</summary>
sealed record RectAnchor(Vector2 Min, Vector2 Max)
{
    static readonly Dictionary<string, RectAnchor> named = new()
    {
        ["center"] = new(new(.5f, .5f), new(.5f, .5f)),
        ["left"] = new(new(0, .5f), new(0, .5f)),
        ["right"] = new(new(1, .5f), new(1, .5f)),
        ["top"] = new(new(.5f, 1), new(.5f, 1)),
        ["bottom"] = new(new(.5f, 0), new(.5f, 0)),
        ["top-left"] = new(new(0, 1), new(0, 1)),
        ["top-right"] = new(new(1, 1), new(1, 1)),
        ["bottom-left"] = new(new(0, 0), new(0, 0)),
        ["bottom-right"] = new(new(1, 0), new(1, 0)),
        ["fill"] = new(new(0, 0), new(1, 1)),
        ["top-wide"] = new(new(0, 1), new(1, 1)),
        ["center-wide"] = new(new(0, .5f), new(1, .5f)),
        ["bottom-wide"] = new(new(0, 0), new(1, 0)),
        ["left-tall"] = new(new(0, 0), new(0, 1)),
        ["center-tall"] = new(new(.5f, 0), new(.5f, 1)),
        ["right-tall"] = new(new(1, 0), new(1, 1)),
    };

    public static string Names => string.Join(", ", named.Keys);

    public Vector2 Middle => (Min + Max) / 2;

    /// <summary>
    /// Case matters. Null for an unknown word lets Placement go on to report it.
    /// </summary>
    public static RectAnchor? Named(string word) => named.GetValueOrDefault(word);
}
