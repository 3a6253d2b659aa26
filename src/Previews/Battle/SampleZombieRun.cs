namespace Convoy.Previews;

/// <summary>Takes the player who is in the lobby into the zombie mode, by the taps that he would make.</summary>
public static class SampleZombieRun
{
    const float settle_seconds = .5f;

    /// <summary>Unlocks the mode if need be, and opens its lobby from the barracks.</summary>
    public static void OpenLobby()
    {
        XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_junying, false);
        XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_zombie, true);
        XMainUi.Show(XMainUi.junying);
        Hand.Wait(1);
        Hand.Tap("command");
        Hand.Wait(settle_seconds);
    }

    /// <summary>From the mode's lobby: pays a ticket, and returns during the opening in the zombie scene.</summary>
    /// <param name="onMatchScreen">What the player does before he declares himself ready.</param>
    public static XGameZombie Enter(Action? onMatchScreen = null)
    {
        Hand.Tap("playBtn");
        onMatchScreen?.Invoke();
        Hand.Tap("matchBtn");
        Hand.WaitUntil(() => XZombieFightUi.instance != null);
        return XGameZombie.instance!;
    }

    /// <summary>From the game's lobby: takes the opening picks, and returns when the fight has begun.</summary>
    /// <param name="bestStage">The week's best stage, which decides where the run begins.</param>
    public static XGameZombie Start(int bestStage = 0, int seed = 1)
    {
        OpenLobby();
        XDataMgr.instance.corpse!.best_stage = bestStage;
        var run = Enter();
        new AutoPlayer(seed).PlayUntil(() => !run.isOver);
        Hand.Wait(settle_seconds);
        return run;
    }

    /// <summary>Destroys the base, and returns when the result can be closed.</summary>
    public static void Lose()
    {
        XGameZombie.instance!.baseBuild!.SimDead();
        Hand.WaitUntil(() => XZombieJieSuanUi.self != null && XZombieJieSuanUi.self.ui.btnsGo.Active);
    }
}
