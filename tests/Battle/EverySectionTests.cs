/*
 * Runs through all stages of a chapter, each in a new game with an erratic AutoPlayer whose seed
 * is the stage number, so a failure can be repeated. Each section is fought for a while and then
 * decided by destroying the main base or the car. The frame rate differs between chapters, from 20
 * to 144, to cover long and short steps.
 */
namespace Convoy.Tests;

/// <summary>Every section of the campaign is built and fought for a while by an erratic hand, then won or lost.</summary>
public sealed class EverySectionTests
{
    [Theory]
    [InlineData(1, 144)]
    [InlineData(2, 60)]
    [InlineData(3, 20)]
    [InlineData(4, 20)]
    [InlineData(5, 20)]
    [InlineData(6, 60)]
    public void No_section_hangs_or_logs_an_error(int chapter, int framesPerSecond)
    {
        for (int stage = 1; ; stage++)
        {
            using var game = TestGame.Enter();
            // Stages have no gaps, so the first one without a row ends the loop.
            if (XStaticMgr.instance.GetStageTable(chapter, stage) is not { } row) break;
            SamplePlayer.At(chapter, stage).Enter();
            SampleBattle.Start();
            var battle = XGame.instance!;
            var player = new AutoPlayer(stage) { IsErratic = true, FrameSeconds = 1f / framesPerSecond };
            bool wins = stage % 2 == 1;
            for (int section = 1; section <= row.section_num; section++)
            {
                Assert.Equal(section, XDataMgr.instance.playerChapter!.section);
                foreach (string item in XStaticIdS.k_all_item_s) XMainFightUi.instance!.ActionAddItem(item, 1);
                player.Play(15);
                // Odd stages are won. Even ones are lost, but only in their last section, so the
                // earlier sections are still passed through.
                XBaseObject? fallen = wins || section < row.section_num ? battle.baseBuild : battle.baseCar;
                // The fight may have destroyed it already; then nothing is left to do here.
                fallen.Alive()?.SimDead();
                player.PlayUntil(() => battle.isOver, 30);
                player.PlayUntil(() => !battle.isOver || XJieSuanNewUi.self != null, 30);
            }
            Assert.Equal(wins, XJieSuanNewUi.self!.ui.title_win.Active);
            SampleBattle.LeaveResult();
            Assert.Empty(game.Errors);
        }
    }
}
