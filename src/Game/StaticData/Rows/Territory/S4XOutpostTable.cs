namespace Convoy.Game;

/// <summary>Where outposts can appear.</summary>
public sealed class S4XOutpostTable : ITableLoad
{
    public int id;
    [Width(128)] public string poses = "";  // 1,2,3
}
