namespace Convoy.Game;

/// <summary>Tables by their record type. Nothing registers any: the game's own are in <see cref="XStaticMgr"/>.</summary>
public sealed class ConfigTableTool
{
    /// <summary>Each value is the <see cref="ConfigTableBase{T}"/> of its key.</summary>
    public readonly Dictionary<Type, object> _Tables = [];

    ConfigTableTool() => Init();

    public static ConfigTableTool Instance => field ??= new();

    public string TablePath { get; private set; } = "";

    public void Init()
    {
        _Tables.Clear();
        TablePath = IOPath.Instance.NowPlatformRootPath + "Table/";
    }

    public byte[] GetTableData(string name) => IOTool.LoadFileBytes(TablePath + name);

    /// <summary>Null, with an error in the log, when no table of that type is registered.</summary>
    public ConfigTableBase<T>? GetTableData<T>() where T : class, ITableLoad, new()
    {
        if (_Tables.GetValueOrDefault(typeof(T)) is ConfigTableBase<T> table) return table;
        Log.Error("查找表数据，未找到表： " + typeof(T).Name);
        return null;
    }

    public int GetTableCount<T>() where T : class, ITableLoad, new() => GetTableData<T>()?.RecordCount ?? 0;
    public T? GetRecord<T>(short id) where T : class, ITableLoad, new() => GetRecord<T>((int)id);
    public T? GetRecord<T>(ushort id) where T : class, ITableLoad, new() => GetRecord<T>((uint)id);
    public T? GetRecord<T>(int id) where T : class, ITableLoad, new() => GetTableData<T>()?.FindRecord(id);
    public T? GetRecord<T>(uint id) where T : class, ITableLoad, new() => GetTableData<T>()?.FindRecord(id);
}
