namespace Convoy.Game;

/// <summary>Sorts the few units around an aura or a medic.</summary>
static class UnitOrder
{
    /// <summary>Lowest key first. Units with the same key keep their order, which <see cref="List{T}.Sort()"/> does not promise.</summary>
    public static void SortBy<T>(this List<T> units, Func<XBaseObject, int> key) where T : XBaseObject
    {
        for (int i = 1; i < units.Count; i++)
            for (int j = i; j > 0 && key(units[j]) < key(units[j - 1]); j--)
                (units[j], units[j - 1]) = (units[j - 1], units[j]);
    }
}
