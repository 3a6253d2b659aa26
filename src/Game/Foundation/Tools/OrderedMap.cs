namespace Convoy.Game;

/// <summary>
/// The map of all saved records. It keeps the order in which keys were first set, also after removals, so one state has
/// one text, and draws by position repeat themselves after a reload.
/// </summary>
public sealed class OrderedMap<K, V> : OrderedDictionary<K, V> where K : notnull
{
    /// <summary>The value, or <paramref name="missing"/>.</summary>
    public V Get(K key, V missing) => TryGetValue(key, out var value) ? value : missing;
}
