/*
 * Holds the territory's state in memory: bases and countries by id, and the march queues in the
 * order of their rows on screen.
 */
namespace Convoy.Game;

/// <summary>The territory map.</summary>
public sealed partial class X4X
{
    public readonly OrderedMap<string, X4XBase> bases = [];
    public readonly OrderedMap<string, X4XCountry> countries = [];
    public readonly List<X4XQueue> queues = [];

    /// <summary>
    /// Makes this the current record, in place of any earlier one; controllers and screens reach it
    /// through XDataMgr.
    /// </summary>
    public void Create() => XDataMgr.instance.x4x = this;

    public static X4X Load()
    {
        var record = new X4X();
        record.Create();
        return record;
    }

    public void Save() { }
}
