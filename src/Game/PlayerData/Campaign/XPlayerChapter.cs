namespace Convoy.Game;

/// <summary>Progress through chapters and stages, and the battle that was left half-way.</summary>
public sealed partial class XPlayerChapter
{
    public void Create() { }

    public static XPlayerChapter Load()
    {
        var record = new XPlayerChapter();
        record.Create();
        return record;
    }

    public void Save() { }
}
