namespace Convoy.Game;

/// <summary>A map with two keys: <c>map[first][second]</c>.</summary>
public sealed class MultiKeyDictionary<K1, K2, V> : Dictionary<K1, Dictionary<K2, V>> where K1 : notnull where K2 : notnull
{
    /// <summary>The inner map; an absent key gets an empty one.</summary>
    public new Dictionary<K2, V> this[K1 first] => TryGetValue(first, out var inner) ? inner : base[first] = [];

    public bool ContainsKey(K1 first, K2 second) => TryGetValue(first, out var inner) && inner.ContainsKey(second);
}
