using System.Text;

namespace Convoy.Tests;

/// <summary>Authored files, for a test to change some.</summary>
static class TestData
{
    /// <summary>The game's own. Rules are left out: they would only say that rows differ.</summary>
    public static OverlaySource Shipped()
    {
        var files = new OverlaySource(new DataFolder(DataFolder.Find()!));
        foreach (string file in files.List("tables").ToArray())
            if (file.EndsWith(".rule")) files[file] = null;
        return files;
    }

    /// <summary>All tables, with a header and no row.</summary>
    public static OverlaySource EmptyTables()
    {
        var files = new OverlaySource();
        foreach (var row in XStaticMgr.RowTypes)
            files[$"tables/{TableFileAttribute.NameOf(row)}.tsv"] = string.Join('\t', TableColumn.Of(row).Select(column => column.Name));
        return files;
    }

    public static string Text(this IResourceSource files, string path) => Encoding.UTF8.GetString(files.Read(path)!);
}
