namespace Convoy.Tests;

/// <summary>A real chapter battle in which nobody is hurt, so that only the test changes what the HUD shows.</summary>
static class HudFixture
{
    public static XMainFightUi Hud => XMainFightUi.instance!;
    public static XRouGeMgr Perks => XGame.instance!.rouGe;

    /// <summary>The fight has begun and the HUD is in. No perks were offered: some would change what it shows.</summary>
    public static TestGame Fight(int chapter = 1, int stage = 1)
    {
        var game = TestGame.Enter();
        SamplePlayer.At(chapter, stage).Enter();
        TestGame.UnshareTables();
        var section = XStaticMgr.instance.GetSectionTable(chapter, stage, 1)!;
        section.rouge_show_num = section.rouge_show_num_2 = 0;
        SampleBattle.Start();
        XGameDebug.instance.is_wudi = true;
        return game;
    }

    /// <summary>Plays the advert that is on screen to its end, or gives it up.</summary>
    public static void Advert(this TestGame game, bool watched)
    {
        game.Run(watched ? 16 : .5f);
        game.Tap("closeBtn");
        if (!watched) game.Tap("fangqiBtn");
        game.Run(.2f);
    }
}
