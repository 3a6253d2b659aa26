namespace Convoy.Game;

/// <summary>A string in both languages. A line break is stored as the two characters \n.</summary>
public sealed class SLangugeTextTable : ITableLoad
{
    [Width(256)] public string id = "";       // language key
    [Width(256)] public string chinese = "";
    [Width(256)] public string english = "";
}
