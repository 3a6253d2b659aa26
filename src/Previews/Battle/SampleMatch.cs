namespace Convoy.Previews;

/// <summary>Takes a PvP match through its screens, starting from the lobby.</summary>
public static class SampleMatch
{
    public static XGamePvp Match => XGame.instance!.pvp;

    /// <summary>Opens the match screen against an opponent, without a ticket.</summary>
    public static void Meet(string opponent)
    {
        XDataMgr.instance.pvp!.fight_enmey_id = opponent;
        XPvpMatchUi.Open(opponent, null);
        Hand.Wait(.4f);
    }

    /// <summary>From the match screen to the support pick.</summary>
    public static void Ready()
    {
        Hand.Tap("matchBtn");
        Hand.Wait(.5f);
    }

    /// <summary>Takes the first supports on offer, which starts the fight.</summary>
    public static void PickSupports()
    {
        for (int i = 0; i < XShuZhi.k_pvp_rouge_def_pick; i++) Hand.Tap($"support_{i}");
        Hand.Tap("okBtn");
    }

    public static void Start(string opponent)
    {
        Meet(opponent);
        Ready();
        PickSupports();
    }

    /// <summary>Waits until the result can be left.</summary>
    public static void WaitForResult()
    {
        Hand.WaitUntil(() => XPvpJieSuanUi.instance != null, XShuZhi.k_pvp_fight_game_timer + 1);
        Hand.Wait(.7f);
    }
}
