/*
 * Moves the player through the campaign and reports whether a section, stage or chapter is the
 * last. A won section enters at actionPassSection; after the last section it calls
 * actionPassStage, which after the last stage calls actionPassChapter. Each step sets the state to
 * PASS before calling the next, and the callee refuses to run without it. A state then becomes
 * STAY if there is somewhere to go, or remains OVER at the end of the campaign. All methods work
 * on the one playerChapter record, and a ret of -1 signals failure.
 */
namespace Convoy.Game;

// The way forward: from section to section, stage to stage, chapter to chapter.
public static partial class XChapterController
{
    /// <param name="ret">-1 when the player stands on no row of the table.</param>
    public readonly record struct dataFinal(int ret, bool isFinal);

    /// <param name="is_pass">1 when there was a next one to go to.</param>
    public readonly record struct dataPass(int ret, int is_pass);

    public readonly record struct dataCheckNeedPass(int ret, int is_need_pass);

    static XStaticMgr Tables => XStaticMgr.instance;

    /// <summary>
    /// Final means that the current row exists and the one after it does not, so the tables must
    /// number sections without gaps. The stage and chapter checks work the same way.
    /// </summary>
    public static dataFinal actionIsFinalSection() => XDataMgr.instance.playerChapter is { } at
        ? IsFinal(Tables.GetSectionTable(at.chapter, at.stage, at.section), Tables.GetSectionTable(at.chapter, at.stage, at.section + 1))
        : new(-1, false);

    public static dataFinal actionIsFinalStage() => XDataMgr.instance.playerChapter is { } at
        ? IsFinal(Tables.GetStageTable(at.chapter, at.stage), Tables.GetStageTable(at.chapter, at.stage + 1))
        : new(-1, false);

    public static dataFinal actionIsCurFinalChapter() => XDataMgr.instance.playerChapter is { } at
        ? IsFinal(Tables.GetChapterTable(at.chapter), Tables.GetChapterTable(at.chapter + 1))
        : new(-1, false);

    /// <summary>Whether the whole campaign is won.</summary>
    public static dataFinal acitonIsFinalFinal() => XDataMgr.instance.playerChapter is { } at
        ? new(0, at is { stage_state: (int)XPlayerChapter.STATE.OVER, chapter_state: (int)XPlayerChapter.STATE.OVER })
        : new(-1, false);

    /// <summary>The section is won.</summary>
    public static int actionPassSection()
    {
        if (XDataMgr.instance.playerChapter is not { } at) return -1;
        var section = actionIsFinalSection();
        if (section.ret != 0) return -1;
        if (section.isFinal)
        {
            at.section = 1;
            // Has to precede actionPassStage, which returns -1 in any other state.
            at.stage_state = (int)XPlayerChapter.STATE.PASS;
            at.stage_attacking = 0;
            if (actionPassStage().ret != 0) return -1;
        }
        else at.section++;
        // Reset for each new section, whether or not the stage changed too.
        at.rogue_selected = 0;
        at.Save();
        return 0;
    }

    /// <summary>On to the next stage. After the last one of the campaign the player stays where he is.</summary>
    public static dataPass actionPassStage()
    {
        if (XDataMgr.instance.playerChapter is not { stage_state: (int)XPlayerChapter.STATE.PASS } at) return new(-1, 0);
        var stage = actionIsFinalStage();
        if (stage.ret != 0) return new(-1, 0);

        // The patrol is told of the stage just won, so this must come before at.chapter and
        // at.stage change.
        XPatrolController.actionOnPassStage(at.chapter, at.stage);
        // Provisional: it becomes STAY below if the player moves on, and stays OVER only after the
        // last stage of the campaign.
        at.stage_state = (int)XPlayerChapter.STATE.OVER;
        int is_pass = 1;
        if (stage.isFinal)
        {
            at.chapter_state = (int)XPlayerChapter.STATE.PASS;
            // Must run before actionPassChapter, which may raise at.chapter while at.stage still
            // holds the old number.
            XShopController.actionAddStageGift(at.chapter, at.stage);
            var chapter = actionPassChapter();
            if (chapter.ret != 0) return new(-1, 0);
            is_pass = chapter.is_pass;
            // The chapter has already been raised, so the stage restarts at 1. At the end of the
            // campaign is_pass is 0 and the stage number is kept.
            if (is_pass == 1) at.stage = 1;
        }
        else
        {
            at.stage++;
            XShopController.actionAddStageGift(at.chapter, at.stage);
        }
        if (is_pass == 1) at.stage_state = (int)XPlayerChapter.STATE.STAY;
        at.cur_stage_lose_count = 0;
        XPlayerController.actionBigSave();
        // Logged only on a real move, with the new position, hence after the fields are updated.
        if (is_pass == 1) XSdkHelper.Log_reachstage(at.chapter, at.stage);
        need_show_map = 1;
        return new(0, is_pass);
    }

