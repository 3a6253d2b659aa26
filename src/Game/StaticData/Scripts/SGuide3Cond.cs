using System.Text.Json;

namespace Convoy.Game;

/// <summary>A script of the tutorial that starts by itself once its conditions hold.</summary>
public sealed class SGuide3Cond : SGuide3
{
    /// <summary>Values by the name of the condition.</summary>
    public Dictionary<string, string> conds = new(StringComparer.Ordinal);

    /// <summary>Names and values are two lists in the same order; surplus entries in either are dropped.</summary>
    public static SGuide3Cond cond_parse(JsonElement json)
    {
        var script = new SGuide3Cond();
        script.ReadHead(json);
        string[] names = json.Text("conds").Split(','), values = json.Text("values").Split(',');
        for (int i = 0; i < names.Length && i < values.Length; i++) script.conds.TryAdd(names[i], values[i]);
        script.ReadSteps(json);
        return script;
    }
}
