using System.Text.Json;

namespace Convoy.Game;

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
