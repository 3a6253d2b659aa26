using System.Text.Json;
using System.Text.Json.Nodes;

namespace Convoy.Game;

/// <summary>A battlefield: a JSON object with its size, a "|", and a JSON list of the objects on it.</summary>
public sealed class XMapFile
{
    public string id = "";
    public int sizeX;                               // grid cells
    public int sizeY;
    public XData data = new();

    public string fileName => "map_" + id;

    /// <summary>The text that <see cref="ParseMapFile"/> reads.</summary>
    public string ToText() => new JsonObject { ["id"] = id, ["sizeX"] = sizeX, ["sizeY"] = sizeY }.ToJsonString() + "|" + data.ToJson();

    /// <summary>Null when there is no such file, or when it cannot be read; then the log says why.</summary>
    public static XMapFile? LoadMapFile(string path) => ParseMapFile(Resources.Text(path), path);

    public static XMapFile? ParseMapFile(string? text, string name = "map")
    {
        if (string.IsNullOrEmpty(text)) return null;
        try
        {
            string[] parts = text.Split('|');
            if (parts.Length < 2) throw new FormatException("no \"|\" between the size and the objects");
            using var head = JsonDocument.Parse(parts[0]);
            var map = new XMapFile { id = head.RootElement.Text("id"), sizeX = head.RootElement.Int("sizeX"), sizeY = head.RootElement.Int("sizeY") };
            map.data.ResetByJsonStr(parts[1]);
            return map;
        }
        catch (Exception fault) when (DesignJson.IsTextFault(fault))
        {
            Log.Error($"{name}: {fault.Message}");
            return null;
        }
    }
}
