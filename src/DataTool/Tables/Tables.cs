using System.Text;

namespace Convoy.DataTool;

/// <summary>
/// All authored tables: data/tables/SItemData.tsv holds the rows of the table file SItemData. A large table may be split
/// by topic: SLangugeTextData.store.tsv and its like hold rows of SLangugeTextData.
/// </summary>
public sealed class Tables
{
    const string folder = "tables";

    readonly Dictionary<Type, Dictionary<object, object>> rowsByKey = [];
    readonly Dictionary<object, string> places = new(ReferenceEqualityComparer.Instance);
    readonly List<string> faults = [];
    readonly HashSet<string> paths = [];
    readonly MapFiles maps = new();

    Tables() { }

    /// <summary>The errors, in the format that editors and builds make clickable.</summary>
    public IReadOnlyList<string> Faults => faults;

    /// <summary>Reads everything; a fault never hides the next one.</summary>
    public static Tables Read(IResourceSource data)
    {
        var tables = new Tables();
        foreach (string file in data.List("")) tables.paths.Add(Path.ChangeExtension(file, null));
        var files = data.List(folder).Where(file => file.EndsWith(".tsv")).ToLookup(NameOf);
        foreach (var rowType in XStaticMgr.RowTypes)
        {
            string name = TableFileAttribute.NameOf(rowType);
            tables.rowsByKey[rowType] = [];
            foreach (string file in files[name]) tables.Add(rowType, file, Encoding.UTF8.GetString(data.Read(file)!).TrimStart('\uFEFF'));
            if (!files.Contains(name)) tables.Fault($"data/{folder}/{name}.tsv", "the table is missing");
        }
        var names = XStaticMgr.RowTypes.Select(TableFileAttribute.NameOf).ToHashSet();
        foreach (var table in files.Where(table => !names.Contains(table.Key)))
            foreach (string file in table) tables.Fault($"data/{file}", "no table has this name; names are case-sensitive");

        tables.maps.Read(data, tables.Find<SattributeTable>, tables.places.Add, tables.Fault);
        foreach (var (file, text) in tables.MakeRows(data))
            if (data.Read(file) is not { } rows || Encoding.UTF8.GetString(rows).ReplaceLineEndings("\n") != text)
                tables.Fault($"data/{file}", "the rows differ from their rule; regenerate them: dotnet build src/DataTool -p:Make=rows");

        return tables;
    }

    /// <summary>Runs all rules about what the tables say.</summary>
    public Tables Check()
    {
        foreach (var check in Rules.All<IDataCheck>()) check.Run(this, (row, text) => Fault(row as string ?? places[row], text));
        return this;
    }

    /// <param name="path">As tables name it, without an extension.</param>
    public bool HasFile(string path) => paths.Contains(path);

    /// <summary>The tables that are generated from a rule file, with their generated text.</summary>
    public static IEnumerable<(string File, string Text)> Made(IResourceSource data) => new Tables().MakeRows(data);

    IEnumerable<(string File, string Text)> MakeRows(IResourceSource data)
    {
        foreach (string file in data.List(folder).Where(file => file.EndsWith(".rule")))
        {
            string table = Path.ChangeExtension(file, ".tsv");
            string text = Encoding.UTF8.GetString(data.Read(file)!).ReplaceLineEndings("\n");
            if (XStaticMgr.RowTypes.FirstOrDefault(row => TableFileAttribute.NameOf(row) == NameOf(file)) is not { } rowType)
                Fault($"data/{file}", "no table has this name; names are case-sensitive");
            else if (RowRule.Make(rowType, Path.GetFileNameWithoutExtension(file), text,
                (line, what) => Fault($"data/{file}({line})", what)) is { } made)
                yield return (table, made);
        }
    }

    /// <summary>In the order of the file.</summary>
    public IEnumerable<T> Rows<T>() where T : ITableLoad => rowsByKey.TryGetValue(typeof(T), out var rows) ? rows.Values.Cast<T>() : [];

    public IEnumerable<object> Rows(Type rowType) => rowsByKey.TryGetValue(rowType, out var rows) ? rows.Values : [];

    /// <summary>The values of the given table columns, column by column.</summary>
    public IEnumerable<(object Row, string Column, object Value)> Cells(params IEnumerable<(Type Table, string[] Columns)> parts) =>
        from part in parts
        from name in part.Columns
        let column = TableColumn.Of(part.Table).Single(column => column.Name == name)
        from row in Rows(part.Table)
        select (row, name, column.Get(row));

    /// <param name="key">As in the table: a string, an int or a uint.</param>
    public T? Find<T>(object key) where T : class, ITableLoad => (T?)Find(typeof(T), key);

    public object? Find(Type rowType, object key) => rowsByKey.TryGetValue(rowType, out var rows) ? rows.GetValueOrDefault(key) : null;

    /// <summary>Battlefields by the path that <see cref="SSectionTable.map_file"/> names. A check may report on each object of a map.</summary>
    public IReadOnlyDictionary<string, XMapFile> Maps => maps.ByPath;

    /// <summary>The sections of the campaign with their battlefields.</summary>
    public IEnumerable<(SSectionTable Section, XMapFile Map)> Battles() =>
        from section in Rows<SSectionTable>() where Maps.ContainsKey(section.map_file) select (section, Maps[section.map_file]);

    /// <summary>The table and map files that the game reads, by their path below the data folder.</summary>
    public IEnumerable<(string Path, byte[] Content)> Pack() => PackTables().Concat(maps.Pack());

    IEnumerable<(string Path, byte[] Content)> PackTables()
    {
        foreach (var (rowType, rows) in rowsByKey)
        {
            var buffer = new ByteBuffer();
            buffer.WriteUInt((uint)rows.Count);
            foreach (object row in rows.Values)
                foreach (var column in TableColumn.Of(rowType)) column.Write(buffer, column.Get(row));
            yield return ($"{XStaticMgr.TableFolder}{TableFileAttribute.NameOf(rowType)}.bytes", buffer.Written());
        }
    }

    void Add(Type rowType, string file, string text)
    {
        var table = new TableText(rowType, text);
        foreach (var (line, fault) in table.Faults) Fault($"data/{file}({line})", fault);

        var rows = rowsByKey[rowType];
        foreach (var (row, line) in table.Rows)
        {
            object key = TableColumn.Of(rowType)[0].Get(row);
            places.Add(row, $"data/{file}({line})");
            if (!rows.TryAdd(key, row)) Fault(places[row], $"key {key} is already defined in {places[rows[key]]}");
        }
    }

    /// <summary>The table file that data/tables/NAME.tsv or data/tables/NAME.TOPIC.tsv belongs to.</summary>
    static string NameOf(string file) => file[(folder.Length + 1)..].Split('.')[0];

    void Fault(string place, string text) => faults.Add($"{place}: error: {text}");
}
