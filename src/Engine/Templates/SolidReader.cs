using System.Numerics;

namespace Convoy.Engine;

/// <summary>Reads a primitive of a model: "box 0,.5,0 .6,.8,.4 #d2c2a0 taper=.9" is shape, base position, size and colour.</summary>
static class SolidReader
{
    public static Solid Read(IReadOnlyList<Item> items, Action<string> report)
    {
        if (items.Count < 4 || items.Take(4).Any(item => item.Key is not null))
            throw new FormatException("a solid needs shape, base position, size and colour: box 0,.5,0 .6,.8,.4 #d2c2a0");
        var (colour, slot) = Colour(items[3].Value);
        object solid = new Solid((SolidShape)ValueReader.Choice(typeof(SolidShape), items[0].Value), ValueReader.Point(items[1].Value),
            ValueReader.Point(items[2].Value), colour, slot, Vector2.One, Vector3.Zero, 0);
        ValueReader.Fill(solid, items.Skip(4), null, report);
        return (Solid)solid;
    }

    /// <summary>"$accent" and "$cloth" are team colours; the style sheet's values show until the unit has a team.</summary>
    static (Colour, ColourSlot) Colour(Value value) => value.Word switch
    {
        "$accent" => (Resources.Style.Colour("accent") ?? Engine.Colour.White, ColourSlot.Accent),
        "$cloth" => (Resources.Style.Colour("cloth") ?? Engine.Colour.White, ColourSlot.Cloth),
        _ => (ValueReader.Colour(value), ColourSlot.Own),
    };
}
