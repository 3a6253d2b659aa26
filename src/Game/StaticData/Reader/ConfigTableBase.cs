namespace Convoy.Game;

/// <summary>One loaded table. Its rows are shared by everyone who asks: never change one.</summary>
public sealed class ConfigTableBase<T> where T : class, ITableLoad, new()
{
    public readonly RowMap<T> _mItemMap = new();

    public int RecordCount => _mItemMap.Count;

    /// <summary>In the order that rules rely on, see <see cref="RowMap{T}"/>.</summary>
    public IReadOnlyList<T> Rows => _mItemMap.Rows;

    /// <summary>Reads a whole table file: the number of rows, then the rows. Throws when the file is too short for them.</summary>
    public void Load(byte[] bytes)
    {
        _mItemMap.Clear();
        var buffer = new ByteBuffer(bytes);
        for (uint left = buffer.ReadUInt(); left > 0; left--)
        {
            var row = new T();
            object key = row.Load(buffer);
            if (key is "" or 0 or 0u) continue;
            if (!_mItemMap.Add(key, row)) Log.Error($"表格有重复ID，表格： {typeof(T).Name}ID: {key}");
        }
        buffer.Close();
    }

    public T? FindRecord(int id) => _mItemMap.Find(id);
    public T? FindRecord(uint id) => _mItemMap.Find(id);
    public T? FindRecord(string? id) => id == null ? null : _mItemMap.Find(id);

    /// <summary>Looks up a key built in a buffer, without allocating a string.</summary>
    public T? FindRecord(ReadOnlySpan<char> id) => _mItemMap.Find(id);

    public RowMap<T> GetAllData() => _mItemMap;
    public List<object> GetIDList() => [.. _mItemMap.Keys];
}
