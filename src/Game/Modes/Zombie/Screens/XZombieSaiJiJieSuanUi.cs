/*
 * Settles a finished week for the player. Open stores the rank and whether the player fought, and
 * Start chooses between the rewards and the notice. For rewards it finds the band, grants its
 * reward, and then turns up cards made from the same string. ShowRest follows the cards with the
 * currencies and, one interval later, the buttons.
 */
namespace Convoy.Game;

/// <summary>The end of a week. It grants the reward for the player's rank, and shows it.</summary>
public sealed class XZombieSaiJiJieSuanUi : GameScreen<XZombieSaiJiJieSuanUi, ZombieSaiJiJieSuanUi>
{
    int rank;
    bool hasFought;

    /// <param name="saiji_enter_fight">1 when the player started a run in that week.</param>
    public static Node Open(int rank, int saiji_enter_fight, Action? backCb)
    {
        var screen = Create(XGameConsts.k_zombie_siaji_jiesuan_ui, backCb);
        (screen.rank, screen.hasFought) = (rank, saiji_enter_fight == 1);
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.backBtn, CloseThenCallBack, XGameConsts.k_small_clcik);
        Bind(ui.backBtn2, CloseThenCallBack, XGameConsts.k_small_clcik);
        ui.zichanGo.Active = ui.btns.Active = false;
        bool isRanked = rank is >= 1 and <= XShuZhi.k_corpse_rank_max_count;
        ui.awardsGo.Active = isRanked || hasFought;
        ui.noneGo.Active = !ui.awardsGo.Active;
        // A player who neither ranked nor fought sees only the notice, and nothing is granted or
        // saved here.
        if (ui.noneGo.Active) return;

        ui.rankText.Content = isRanked
            ? XLanguage.Fill(XGameTexts.k_corpse_week_place, $"{rank}")
            : XLanguage.GetText(XGameTexts.k_corpse_week_fought);
        // An unranked fighter is looked up one place past the end of the list, which is the band
        // for taking part.
        string rewards = RewardOf(isRanked ? rank : XZombieRankAwardUi.k_unranked);
        XPlayerController.actionAddRewardsByRewardString(rewards, isBigSave: true);     // saves the week's reset with its reward
        RewardCards.TurnUp(this, RewardCards.Fill(rewards, ui.item, ui.itemTrans, ui.zichanItem, ui.zichanTrans), ShowRest, sound: null);
    }

    /// <summary>
    /// Here rank_height is the smaller number: a band of 4 to 10 holds place 7, as 4 &lt;= 7 &lt;=
    /// 10. A place outside the bands gives an empty reward.
    /// </summary>
    static string RewardOf(int place) =>
        XStaticMgr.instance.GetAllZombieRankAwardTables().Find(band => band.rank_height <= place && place <= band.rank_low)?.reward ?? "";

    void ShowRest()
    {
        ui.zichanGo.Active = true;
        this.Later(() => ui.btns.Active = true, RewardCards.k_interval);
    }
}
