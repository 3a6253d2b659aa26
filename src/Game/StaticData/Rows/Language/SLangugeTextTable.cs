namespace Convoy.Game;

/// <summary>A text in both languages. A line break is stored as \n in two characters.</summary>
public sealed class SLangugeTextTable : ITableLoad
{
    [Width(256)] public string id = "";       // language key
    [Width(256)] public string chinese = "";
    [Width(256)] public string english = "";
}
