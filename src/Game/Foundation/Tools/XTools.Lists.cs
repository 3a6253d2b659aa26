namespace Convoy.Game;

public static partial class XTools
{
    /// <summary>Sorts a short list in place by a key, without garbage. Equal keys keep their order.</summary>
    public static void SortStable<T, TKey>(List<T> list, Func<T, TKey> key) where TKey : IComparable<TKey>
    {
        for (int i = 1; i < list.Count; i++)
        {
            var moving = list[i];
            var movingKey = key(moving);
            int at = i;
            for (; at > 0 && key(list[at - 1]).CompareTo(movingKey) > 0; at--) list[at] = list[at - 1];
            list[at] = moving;
        }
    }

    /// <summary>Removes duplicates, keeping each first occurrence.</summary>
    public static List<T> GetNoDuplicateList<T>(IEnumerable<T> list) => [.. list.Distinct()];

    /// <summary>The elements that occur only once.</summary>
    public static List<T> GetOnlySingleList<T>(IReadOnlyList<T> list)
    {
        var single = list.GroupBy(element => element).Where(group => group.Count() == 1).Select(group => group.Key);
        return [.. single];
    }

    /// <summary>The same elements in the same order. Empty lists are never equal, not even to each other.</summary>
    public static bool ListEquals<T>(IReadOnlyCollection<T>? list1, IReadOnlyCollection<T>? list2) =>
        list1 is { Count: > 0 } && list2 is { Count: > 0 } && list1.SequenceEqual(list2);

    /// <summary>Shuffles in place.</summary>
    public static List<T> Outoforder<T>(List<T> list)
    {
        XShaiZi.Shuffle(list);
        return list;
    }
}
