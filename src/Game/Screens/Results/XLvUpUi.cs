namespace Convoy.Game;

/// <summary>
/// The level-up screen: the number counts up, then the level's unlocks and rewards appear one by one. All of them were granted before.
/// </summary>
public sealed class XLvUpUi : GameScreen<XLvUpUi, LvUpUi>
{
    /// <summary>Seconds of game time: until the old level is seen, until the new one is, from a title to its first cell, between cells.</summary>
    const float k_begin = .05f, k_count = 1.23f, title_dt = .35f, award_interval_dt = .3f;

    /// <summary>Between what is opened and what is won.</summary>
    const float k_rest = .2f;

    public static void Open(Action? back_cb) => Create(XGameConsts.k_lvup_ui, back_cb);

    protected override void Start()
    {
        Bind(ui.back_btn, Close);
        XGuide.instance.regClickKey("【指挥官等级】点击屏幕退出", ui.back_btn.Node, ui.back_text);
        int cur_lv = XDataMgr.instance.player!.lv;
        if (XStaticMgr.instance.GetLvTable(cur_lv) is { } row) Fill(row);
        StartRoutine(Play(cur_lv));
    }

    IEnumerator<Wait> Play(int cur_lv)
    {
        XSound.Play(XGameConsts.k_com_title);
        yield return Wait.Seconds(k_begin);
        ui.last_lv.Content = $"{cur_lv - 1}";
        ui.last_go.Active = true;
        Tween.Fill(ui.slider, 1, k_count);
        yield return Wait.Seconds(k_count);

        XSound.Play(XGameConsts.k_lvup_player);
        ui.last_lv.Content = $"{cur_lv}";
        ui.slider_go.Active = false;
        ui.awards.Active = true;
        ui.unlock_go.Active = ui.unlock_trans.ChildCount > 0;
        ui.award_go.Active = !ui.unlock_go.Active;
        if (ui.unlock_go.Active)
        {
            yield return Wait.Seconds(title_dt);
            foreach (var wait in Reveal(ui.unlock_trans)) yield return wait;
        }

        yield return Wait.Seconds(k_rest);
        ui.award_go.Active = true;
        yield return Wait.Seconds(title_dt);
        this.Later(ShowCurrencies, award_interval_dt);
        foreach (var wait in Reveal(ui.award_trans)) yield return wait;
        ui.back_btn.Node.Active = ui.back_text.Active = true;       // also after a level that brings nothing
    }

    /// <summary>Shows the cells one by one, and ends with the last.</summary>
    static IEnumerable<Wait> Reveal(Node parent)
    {
        XSound.Play(XGameConsts.k_lvup_award);
        for (int i = 0; i < parent.ChildCount; i++)
        {
            if (i > 0) yield return Wait.Seconds(award_interval_dt);
            parent.Children[i].Need<LvUpItemUi>().award_go.Active = true;
        }
    }

    void ShowCurrencies()
    {
        foreach (var cell in ui.zichan_trans.Children) cell.Active = true;
    }

    // The level's unlocks and rewards.

    void Fill(SLevelTable row)
    {
        foreach (var opened in LvUpItemUi.Shown(row.unlock)) AddCell(ui.award_item, ui.unlock_trans).ShowUnlock(opened);
        foreach (var won in LvUpItemUi.Shown(row.otherreward)) AddAward(won);
        AddCurrency(XStaticTypeS.k_t_money, row.money);
        AddCurrency(XStaticTypeS.k_t_diamond, row.diamond);
        XMainGame.instance.fly_money += row.money;                  // the lobby plays its fly-in
        XMainGame.instance.fly_diamond += row.diamond;
    }

    void AddAward(AwardData won)
    {
        var cell = AddCell(ui.small_award_item, ui.award_trans);
        int quality = won.reward_type is XStaticTypeS.k_t_arms or XStaticTypeS.k_t_vehicles ? -1 : RewardLook.Quality(won);
        cell.desc.Content = $"{RewardLook.Coloured(RewardLook.Name(won), quality)}\nx{won.reward_num}";
        XUIManager.ShowIcon(cell.icon, RewardLook.Portrait(won));
        cell.icon.Node.Parent!.Need<Image>().Panel = RewardLook.Frame(won);
    }

    void AddCurrency(string type, long amount)
    {
        if (ZiChanItemUi.Add(ui.zichan_item, ui.zichan_trans, type, amount) is { } row) row.Node.Active = false;
    }

    static LvUpItemUi AddCell(Node template, Node parent)
    {
        var widgets = Cells.Add<LvUpItemUi>(template, parent);
        widgets.award_go.Active = false;
        return widgets;
    }
}
