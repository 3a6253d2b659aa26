namespace Convoy.Game;

/// <summary>The HUD of a match: both names and the time, whose end is a loss.</summary>
public sealed class XPvpFighthUi : GameScreen<XPvpFighthUi, PvpFightUi>
{
    /// <summary>Seconds left.</summary>
    float timer = XShuZhi.k_pvp_fight_game_timer;

    bool isover;
    LastShown<int> seconds;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_pvp_fight_ui, back_cb).Node;

    /// <summary>The HUD is gone when this returns.</summary>
    public new void Close() => Node.DestroyNow();

    protected override void Start()
    {
        ui.enemyName.Content = OpponentName.Of(XDataMgr.instance.GetPvpEnemyRow()?.name ?? "");
        ui.playerName.Content = OpponentName.Player;
    }

    protected override void Update()
    {
        if (XGame.instance.Alive()?.pvp.Alive() is not { isFighting: true } match) return;
        if (isover)
        {
            match.Over(false);
            return;
        }
        timer -= Time.Delta;
        isover = timer <= 0;
        if (seconds.Changed((int)timer))
            ui.timeText.Content = XTime.SecFormatBig((int)timer, XLanguage.GetText(XGameTexts.k_time_h),
                XLanguage.GetText(XGameTexts.k_time_m), XLanguage.GetText(XGameTexts.k_time_s), false);
    }
}
