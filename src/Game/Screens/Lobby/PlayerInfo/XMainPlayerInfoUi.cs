/*
 * Shows the level, the experience towards the next one and the rewards it brings. Update compares
 * the player's level and experience with what was last drawn and does nothing if both are the
 * same. Progress is redrawn on either change, the reward list only through ShowLevel when the
 * level itself differs.
 */
namespace Convoy.Game;

/// <summary>The player's level, the progress to the next one, and its rewards. Nothing in the lobby opens it.</summary>
public sealed class XMainPlayerInfoUi : GameScreen<XMainPlayerInfoUi, MainPlayerInfoUi>
{
    LastShown<int> lv;
    LastShown<(int lv, long exp)> progress;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_main_player_info_ui, back_cb).Node;

    protected override void Start()
    {
        Bind(ui.back_btn, CloseThenCallBack, XGameConsts.k_back);
        Bind(ui.setting_btn, OpenSettings);
        XLanguage.ChangeText(ui.next_title, XGameTexts.k_main_info_next_lv);
        XLanguage.ChangeText(ui.no_title, XGameTexts.k_main_info_no_next_lv);
    }

    protected override void Update()
    {
        if (XDataMgr.instance.player is not { } player || !progress.Changed((player.lv, player.exp))) return;
        var next = XStaticMgr.instance.GetLvTable(player.lv + 1);
        ui.slider_yuan.Fill = ui.slider_fang.Value = XMainUi.GetLvPer();
        ui.exp_slider_text.Content = next is null ? "MAX" : ProgressText(player, next.cur_exp);
        // Reached only when progress has changed, which misses no level because the level is part
        // of that pair.
        if (lv.Changed(player.lv)) ShowLevel(player.lv, next);
    }

    static string ProgressText(XPlayer player, long need)
    {
        // Experience is a running total, so the current level's starting value is taken off. With
        // 1250 in all, a start of 1000 and a need of 400, this shows 250 / 400; a total of 1500 is
        // capped at 400 / 400.
        long have = Math.Min(need, player.exp - (XStaticMgr.instance.GetLvTable(player.lv)?.exp ?? 0));
        return $"{XLanguage.LongToUnit(have, 2)} / {XLanguage.LongToUnit(need, 2)}";
    }

    void ShowLevel(int level, SLevelTable? next)
    {
        ui.lv_title_text.Content = XLanguage.Fill(XGameTexts.k_main_info_title, $"{level}");
        ui.lv_text.Content = $"{level}";
        ui.next_go.Active = next is not null;
        ui.no_next_go.Active = next is null;
        // Cleared before the return below, so the last level doesn't keep the rewards of the one
        // before.
        Cells.Clear(ui.award_trans);
        if (next is null) return;
        if (next.money != 0) AddItem().Begin(XStaticTypeS.k_t_money, XLanguage.LongToUnit(next.money, 2), "", "");
        if (next.diamond != 0) AddItem().Begin(XStaticTypeS.k_t_diamond, XLanguage.LongToUnit(next.diamond, 2), "", "");
        foreach (var reward in Reward.ParseAll(next.otherreward)) AddItem().Begin(reward.Type, $"{reward.Count}", reward.Id, reward.Level);
    }

    XMainPlayerInfoItemUi AddItem() => Cells.Add(ui.award_item, ui.award_trans).Add<XMainPlayerInfoItemUi>();

    void OpenSettings()
    {
        // Hidden, not closed, so the callback can bring this same screen back.
        Node.Active = false;
        XSettingUi.Open(() => Node.Active = true);
    }
}
