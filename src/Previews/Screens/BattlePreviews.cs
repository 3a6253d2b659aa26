namespace Convoy.Previews;

/// <summary>Moments of a real battle, at the stage of the chosen player: <c>--player 4-2 --open BattleFight</c>.</summary>
public static class BattlePreviews
{
    [Preview] public static void BattleBoarding() => XMainStartUi.instance!.PlayGame();

    [Preview] public static void BattleStart() => SampleBattle.Start();

    [Preview]
    public static void BattleFight()
    {
        SampleBattle.Start();
        new AutoPlayer().Play(20);
    }

    /// <summary>The main base has just been destroyed; the next section follows.</summary>
    [Preview]
    public static void BattleWon()
    {
        SampleBattle.Start();
        new AutoPlayer().Play(20);
        XGame.instance!.baseBuild.Alive()?.SimDead();
    }

    /// <summary>The perks are picked, and the camera sets out for the next section.</summary>
    [Preview]
    public static void BattleAdvance()
    {
        BattleWon();
        var battle = XGame.instance!;
        var won = battle.cur_container;
        new AutoPlayer().PlayUntil(() => battle.cur_container != won, 30);
    }

    /// <summary>The landscape behind the last main base of the player's stage.</summary>
    [Preview]
    public static void BattleLastSection()
    {
        var campaign = XDataMgr.instance.playerChapter!;
        SampleBattle.Start(campaign.chapter, campaign.stage, XStaticMgr.instance.GetStageTable(campaign.chapter, campaign.stage)!.section_num);
        var mainBase = XGame.instance!.baseBuild!.Node.Position;
        Staging.LookAt(mainBase.X, mainBase.Z);
    }

    [Preview]
    public static void BattleBaseCarHurt()
    {
        SampleBattle.Start();
        var car = XGame.instance!.baseCar!;
        car.SimDecHp(car.hp * 2 / 3);
    }

    [Preview]
    public static void BattleLost()
    {
        SampleBattle.Start();
        XGame.instance!.baseCar!.SimDead();
    }

    [Preview]
    public static void BattleSecondSection()
    {
        SampleBattle.Start();
        new AutoPlayer().Play(8);
        SampleBattle.SkipSection();
    }
}
