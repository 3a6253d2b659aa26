namespace Convoy.Game;

/// <summary>The patrol that earns while the player is away.</summary>
public sealed class XPatrol : IRecord
{
    public int start_timestamp;                         // 0: it has not begun
    public readonly OrderedMap<string, int> stages_holdingtime = [];    // seconds spent on the stages passed since then, by "chapter_stage"
    public int isopen;                                  // 1 once its screen was opened in this run of the game

    public void Create() => XDataMgr.instance.patrol = this;

    public static XPatrol Load() => PlayerRecord.Load<XPatrol>(XGameConsts.k_pp_key_patrol);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_patrol, this);

    public void Fields(RecordText text)
    {
        text.Field(ref start_timestamp);
        text.Field(stages_holdingtime);
        text.Field(ref isopen);
        text.Field(ref isopen);                         // written twice in the saved text
    }
}
