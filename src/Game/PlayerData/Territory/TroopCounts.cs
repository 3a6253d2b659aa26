namespace Convoy.Game;

/// <summary>Helpers for dictionaries from troop id to count.</summary>
public static class TroopCounts
{
    public static int Total(this OrderedMap<string, int> troops)
    {
        int total = 0;
        foreach (var (_, count) in troops) total += count;
        return total;
    }

    /// <summary>Adds a missing troop id.</summary>
    public static void Increase(this OrderedMap<string, int> troops, string id, int count) => troops[id] = troops.Get(id, 0) + count;
}
