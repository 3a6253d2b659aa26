using Convoy.DataTool;

// DataTool FOLDER      checks everything authored below the folder and packs the tables there into Static/
if (args is not [var folder])
{
    Console.Error.WriteLine("Name the data folder.");
    return 2;
}

var tables = Tables.Read(new DataFolder(folder));
foreach (string fault in tables.Faults) Console.WriteLine(fault);
if (tables.Faults.Count > 0) return 1;

foreach (var (path, content) in tables.Pack())
{
    string file = Path.Combine(folder, path);
    if (File.Exists(file) && content.AsSpan().SequenceEqual(File.ReadAllBytes(file))) continue;
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllBytes(file, content);
}
return 0;
