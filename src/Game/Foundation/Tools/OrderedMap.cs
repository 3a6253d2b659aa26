namespace Convoy.Game;

/// <summary>
/// The dictionary used by all saved records. It keeps insertion order, also after removals, so the same state always serialises the
/// same, and random picks by index are the same after a reload.
/// </summary>
public sealed class OrderedMap<K, V> : OrderedDictionary<K, V> where K : notnull
{
    /// <summary>The value, or <paramref name="missing"/>.</summary>
    public V Get(K key, V missing) => TryGetValue(key, out var value) ? value : missing;

    public void RemoveAll(Func<K, V, bool> isUnwanted)
    {
        for (int i = Count - 1; i >= 0; i--)
            if (GetAt(i) is var (key, value) && isUnwanted(key, value)) RemoveAt(i);
    }
}
