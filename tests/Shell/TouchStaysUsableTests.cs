/*
 * Throws random sequences of scene changes, pop-ups, overlays and toasts at the lobby and then
 * checks that taps still arrive. Do carries out one numbered deed and notes what it opened in open
 * or overlays, and Close takes these down again. After each sequence the test closes everything,
 * leaves a zombie run if it ended in one, and taps first a fresh pop-up and then the lobby.
 */
namespace Convoy.Tests;

/// <summary>Whatever opens, closes or changes the scene, and in whatever order: at the end the player can touch things again.</summary>
public sealed class TouchStaysUsableTests
{
    readonly List<Node> open = [];
    readonly List<XLoadingUiBase> overlays = [];

    void Do(int deed, bool turn)
    {
        var game = XMainGame.instance;
        switch (deed)
        {
            case 0: game.ToMain(null, turn, 2); break;
            case 1: game.ToZombie(null); break;
            case 2: Lost(() => game.ToMain(null, turn, 2)); break;
            case 3: open.Add(XTools.Clone("XUIs/kit/popup")!); break;
            case 4: open.Add(XCutSceneUi.Open(turn ? XCutSceneUi.enter : XCutSceneUi.out_circle, null, null).Node); break;
            case 5: open.Add(XLoadingUi.Open().Node); break;
            case 6: open.Add(XContinueGameUi.Open(turn, null, null)); break;
            case 7: overlays.Add(XLoadingUiAlpha.Open(0, turn)); break;
            case 8: XNewTipsUi.Tip("toast"); break;
            case 9: foreach (var screen in open) screen.Active = turn; break;
            // Takes 10 and 11, so closing is drawn twice as often as any other deed.
            default: Close(turn); break;
        }
    }

    /// <summary>With a chapter whose scene does not exist.</summary>
    static void Lost(Action deed)
    {
        var chapter = XStaticMgr.instance.GetChapterTable(1)!;
        string scene = chapter.scene;
        chapter.scene = "nowhere";
        deed();
        // The name is put back as soon as the deed returns, so later changes to this chapter find
        // their scene again.
        chapter.scene = scene;
    }

    void Close(bool all)
    {
        // Goes from the newest to the oldest, or stops after the newest when all is false, since i
        // then becomes -1. Entries stay in the lists, so a later call meets them again.
        for (int i = open.Count - 1; i >= 0; i = all ? i - 1 : -1) open[i].Destroy();
        for (int i = overlays.Count - 1; i >= 0; i = all ? i - 1 : -1) overlays[i].Close();
    }

    /// <summary>Takes the opening pick and gives up, all by taps.</summary>
    static void LeaveZombieRun(TestGame game)
    {
        new AutoPlayer().PlayUntil(() => !XGameZombie.instance!.isOver, 10);
        game.Run(.5f);
        SampleBattle.GiveUp();
        game.Tap("baktBtn");
    }

    [Fact]
    public void After_any_order_of_screens_and_scenes()
    {
        using var game = TestGame.Enter();
        int taps = 0;
        for (int seed = 1; seed <= 40; seed++)
        {
            var dice = new Random(seed);
            string way = "";
            for (int step = 0; step < 12; step++)
            {
                // The first factor is 0 half of the time, so many deeds follow each other without
                // a frame between them.
                int deed = dice.Next(12), frames = dice.Next(2) * dice.Next(90);
                bool turn = dice.Next(2) == 0;
                // Notes deed, turn and frames, such as " 3+0", so that a failure can be replayed
                // by hand.
                way += $" {deed}{(turn ? "+" : "-")}{frames}";
                Do(deed, turn);
                game.Run(frames / 60f);
            }
            Close(all: true);
            game.Run(5);
            if (XMainGame.instance.IsGameZombie) LeaveZombieRun(game);

            var screen = XTools.Clone("XUIs/kit/popup")!;
            XTouch.OnClick(screen.GetBelow<Button>(), () => taps++);
            game.Run(.5f);
            try
            {
                game.Tap("close");
                screen.DestroyNow();
                game.Tap("battle");
            }
            catch (InvalidOperationException fault) { Assert.Fail($"seed {seed}:{way}: {fault.Message}"); }
            // Each seed adds exactly one tap and seeds count from 1, so the two numbers must
            // agree.
            Assert.True(taps == seed, $"seed {seed}: touch is dead after{way}");
        }
        Assert.All(game.TakeErrors(), error => Assert.Matches("nowhere", error));
    }
}
