namespace Convoy.Game;

/// <summary>The running status effects of one kind on one unit, at most one for each key.</summary>
public abstract class TimedList<TKey, TEntry> where TEntry : TimedEntry<TKey>, new()
{
    protected readonly List<TEntry> entries = [];

    /// <summary>Entries that have ended. Short effects come and go with every hit, so they are used again.</summary>
    Stack<TEntry>? spares;

    public TEntry? Get(TKey key)
    {
        foreach (var entry in entries)
            if (EqualityComparer<TKey>.Default.Equals(entry.Key, key)) return entry;
        return null;
    }

    public bool Is(TKey key) => Get(key) is not null;

    /// <summary>Advances the timers by <paramref name="t"/> seconds.</summary>
    public virtual void Update(float t)
    {
        if (t <= 0) return;
        for (int i = 0; i < entries.Count; i++)
        {
            var entry = entries[i];
            Tick(entry, t);
            if (i >= entries.Count) return;                         // the tick killed the unit, which cleared the list
            entry.time -= t;
            if (entry.time > 0) continue;
            (spares ??= []).Push(entry);
            entries.RemoveAt(i--);
        }
    }

    public void Clear()
    {
        entries.Clear();
        Update(0);
    }

    protected virtual void Tick(TEntry entry, float t) { }

    /// <summary>Starts the effect, or lets a running one last at least that long.</summary>
    protected TEntry Extend(TKey key, float time)
    {
        if (Get(key) is not { } entry)
        {
            entries.Add(entry = spares is { Count: > 0 } ? spares.Pop() : new TEntry());
            (entry.Key, entry.time) = (key, 0);
        }
        entry.time = Math.Max(entry.time, time);
        return entry;
    }
}
