using System.Text;

namespace Convoy.DataTool;

/// <summary>All battlefields: data/maps/crossfire.map becomes Static/Maps/map_crossfire. legend.map has the letters that all share.</summary>
sealed class MapFiles
{
    const string folder = "maps/", extension = ".map", legend = "legend";
    const string packed = "Static/Maps/";

    readonly Dictionary<string, XMapFile> maps = [];

    /// <summary>By the path that SSectionTable names.</summary>
    public IReadOnlyDictionary<string, XMapFile> ByPath => maps;

    /// <param name="placed">Receives each map and each object on it with the file and line where it is.</param>
    /// <param name="report">Receives an error's location and message.</param>
    public void Read(IResourceSource data, Func<string, SattributeTable?> unit, Action<object, string> placed, Action<string, string> report)
    {
        string[] names = [.. data.List("maps")
            .Where(file => file.EndsWith(extension, StringComparison.Ordinal))
            .Select(Path.GetFileNameWithoutExtension)!];
        MapText Text(string name, IReadOnlyDictionary<char, MapLetter> letters) =>
            new(Encoding.UTF8.GetString(data.Read($"{folder}{name}{extension}")!).TrimStart('\uFEFF'), letters, (line, text) =>
                report(Place(name, line), text));

        var letters = names.Contains(legend) ? Text(legend, new Dictionary<char, MapLetter>()).Letters : new Dictionary<char, MapLetter>();
        foreach (string name in names)
        {
            if (name == legend) continue;
            var map = new XMapFile { id = name, sizeX = MapText.Columns, sizeY = MapText.Rows };
            placed(map, Place(name, 1));
            foreach (var (thing, line) in Text(name, letters).Objects(unit))
            {
                map.data.datas.Add(thing);
                placed(thing, Place(name, line));
            }
            maps.Add(packed + map.fileName, map);
        }
    }

    /// <summary>The map texts that the game reads, by their path below the data folder.</summary>
    public IEnumerable<(string Path, byte[] Content)> Pack() =>
        maps.Select(map => ($"{map.Key}.txt", Encoding.UTF8.GetBytes(map.Value.ToText())));

    static string Place(string name, int line) => $"data/{folder}{name}{extension}({line})";
}
