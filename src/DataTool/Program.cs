using System.Text;
using Convoy.DataTool;

// DataTool FOLDER         checks everything authored below the folder and packs tables, maps and figures into Static/; draws out/maps.svg
// DataTool FOLDER rows    remakes the tables that have a rule first
string folder = args.Length > 0 ? args[0] : "";
string task = args.Length > 1 ? args[1] : "";
if (!Directory.Exists(folder) || task is not ("" or "rows"))
{
    Console.Error.WriteLine("Pass the data folder; adding 'rows' regenerates the tables that have a rule.");
    return 2;
}

if (task == "rows")
    foreach (var (file, text) in Tables.Made(new DataFolder(folder))) File.WriteAllText(Path.Combine(folder, file), text);

// Tables name the figures, so these are drawn before the checks look for them.
var authored = new DataFolder(folder);
foreach (var (path, content) in Figures.Draw(Tables.Read(authored), authored)) Save(Path.Combine(folder, path), content);

var data = new DataFolder(folder);
var fileFaults = AuthoredFiles.Check(data);
var tables = Tables.Read(data).Check();
string[] faults = [.. fileFaults, .. tables.Faults];
string above = Path.GetDirectoryName(Path.GetFullPath(folder).TrimEnd('/', '\\'))!;
foreach (string fault in faults) Console.WriteLine(fault.StartsWith("data/") ? Path.Combine(above, fault) : $"data: error: {fault}");
Save(Path.Combine(above, "out/maps.svg"), Encoding.UTF8.GetBytes(MapSheet.Draw(tables)));
if (faults.Length > 0) return 1;

foreach (var (path, content) in tables.Pack()) Save(Path.Combine(folder, path), content);
return 0;

static void Save(string file, byte[] content)
{
    if (File.Exists(file) && content.AsSpan().SequenceEqual(File.ReadAllBytes(file))) return;
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllBytes(file, content);
}
