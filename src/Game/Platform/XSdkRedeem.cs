using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Convoy.Game;

/// <summary>Parses a gift code's rewards from the platform's reply.</summary>
public static class XSdkRedeem
{
    public sealed record Reward(string name, string key, long num);

    /// <summary>Null when the reply is not an object with a list "tools".</summary>
    public static List<Reward>? ParseRedeemRewards(string jsonStr)
    {
        JsonArray? tools;
        try { tools = (JsonNode.Parse(jsonStr) as JsonObject)?["tools"] as JsonArray; }
        catch (Exception fault) when (fault is JsonException or ArgumentException) { return null; }     // the latter: a repeated member
        if (tools is null) return null;

        List<Reward> rewards = [];
        foreach (var tool in tools)
        {
            _ = long.TryParse(Text(tool, "count"), CultureInfo.InvariantCulture, out long num);
            var reward = new Reward(Text(tool, "name"), Text(tool, "key"), num);
            Log.Info($"key:{reward.key}   name:{reward.name}  num:{num}");
            rewards.Add(reward);
        }
        return rewards;
    }

    static string Text(JsonNode? tool, string field) => (tool as JsonObject)?[field]?.ToString() ?? "";
}
