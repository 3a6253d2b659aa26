using System.Text.Json;

namespace Convoy.Game;

/// <summary>Runs a command that the tutorial knows by name.</summary>
public sealed class SGuideCommand : SGuide3.SGuideBase
{
    public string cmd = "";
    public string param = "";

    public static SGuideCommand parse(JsonElement json) => new() { cmd = json.Text("cmd"), param = json.Text("param") };
}
