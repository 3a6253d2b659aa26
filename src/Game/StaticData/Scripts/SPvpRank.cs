using System.Globalization;
using System.Text.Json;

namespace Convoy.Game;

/// <summary>An entry of the authored rank list.</summary>
public sealed class SPvpRank
{
    public string id = "";
    public int rank;
    public string name = "";
    public long point;
    public string icon = "";

    /// <summary>Both numbers are written as strings.</summary>
    public static SPvpRank parse(JsonElement json) => new()
    {
        id = json.Text("id"),
        rank = int.Parse(json.Text("rank"), CultureInfo.InvariantCulture),
        name = json.Text("name"),
        point = long.Parse(json.Text("point"), CultureInfo.InvariantCulture),
        icon = json.Text("icon"),
    };
}
