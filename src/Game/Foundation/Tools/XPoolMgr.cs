namespace Convoy.Game;

/// <summary>Named pools. A name belongs to the element type of its first use.</summary>
public sealed class XPoolMgr
{
    readonly Dictionary<string, object> pool_s = [];

    public static XPoolMgr instance { get; private set; } = new();

    /// <summary>The element that was put back first, or null.</summary>
    public T? Pop<T>(string name)
    {
        var pool = GetPool<T>(name);
        return pool is null ? default : pool.Pop();
    }

    public void Push<T>(string name, T element)
    {
        if (GetPool<T>(name) is { } pool) pool.Push(element);
        else Log.Error($"pool '{name}' holds something else than {typeof(T).Name}");
    }

    /// <summary>Null when the name holds a pool of another type.</summary>
    public XPool<T>? GetPool<T>(string name)
    {
        if (!pool_s.TryGetValue(name, out object? pool)) pool_s.Add(name, pool = new XPool<T>());
        return pool as XPool<T>;
    }
}
