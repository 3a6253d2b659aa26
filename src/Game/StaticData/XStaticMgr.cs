using System.Text.Json;

namespace Convoy.Game;

/// <summary>
/// The game's design data: all tables and the tutorial scripts, read once at the start. Rows are shared, never change one. A getter
/// returns null for a key without a row, and an empty list where there is nothing to list.
/// </summary>
public sealed partial class XStaticMgr
{
    public const string TableFolder = "Static/Client/";
    public const string TableFolderB = "Static/Client_b/";              // of the B pack

    /// <summary>Lasts as long as the process; a test puts a fresh one here.</summary>
    public static XStaticMgr instance { get; set; } = new();

    readonly OrderedMap<int, SGuide3> guide3s = [];
    readonly OrderedMap<int, SGuide3Cond> guide3conds = [], openGuide3conds = [];

    public bool isInited { get; private set; }

    /// <summary>Loads everything. A missing or malformed file logs an error and does not affect the other tables.</summary>
    public void Init()
    {
        if (isInited) return;
        LoadTables();
        LoadScripts(XGameConsts.k_demo_json_fn_guides, guide3s, SGuide3.parse);
        LoadScripts(XGameConsts.k_json_fn_guideconds, guide3conds, SGuide3Cond.cond_parse);
        Guide3CondsAfterLoad([]);
        isInited = true;
    }

    public static ConfigTableBase<T>? LoadTable<T>(string name) where T : class, ITableLoad, new()
    {
        string folder = XSdkHelper.UseBPack ? TableFolderB : TableFolder;
        Log.Info(name + (XSdkHelper.UseAPack ? " use A data" : XSdkHelper.UseBPack ? " use B data" : "  config default use A data"));

        if (Resources.Bytes(folder + name) is not { } bytes)
        {
            Log.Error($"XStaticMgr load table error : {name}");
            return null;
        }
        try
        {
            var table = new ConfigTableBase<T>();
            table.Load(bytes);
            return table;
        }
        catch (EndOfStreamException fault)
        {
            Log.Error($"XStaticMgr load table error : {name}: {fault.Message}");
            return null;
        }
    }

    /// <summary>The key of a row whose id is made of several: its parts joined with "_".</summary>
    public string GetKey(IEnumerable<string?> parts) => string.Join('_', parts);

    /// <summary>
    /// For keys of several parts, <c>$"{id}_{lv}"</c>: they are joined in a pooled buffer, so that a look-up in the battle allocates no
    /// string.
    /// </summary>
    static T? Find<T>(ConfigTableBase<T>? table, ref RowKey key) where T : class, ITableLoad, new()
    {
        var row = table?.FindRecord(key.Text);
        key.Clear();
        return row;
    }

    /// <summary>
    /// For keys that are looked up in every frame. The runtime caches small numbers, but boxes one that is interpolated
    /// until the code has been optimised.
    /// </summary>
    static string Digits(int number) => number.ToString();

    static IEnumerable<T> Rows<T>(ConfigTableBase<T>? table) where T : class, ITableLoad, new() => table?.Rows ?? [];

    static void LoadScripts<T>(string path, OrderedMap<int, T> scripts, Func<JsonElement, T> parse) where T : SGuide3
    {
        Log.Info(XSdkHelper.UseAPack ? "use A guide" : XSdkHelper.UseBPack ? "use B guide" : "config default use A guide");
        if (Resources.Text(path) is not { } text)
        {
            Log.Error($"{path}: no tutorial scripts");
            return;
        }
        try
        {
            using var json = JsonDocument.Parse(text);
            if (json.RootElement.ValueKind != JsonValueKind.Array) throw new FormatException("the scripts are not a list");
            foreach (var element in json.RootElement.EnumerateArray()) AddScript(path, scripts, parse, element);
        }
        catch (Exception fault) when (DesignJson.IsTextFault(fault))
        {
            Log.Error($"{path}: {fault.Message}");
        }
    }

    static void AddScript<T>(string path, OrderedMap<int, T> scripts, Func<JsonElement, T> parse, JsonElement element) where T : SGuide3
    {
        try
        {
            var script = parse(element);
            if (!scripts.TryAdd(script.id, script)) Log.Error($"{path}: script {script.id} is defined twice, the first one is kept");
        }
        catch (Exception fault) when (DesignJson.IsTextFault(fault))
        {
            Log.Error($"{path}: a script was left out: {fault.Message}");
        }
    }
}
