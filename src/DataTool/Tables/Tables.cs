using System.Text;

namespace Convoy.DataTool;

/// <summary>All authored tables: data/tables/SItemData.tsv holds the rows of the table file SItemData.</summary>
public sealed class Tables
{
    const string folder = "tables";

    readonly Dictionary<Type, Dictionary<object, object>> rowsByKey = [];
    readonly Dictionary<object, string> places = new(ReferenceEqualityComparer.Instance);
    readonly List<string> faults = [];

    Tables() { }

    /// <summary>What is wrong, in the form that editors and builds make clickable.</summary>
    public IReadOnlyList<string> Faults => faults;

    /// <summary>Reads and checks everything; a fault never hides the next one.</summary>
    public static Tables Read(IResourceSource data)
    {
        var tables = new Tables();
        var files = data.List(folder).Where(file => file.EndsWith(".tsv")).ToHashSet();
        foreach (var rowType in XStaticMgr.RowTypes)
        {
            string file = $"{folder}/{TableFileAttribute.NameOf(rowType)}.tsv";
            if (files.Remove(file)) tables.Add(rowType, file, Encoding.UTF8.GetString(data.Read(file)!).TrimStart('\uFEFF'));
            else tables.Fault($"data/{file}", "the table is missing");
        }
        foreach (string file in files) tables.Fault($"data/{file}", "no table has this name; letter case counts");

        foreach (var check in Rules.All<IDataCheck>()) check.Run(tables, (row, text) => tables.Fault(tables.places[row], text));
        return tables;
    }

    /// <summary>In the order of the file.</summary>
    public IEnumerable<T> Rows<T>() where T : ITableLoad => rowsByKey.TryGetValue(typeof(T), out var rows) ? rows.Values.Cast<T>() : [];

    /// <param name="key">As in the table: a text, an int or a uint.</param>
    public T? Find<T>(object key) where T : class, ITableLoad =>
        rowsByKey.TryGetValue(typeof(T), out var rows) ? (T?)rows.GetValueOrDefault(key) : null;

    /// <summary>The table files that the game reads, by their path below the data folder.</summary>
    public IEnumerable<(string Path, byte[] Content)> Pack()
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

        var rows = rowsByKey[rowType] = [];
        foreach (var (row, line) in table.Rows)
        {
            rows.Add(TableColumn.Of(rowType)[0].Get(row), row);
            places.Add(row, $"data/{file}({line})");
        }
    }

    void Fault(string place, string text) => faults.Add($"{place}: error: {text}");
}
