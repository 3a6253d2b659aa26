namespace Convoy.Game;

/// <summary>A picture in both languages.</summary>
public sealed class SLangugeImageTable : ITableLoad
{
    [Width(64)] public string id = "";       // language key
    [Width(64)] public string chinese = "";  // path of the picture
    [Width(64)] public string english = "";  // path of the picture
}