    /// <summary>
    /// Raises only the chapter; resetting the stage is left to actionPassStage. Without a next
    /// chapter the state becomes OVER, is_pass is 0 and ret is still 0, because winning the
    /// campaign is no failure.
    /// </summary>
    public static dataPass actionPassChapter()
    {
        if (XDataMgr.instance.playerChapter is not { chapter_state: (int)XPlayerChapter.STATE.PASS } at) return new(-1, 0);
        var chapter = actionIsCurFinalChapter();
        if (chapter.ret != 0) return new(-1, 0);
        if (chapter.isFinal) at.chapter_state = (int)XPlayerChapter.STATE.OVER;
        else
        {
            at.chapter_state = (int)XPlayerChapter.STATE.STAY;
            at.chapter++;
        }
        XPlayerController.actionBigSave();
        return new(0, chapter.isFinal ? 0 : 1);
    }

    public static dataCheckNeedPass actionCheckNeedPassStage() => new(0, 0);

    public static dataCheckNeedPass actionCheckNeedPassChapter() => XDataMgr.instance.playerChapter is { } at
        ? new(0, at.chapter_state == (int)XPlayerChapter.STATE.PASS ? 0 : 1)
        : new(-1, 0);

    /// <summary>Stages behind the player.</summary>
    public static int GetCurPassStageCount()
    {
        if (XDataMgr.instance.playerChapter is not { } at) return 0;
        // The current stage is not counted. At chapter 3, stage 2, with 10 and 12 stages in the
        // first two chapters, the result is 1 + 10 + 12 = 23.
        int count = at.stage - 1;
        for (int chapter = 1; chapter < at.chapter; chapter++) count += Tables.GetChapterTable(chapter)?.stage_num ?? 0;
        return count;
    }

    /// <summary>Jumps forward, with all that the stages on the way open and offer.</summary>
    public static int acitonJumpToStage(int chapter, int stage)
    {
        // Tuples compare the chapter first and then the stage, so 3-1 lies ahead of 2-9. Staying
        // put or going back is refused, as is a target without a first section.
        if (XDataMgr.instance.playerChapter is not { } at
            || (chapter, stage).CompareTo((at.chapter, at.stage)) <= 0 || Tables.GetSectionTable(chapter, stage, 1) is null) return -1;
        // The starting point is kept because the next line overwrites it and the loops below still
        // need it.
        var (fromChapter, fromStage) = (at.chapter, at.stage);
        (at.chapter, at.stage, at.section, at.cur_stage_lose_count) = (chapter, stage, 1, 0);

        // Runs from chapter 1, not from the starting chapter, and includes the target chapter.
        for (int i = 1; i <= chapter; i++) XShopController.actionAddChapterAward(i);
        for (int c = fromChapter; c <= chapter; c++)
        {
            // Covers the starting stage up to the one before the target. From 2-3 to 4-2, with 5
            // stages in chapter 2 and 6 in chapter 3, these are 2-3 to 2-5, 3-1 to 3-6, and 4-1.
            int last = c < chapter ? Tables.GetChapterTable(c)?.stage_num ?? 0 : stage - 1;
            for (int s = c == fromChapter ? fromStage : 1; s <= last; s++)
            {
                actionStageUnlock(c, s);
                XShopController.actionAddStageGift(c, s);
            }
        }
        at.Save();
        return 0;
    }

    /// <summary>
    /// A missing current row is an error and not an end, so a position outside the table is never
    /// reported as final.
    /// </summary>
    static dataFinal IsFinal(object? here, object? next) => here is null ? new(-1, false) : new(0, next is null);
}
