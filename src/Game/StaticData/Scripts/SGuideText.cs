/*
 * Holds the speaker and lines of a dialogue step, which parse fills from required keys.
 */
using System.Text.Json;

namespace Convoy.Game;

/// <summary>A dialogue step.</summary>
public sealed class SGuideText : SGuide3.SGuideBase
{
    public string icon = "";                        // portrait of the speaker
    public string name = "";
    public List<string> texts = [];

    public static SGuideText parse(JsonElement json)
    {
        var step = new SGuideText { icon = json.Text("icon"), name = json.Text("name") };
        // ToString also takes entries that are not strings: 5 becomes "5".
        foreach (var line in json.List("texts")) step.texts.Add(line.ToString());
        return step;
    }
}
