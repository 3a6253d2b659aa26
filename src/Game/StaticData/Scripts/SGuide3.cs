using System.Text.Json;

namespace Convoy.Game;

/// <summary>A script of the tutorial.</summary>
public class SGuide3
{
    public const string k_data_type_text = "text";
    public const string k_data_type_click = "click";
    public const string k_data_type_movie = "movie";
    public const string k_data_type_command = "command";
    public const string k_click_dir_top = "top";
    public const string k_click_dir_center = "center";
    public const string k_click_dir_bottom = "bottom";

    public int id;
    public string name = "";
    public string desc = "";
    public int next_id;                             // the script that follows

    /// <summary>A condition that ends the script at whatever step it is: the player has left it behind. May be empty.</summary>
    public string skip = "";

    /// <summary>A condition that must hold when the first step is due; otherwise the script is passed over. May be empty.</summary>
    public string needs = "";

    /// <summary>The steps in order. A step of unknown type is null and keeps its place.</summary>
    public List<SGuideBase?> datas = [];

    public List<SGuideBase?> ends = [];             // closing steps

    /// <summary>What every step has.</summary>
    public abstract class SGuideBase
    {
        public string type = "";
        public string where = "";                   // name of the condition that the step waits for
        public string skip = "";                    // name of the condition that skips it; may be empty
    }

    public static SGuide3 parse(JsonElement json)
    {
        var script = new SGuide3();
        script.ReadHead(json);
        script.ReadSteps(json);
        return script;
    }

    public static SGuideBase? parseData(JsonElement json)
    {
        string type = json.Text("type"), where = json.Text("where");
        SGuideBase? step = type switch
        {
            k_data_type_text => SGuideText.parse(json),
            k_data_type_click => SGuideClick.parse(json),
            k_data_type_movie => SGuideMovie.parse(json),
            k_data_type_command => SGuideCommand.parse(json),
            _ => null,
        };
        if (step == null)
        {
            Log.Error($"unkown guide type : {type}");
            return null;
        }
        step.type = type;
        step.where = where;
        step.skip = OptionalText(json, "skip");
        return step;
    }

    protected void ReadHead(JsonElement json)
    {
        id = json.Int("id");
        name = json.Text("name");
        desc = json.Text("desc");
        next_id = json.Int("next_id");
        skip = OptionalText(json, "skip");
        needs = OptionalText(json, "needs");
    }

    protected void ReadSteps(JsonElement json)
    {
        foreach (var step in json.List("datas")) datas.Add(parseData(step));
        foreach (var step in json.List("ends")) ends.Add(parseData(step));
    }

    static string OptionalText(JsonElement json, string key) =>
        json.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString()! : "";
}
