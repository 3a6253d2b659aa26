using System.Text.Json;

namespace Convoy.Game;

/// <summary>Someone speaks.</summary>
public sealed class SGuideText : SGuide3.SGuideBase
{
    public string icon = "";                        // portrait of the speaker
    public string name = "";
    public List<string> texts = [];

    public static SGuideText parse(JsonElement json)
    {
        var step = new SGuideText { icon = json.Text("icon"), name = json.Text("name") };
        foreach (var line in json.List("texts")) step.texts.Add(line.ToString());
        return step;
    }
}

/// <summary>The player must press a widget.</summary>
public sealed class SGuideClick : SGuide3.SGuideBase
{
    public string key = "";                         // click key under which the screen registers the widget
    public float click_w;
    public float click_h;
    public string text = "";
    public float text_offset;

    public static SGuideClick parse(JsonElement json) => new()
    {
        key = json.Text("key"),
        click_w = json.Float("click_w"),
        click_h = json.Float("click_h"),
        text = json.Text("text"),
        text_offset = json.Float("text_offset"),
    };
}

/// <summary>The tutorial waits.</summary>
public sealed class SGuideMovie : SGuide3.SGuideBase
{
    public float time;                              // seconds
    public int is_realtime;                         // 0: game time

    public static SGuideMovie parse(JsonElement json) => new() { time = json.Float("time"), is_realtime = json.Int("is_realtime") };
}

/// <summary>Runs a command that the tutorial knows by name.</summary>
public sealed class SGuideCommand : SGuide3.SGuideBase
{
    public string cmd = "";
    public string param = "";

    public static SGuideCommand parse(JsonElement json) => new() { cmd = json.Text("cmd"), param = json.Text("param") };
}
