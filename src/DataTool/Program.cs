using Convoy.DataTool;

// DataTool FOLDER         checks everything authored below the folder and packs the tables there into Static/
// DataTool FOLDER rows    remakes the tables that have a rule first
string folder = args.Length > 0 ? args[0] : "";
string task = args.Length > 1 ? args[1] : "";
if (!Directory.Exists(folder) || task is not ("" or "rows"))
{
    Console.Error.WriteLine("Name the data folder, and 'rows' to remake the tables that have a rule.");
    return 2;
}

if (task == "rows")
    foreach (var (file, text) in Tables.Made(new DataFolder(folder))) File.WriteAllText(Path.Combine(folder, file), text);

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
