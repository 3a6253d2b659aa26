namespace Convoy.Game;

/// <summary>A row of the zombie ranking: a rival, or the player.</summary>
public sealed class XZombieRank : IRecordPart
{
    public string id = "";                              // SZombieEnemyTable, or the player's own id
    public float best_time;                             // seconds
    public int stage;
    public string iconPath = "";

    public void Fields(RecordText text)
    {
        text.Field(ref id);
        text.Field(ref best_time);
        text.Field(ref stage);
        text.Field(ref iconPath);
    }
}
