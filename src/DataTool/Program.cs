using Convoy.DataTool;

// DataTool FOLDER      checks everything authored below the folder and packs the tables there into Static/
if (args is not [var folder] || !Directory.Exists(folder))
{
    Console.Error.WriteLine("Name the data folder.");
    return 2;
}

var data = new DataFolder(folder);
var tables = Tables.Read(data);
string[] faults = [.. AuthoredFiles.Check(data), .. tables.Faults];
string above = Path.GetDirectoryName(Path.GetFullPath(folder).TrimEnd('/', '\\'))!;
foreach (string fault in faults) Console.WriteLine(fault.StartsWith("data/") ? Path.Combine(above, fault) : $"data: error: {fault}");
if (faults.Length > 0) return 1;

foreach (var (path, content) in tables.Pack())
{
    string file = Path.Combine(folder, path);
    if (File.Exists(file) && content.AsSpan().SequenceEqual(File.ReadAllBytes(file))) continue;
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllBytes(file, content);
}
return 0;
