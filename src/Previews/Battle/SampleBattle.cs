namespace Convoy.Previews;

/// <summary>Takes the player who is in the lobby into a real chapter battle, through it, and out again.</summary>
public static class SampleBattle
{
    /// <summary>Seconds in which the HUD slides in, and in which a pop-up opens.</summary>
    const float settle_seconds = .5f;

    /// <summary>Starts the section at which the player is, takes the perks, and returns when the fight has begun.</summary>
    public static void Start()
    {
        XMainStartUi.instance!.PlayGame();
        PlayIntoSection();
    }

    /// <summary>The same at any section. At a later one the convoy has the base car, the line-up's vehicle and no soldiers.</summary>
    public static void Start(int chapter, int stage, int section = 1)
    {
        GoTo(chapter, stage, section);
        Start();
    }

    /// <summary>Loads the camp before that section.</summary>
    public static void GoTo(int chapter, int stage, int section)
    {
        var campaign = XDataMgr.instance.playerChapter!;
        (campaign.chapter, campaign.stage, campaign.section) = (chapter, stage, section);
        var vehicle = XDataMgr.instance.GetShangzhenZaiju(0);
        var convoy = new XPlayerChapter.FightSaveData
        {
            tili = XShuZhi.k_game_tili,
            save_car_id_2 = vehicle?.sid ?? "",
            save_car_lv_2 = vehicle?.lv ?? 0,
            save_car_life_2 = int.MaxValue,                         // cut to its full hit points
        };
        XChapterController.actionSaveFightData(convoy, 3, 1, false);
        Reload();
    }

    /// <summary>Loads the camp again, after a change of the records.</summary>
    public static void Reload()
    {
        XMainGame.instance.ToMain(null, false, XMainUi.guanka);
        Hand.Wait(2);
    }

    /// <summary>Destroys the main base, and returns when the next section has begun or the result screen is open.</summary>
    public static void SkipSection()
    {
        XGame.instance!.baseBuild!.SimDead();
        Hand.WaitUntil(() => XGame.instance.isOver);
        if (XJieSuanNewUi.self == null) PlayIntoSection();
    }

    /// <summary>Retreats through the pause screen, and returns in the lobby.</summary>
    public static void GiveUp()
    {
        foreach (string button in new[] { "back_btn", "quit_btn", "yes_btn" })
        {
            Hand.Tap(button);
            Hand.Wait(settle_seconds);
        }
        WaitForLobby();
    }

    /// <summary>Closes the result screen as soon as it allows that, and returns in the lobby.</summary>
    public static void LeaveResult()
    {
        Hand.Wait(settle_seconds);
        var back = XJieSuanNewUi.self!.ui.back_btn;
        Hand.WaitUntil(() => back.Interactable);
        Hand.Tap(back.Node.Name);
        WaitForLobby();
    }

    static void PlayIntoSection()
    {
        new AutoPlayer().PlayUntil(() => !XGame.instance!.isOver, 30);
        Hand.Wait(settle_seconds);
    }

    static void WaitForLobby()
    {
        Hand.WaitUntil(() => XMainUi.self != null);
        Hand.Wait(settle_seconds);
    }
}
