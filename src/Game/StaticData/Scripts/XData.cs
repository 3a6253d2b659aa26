using System.Text.Json;
using System.Text.Json.Nodes;

namespace Convoy.Game;

/// <summary>What is on a battlefield, in the order of the map text.</summary>
public sealed class XData
{
    public List<XObj> datas = [];

    public sealed class XObj
    {
        public string obj_id = "";                  // SattributeTable
        public int grid_pos_x;                      // column of its corner, from 1
        public int grid_pos_y;                      // row of its corner, from 1
        public int rot;                             // degrees; an odd multiple of 90 swaps width and depth
        public int level = 1;
        public string bing = "8";                   // troop that a building releases

        public static XObj parse(JsonElement json) => new()
        {
            obj_id = json.Text("obj_id"),
            grid_pos_x = json.Int("grid_pos_x"),
            grid_pos_y = json.Int("grid_pos_y"),
            rot = json.Int("rot"),
        };

        /// <summary>With level and troop, where the object has them.</summary>
        public static XObj parse_2(JsonElement json)
        {
            var placed = parse(json);
            if (json.TryGetProperty("level", out _)) placed.level = json.Int("level");
            if (json.TryGetProperty("bing", out _)) placed.bing = json.Text("bing");
            return placed;
        }

        public string ToJson() => new JsonObject
        {
            ["obj_id"] = obj_id,
            ["grid_pos_x"] = grid_pos_x,
            ["grid_pos_y"] = grid_pos_y,
            ["rot"] = rot,
            ["level"] = level,
            ["bing"] = bing,
        }.ToJsonString();
    }

    public void ResetByJsonStr(string text)
    {
        datas.Clear();
        using var json = JsonDocument.Parse(text);
        if (json.RootElement.ValueKind != JsonValueKind.Array) throw new FormatException("the objects are not a list");

        // Older files have neither level nor troop. The whole list is read one way or the other.
        bool withLevels = text.Contains("level", StringComparison.Ordinal) && text.Contains("bing", StringComparison.Ordinal);
        foreach (var placed in json.RootElement.EnumerateArray()) datas.Add(withLevels ? XObj.parse_2(placed) : XObj.parse(placed));
    }

    public string ToJson() => $"[{string.Join(",", datas.Select(placed => placed.ToJson()))}]";
}
