namespace Convoy.Game;

/// <summary>A level of the corps exercise. This build has no file of such rows.</summary>
public sealed class SCorpsExerciseTable : ITableLoad
{
    public int lv;
    [Width(64)] public string name = "";
    [Width(64)] public string icon = "";
    public long point;
    public long cur_point;
    [Width(128)] public string otherreward = "";
    [Width(128)] public string unlock = "";
}
