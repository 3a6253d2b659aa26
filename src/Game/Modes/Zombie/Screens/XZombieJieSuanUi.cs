/*
 * Presents the outcome of a run. Open stores the stage and the reward string on the screen that
 * Create returns, and Start reads both. Start hides the lower rows, writes the score and turns the
 * reward cards up. ShowRest is the callback of that turning, so the currencies and the buttons
 * come in only afterwards.
 */
namespace Convoy.Game;

/// <summary>The result of a run: how far it got, and the rewards, which the battle has granted already.</summary>
public sealed class XZombieJieSuanUi : GameScreen<XZombieJieSuanUi, ZombieJieSuanUi>
{
    const float k_pause_after_cards = .3f;

    int stage;
    string reward = "";

    /// <param name="stage">The stage at which the base fell.</param>
    public static Node Open(int stage, string reward, Action? backCb)
    {
        var screen = Create(XGameConsts.k_zombie_jiesuan_ui, backCb);
        (screen.stage, screen.reward) = (stage, reward);
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.okBtn, CloseThenCallBack, XGameConsts.k_small_clcik);
        ui.zichanGo.Active = ui.btnsGo.Active = false;
        ShowScore();
        string merged = XPlayerController.JoinRewardsStrs([reward]);
        var cards = RewardCards.Fill(merged, ui.award_item, ui.award_trans, ui.zichan_item, ui.zichan_trans);
        // With no cards there is nothing to pause after, so the wait is 0 instead of 0.3 seconds.
        RewardCards.TurnUp(this, cards, () => ShowRest(cards.Count > 0 ? k_pause_after_cards : 0));
    }

    void ShowScore()
    {
        var xzombie = XDataMgr.instance.corpse!;
        bool isEndless = ZombieScore.IsEndless(stage);
        foreach (var part in ui.comGo) part.Active = !isEndless;
        foreach (var part in ui.endlessGo) part.Active = isEndless;
        ui.stage_bmp.text = $"{stage}";
        ui.time_text.Content = ZombieScore.Time(xzombie.best_time);
        // The mark needs an endless run and a time strictly above the previous best; an equal time
        // does not show it.
        ui.bestTime.Active = isEndless && xzombie.best_time > xzombie.last_best_time;
    }

    void ShowRest(float pause)
    {
        // Both delays count from the same moment, so the buttons follow the currencies by one
        // interval.
        this.Later(() => ui.zichanGo.Active = true, pause + RewardCards.k_interval);
        this.Later(() => ui.btnsGo.Active = true, pause + 2 * RewardCards.k_interval);
    }
}
