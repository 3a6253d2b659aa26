namespace Convoy.Game;

/// <summary>Progress through chapters and stages, and the battle that was left half-way.</summary>
public sealed partial class XPlayerChapter : IRecord
{
    /// <summary>Of a stage or a chapter.</summary>
    public enum STATE
    {
        STAY,                                           // being played
        PASS,                                           // won, the consequences still come
        OVER,                                           // done; it lasts only after the last chapter
    }

    public int chapter = 1, stage = 1, section = 1;
    public int chapter_state, stage_state;              // STATE
    public int stage_attacking;                         // 1 from the first battle of a stage until the stage is won or given up
    public FightSaveData fightSaveData = new();
    public int rogue_selected;                          // 1 once the perk of this section was picked
    public int chapter_show_reward = 1;                 // the next chapter whose reward is still to be granted
    public int cur_stage_lose_count;

    /// <summary>The player stays in the last chapter when it is won.</summary>
    public int PassedChapters => chapter_state == (int)STATE.OVER ? chapter : chapter - 1;

    public void Create() => XDataMgr.instance.playerChapter = this;

    public static XPlayerChapter Load() => PlayerRecord.Load<XPlayerChapter>(XGameConsts.k_pp_key_playerchapter);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_playerchapter, this);

    public void Fields(RecordText text)
    {
        text.Field(ref chapter);
        text.Field(ref stage);
        text.Field(ref section);
        text.Field(ref chapter_state);
        text.Field(ref stage_state);
        text.Field(ref stage_attacking);
        fightSaveData.Fields(text);
        text.Field(ref rogue_selected);
        text.Field(ref chapter_show_reward);
        text.Field(ref fightSaveData.rouge_refrsh_num);
        text.Field(ref fightSaveData.rouge_allin_num);
        if (text.HasTail) text.Field(ref cur_stage_lose_count);
        (chapter, stage, section) = (Math.Max(1, chapter), Math.Max(1, stage), Math.Max(1, section));     // where there is a battlefield
    }
}
