using static Convoy.Game.XTaskStaticS;

namespace Convoy.Game;

// What a set keeps for display, and its access to the save store.
public abstract partial class XTaskBase
{
    readonly List<string> cache_cur_tids = [];                          // the shown tasks
    readonly OrderedMap<string, long> cache_count = [];                 // progress of each task
    readonly OrderedMap<string, long> cache_needcount = [];             // target of each task
    readonly OrderedMap<string, TASKSTATE> cache_state = [];

    // The getters give -1 for a task without a value.
    public long GetCacheCount(string id) => cache_count.Get(id, -1);
    public long GetCacheNeedCount(string id) => cache_needcount.Get(id, -1);
    public TASKSTATE GetCacheState(string id) => cache_state.Get(id, TASKSTATE.ERROR);
    public List<string> GetCacheCurTids() => cache_cur_tids;

    // Each of these also puts the task on the shown list, unless the set hides it: the task screen keeps that list.
    public void AddToCacheCount(string id, long count) => Cache(cache_count, id, count);
    public void AddToCacheNeedCount(string id, long needCount) => Cache(cache_needcount, id, needCount);
    public void AddToCacheState(string id, TASKSTATE state) => Cache(cache_state, id, state);

    public void AddToCache(string id, long count, long needCount, TASKSTATE state)
    {
        AddToCacheCount(id, count);
        AddToCacheNeedCount(id, needCount);
        AddToCacheState(id, state);
    }

    public void AddToCurIds(string id)
    {
        if (!cache_cur_tids.Contains(id)) cache_cur_tids.Add(id);
    }

    public void RemoveFromCurIds(string id) => cache_cur_tids.Remove(id);

    public void RemoveFromCache(string id)
    {
        RemoveFromCurIds(id);
        cache_count.Remove(id);
        cache_needcount.Remove(id);
        cache_state.Remove(id);
    }

    public void ClearCache()
    {
        cache_cur_tids.Clear();
        cache_count.Clear();
        cache_needcount.Clear();
        cache_state.Clear();
    }

    protected static string GetString(string key) => XSave.instance.GetString(key, "");
    protected static void SetString(string key, string value) => XSave.instance.SetString(key, value);
    protected static int GetInt(string key) => XSave.instance.GetInt(key, 0);
    protected static void SetInt(string key, int value) => XSave.instance.SetInt(key, value);
    protected static long GetLong(string key) => XSave.instance.GetLong(key, 0);
    protected static void SetLong(string key, long value) => XSave.instance.SetLong(key, value);
    protected static OrderedMap<K, V?> GetDict<K, V>(string key) where K : notnull => XSave.instance.GetDict<K, V>(key) ?? [];
    protected static void SetDict<K, V>(string key, IReadOnlyDictionary<K, V> value) where K : notnull => XSave.instance.SetDict(key, value);

    void Cache<T>(OrderedMap<string, T> cache, string id, T value)
    {
        cache[id] = value;
        if (!goals.TryGetValue(id, out var goal) || IsShown(goal)) AddToCurIds(id);
    }
}
