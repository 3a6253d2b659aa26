using System.Text.Json.Nodes;

namespace Convoy.Game;

// Copies of the store for whoever looks for a fault.
public sealed partial class XSave
{
    public void SaveJson(string filePath)
    {
        var copy = new JsonObject();
        foreach (var (key, value) in keyAndValueS) copy[key] = value;
        File.WriteAllText(filePath, copy.ToJsonString());
    }

    /// <summary>Sets all values of such a copy.</summary>
    /// <returns>-1 when there is no file.</returns>
    public int LoadJson(string filePath)
    {
        if (!File.Exists(filePath)) return -1;
        foreach (var (key, value) in JsonNode.Parse(File.ReadAllText(filePath))!.AsObject()) SetString(key, value?.ToString() ?? "");
        return 0;
    }
}
