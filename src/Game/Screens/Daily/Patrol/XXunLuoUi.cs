/*
 * Previews the earnings of the running patrol and settles them on request. Update turns the start
 * time into counted seconds, and each change of these leads to ShowEarnings, which refills the
 * cards and sets isaward. Collect depends on that flag: it either shows a tip or goes on to
 * Settle, directly or through an advert. Settle closes this screen and hands the reward to
 * XXunLuoAwardUi.
 */
namespace Convoy.Game;

/// <summary>The idle patrol: how long it has run and what it has earned, to be collected once, or twice for an advert.</summary>
public sealed class XXunLuoUi : GameScreen<XXunLuoUi, XunLuoUi>
{
    /// <summary>The cards by the name of what they show.</summary>
    readonly Dictionary<string, XunLuoItemUi> items = [];

    /// <summary>There is something to collect.</summary>
    bool isaward;

    LastShown<(int start, int seconds)> checkedAt;
    LastShown<int> shownMinutes;
    LastShown<(long, long, long, int, int)> shownAmounts;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_xunluo_ui, back_cb).Node;

    protected override void Start()
    {
        Bind(ui.back_btn, Close, XGameConsts.k_back);
        Bind(ui.lingqu_btn, () => Collect(isTwice: false));
        Bind(ui.dou_lingqu_btn, () => Collect(isTwice: true));
        XSdkHelper.Log_button_show(XSdkHelper.k_position_xunluo_dou_lingqu, XSdkHelper.k_position_type_xunluo,
            XSdkHelper.k_scene_describe_unkown);
        XLanguage.ChangeText(ui.award_desc_text, XGameTexts.k_xunluo_ui_guize);
        ui.big_xunluo_time.Content = XLanguage.Fill(XGameTexts.k_xunluo_ui_big_timer, $"{XShuZhi.k_patrol_time_max / XTime.one_hour}");
    }

    /// <summary>The earnings grow by the second, though the clock only shows minutes.</summary>
    protected override void Update()
    {
        if (XDataMgr.instance.patrol is not { start_timestamp: var start }) return;
        // A start of 0 or less means no time at all; without that case the difference would be
        // huge and be clamped to the full patrol. The clamp also turns a start in the future into
        // 0.
        int seconds = start <= 0 ? 0 : Math.Clamp(XTime.TimeStamp - start, 0, XShuZhi.k_patrol_time_max);
        if (!checkedAt.Changed((start, seconds))) return;
        // Seconds 60 to 119 all give minute 1, so the clock and the bar move once a minute.
        if (shownMinutes.Changed(seconds / XTime.one_miniute)) ShowTime(seconds);
        ShowEarnings();
    }

    void ShowTime(int seconds)
    {
        string[] clock = XTime.secondToHMSAndToString(seconds, false).Split(':');
        ui.xunluo_time.Content = XLanguage.GetText(XGameTexts.k_xunluo_title_timer)
            + clock[0] + XLanguage.GetText(XGameTexts.k_time_h) + clock[1] + XLanguage.GetText(XGameTexts.k_time_m);
        ui.time_fill.Fill = (float)seconds / XShuZhi.k_patrol_time_max;
    }

    void ShowEarnings()
    {
        if (XPatrolController.actionCalcRewards(isGive: false) is not { ret: 0 } reward) return;
        if (!shownAmounts.Changed((reward.money, reward.exp, reward.qiyou, reward.weaponpiece, reward.armspieces_allnum))) return;
        List<PatrolGain> gains = [.. PatrolGain.Supplies(reward), .. PatrolGain.FragmentsInAll(reward)];
        isaward = gains.Count > 0;
        foreach (var gain in gains)
        {
            // A card is made when its name first turns up and is refilled after that. Two gains
            // with the same name would share one card.
            if (!items.TryGetValue(gain.Name, out var card)) items[gain.Name] = card = XunLuoItemUi.Add(ui.award_go, ui.award_trans);
            card.Show(gain);
        }
        ui.empty_go.Active = items.Count == 0;
    }

    void Collect(bool isTwice)
    {
        XUIManager.PlaySound(isaward ? XGameConsts.k_getaward : XGameConsts.k_small_clcik);
        if (!isaward) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_xubluo_noaward_tips));
        else if (isTwice) XSdkHelper.GuangGaoReward(() => Settle(2), XSdkHelper.k_position_xunluo_dou_lingqu, XSdkHelper.k_position_type_xunluo);
        else Settle(1);
    }

    void Settle(int rate)
    {
        // A failed settlement leaves the screen open, with no list and no log entry.
        if (XPatrolController.actionJiesuan(rate, isBigSave: true) is not { ret: 0 } reward) return;
        Close();
        XXunLuoAwardUi.Open(reward, null);
        XUIManager.AwardLog(Reward.Join(
        [
            new(XStaticTypeS.k_t_money, "", "0", reward.money),
            new(XStaticTypeS.k_t_qiyou, "", "0", reward.qiyou),
            new(XStaticTypeS.k_t_weaponpiece, XStaticTypeS.k_t_weaponpiece, "0", reward.weaponpiece),
            .. reward.armspieces_id.Zip(reward.armspieces_num, (id, count) => new Reward(XStaticTypeS.k_t_arms_piece, id, "0", count)),
        ]), "挂机收益");
    }
}
