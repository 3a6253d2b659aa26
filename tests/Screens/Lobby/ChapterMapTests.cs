/*
 * Drives the chapter maps from outside: a won stage, free scrolling, opening with nothing won, and
 * the fixed map. The helpers read the map from the scene, so they work only while a map is open.
 * A_won_stage_is_captured_and_the_car_drives_on samples one animation at fixed times, and its runs
 * have to stay in that order.
 */
namespace Convoy.Tests;

public sealed class ChapterMapTests : LobbyTest
{
    static MapUiNew Map => XMapUiNew.self!.ui;
    /// <summary>
    /// Single throws when no flag, or more than one, carries the stage name.
    /// </summary>
    static MapFlagUi Flag(string stage) => Scenes.FindAll<MapFlagUi>().Single(flag => flag.title_text.Content == stage);
    static bool IsTaken(string stage) => Flag(stage).flag_blue_normal.Active || Flag(stage).flag_blue_boss.Active;

    /// <summary>
    /// The car counts as being at a stage when it is less than 1 unit from that stage's car_pos.
    /// While it drives between two stages nothing matches and Single throws, so call this only when
    /// it stands still.
    /// </summary>
    static string CarStage() => Scenes.FindAll<MapStageUi>()
        .Single(stage => (stage.car_pos.Position - Map.car_img.Position).Length() < 1).Flag.title_text.Content;

    /// <summary>
    /// The first row stays inside chapter 2, the second crosses into chapter 3, and in the last one
    /// next equals the won stage: the car stays at 6-2 and no ring (quan) is expected.
    /// </summary>
    [Theory]
    [InlineData(2, 2, "2-3", false)]
    [InlineData(2, 4, "3-1", true)]
    [InlineData(6, 2, "6-2", true)]
    public void A_won_stage_is_captured_and_the_car_drives_on(int chapter, int stage, string next, bool isChapterDone)
    {
        Enter(SamplePlayer.At(chapter, stage));
        long diamonds = Player.diamond;
        string won = $"{chapter}-{stage}";
        ChapterMapPreviews.StagePassed();
        game.Run(.6f);
        // After 0.6 seconds the car still stands at the won stage, the flag is not yet taken and
        // the way back is hidden.
        Assert.Equal((won, false, false), (CarStage(), IsTaken(won), Map.back_btn.Node.Active));
        game.Run(1.5f);
        Assert.Equal((true, isChapterDone), (IsTaken(won), XChapterAwardUi.self != null));
        if (isChapterDone)
        {
            game.Run(4.5f);
            Assert.Equal(XLanguage.GetText($"chapter_{chapter}"), XChapterAwardUi.self!.ui.title_text.Content);
            // The card must show what the player has gained since before the win, so the diamonds
            // are already booked while the award screen is open.
            Assert.Equal($"x{Player.diamond - diamonds}", Scenes.Find<ZiChanItemUi>()!.num_text.Content);
            Assert.Distinct(Scenes.FindAll<JiesuanAwardItemUi>().Select(card => card.Node.Position));
            game.Tap("chapter_award_ui/back_btn");
        }
        game.Run(1.5f);
        Assert.Equal((next, true, next != won), (CarStage(), IsTaken(won), Flag(next).quan.Active));
        TapAndWait("foot/back_btn");
        Assert.True(XMapUiNew.self == null && XChapterAwardUi.self == null);
    }

    [Fact]
    public void The_map_scrolls_from_the_current_chapter_to_the_first_and_no_further()
    {
        Enter(SamplePlayer.Late);
        TapAndWait("map_btn");
        void Roll(int steps)
        {
            // One wheel notch a frame for 120 frames pushes against the end of the map, and the
            // second after it lets the scrolling settle.
            for (int i = 0; i < 120; i++)
            {
                Pointer.FeedWheel(steps);
                game.Step();
            }
            game.Run(1);
        }
        game.Move(Engine.Screen.Size / 2);
        Roll(-1);
        Assert.Equal((false, false, true), (Map.car_img.Active, Map.cloud_trans.Active, IsTaken("1-1")));
        // The height range proves that the scroll stopped with 1-1 still in view instead of
        // running past it.
        Assert.InRange(Flag("1-1").Node.Position.Y, 200, 900);
        Roll(1);
        Assert.Equal(("5-4", true, false), (CarStage(), Map.cloud_trans.Active, IsTaken("5-4")));
        Assert.InRange(Map.car_img.Position.Y, 700, 1200);
    }

    [Fact]
    public void Without_a_passed_stage_or_a_completed_chapter_there_is_still_a_way_out()
    {
        Enter();
        XMapUiNew.Open(true, null);
        game.Run(.5f);
        TapAndWait("foot/back_btn");
        XChapterAwardUi.Open(null);
        game.Run(3.1f);
        TapAndWait("chapter_award_ui/back_btn");
        Assert.False(XUIManager.IsAnyPopUpOn());
    }

    [Fact]
    public void The_fixed_map_ends_its_animation_without_a_path()
    {
        Enter(SamplePlayer.Middle);
        XMapUi.Open(true, null);
        game.Run(1.5f);
        Assert.True(IsTaken("3-1") && Flag("3-2").quan.Active);
        TapAndWait("chapter_map_ui/back_btn");
        Assert.False(XUIManager.IsAnyPopUpOn());
    }
}
