using System.Text.RegularExpressions;

namespace Convoy.Game;

/// <summary>Offers a few perks while the battle is paused. The player takes one of them, or all.</summary>
public sealed partial class XRouGeUi : GameScreen<XRouGeUi, RouGeUi>
{
    /// <summary>Seconds of real time for which taken cards light up.</summary>
    const float k_light_seconds = .67f;

    const string k_number_highlight = "<color=#d8420e>$0</color>";

    /// <summary>Only in the middle of a battle does the player choose; the other layouts grant every card.</summary>
    enum Layout { AirDrop, PreBattle, MidBattle, Decisive }

    readonly List<RouGeItemUi> rouGeItems = [];
    int rouge_show_num, rouge_select_num, step;
    string rougeS_str = "";
    bool isevent, isChosen, isRedrawn;
    PerkDraw draw;
    LastShown<(int Redraws, int TakeAlls, bool IsRedrawn)> shownCounts;

    /// <summary>The perk ids on offer.</summary>
    public IReadOnlyList<int> rougeS => draw.rougeS;

    /// <summary>The player gets every card that is shown.</summary>
    bool allin => rouge_show_num == rouge_select_num;

    static BattleController Battle => BattleController.Current!;

    /// <param name="rougeS_str">Weighted id list.</param>
    /// <param name="step">1 for the second screen of a section's pick.</param>
    /// <param name="back_cb">Runs when the screen closes, or at once when there is nothing to offer.</param>
    /// <param name="isevent">The perks come from an air drop.</param>
    public static void Open(int rouge_show_num, int rouge_select_num, string rougeS_str, int step, Action? back_cb, bool isevent)
    {
        if (rouge_show_num <= 0 || rouge_select_num <= 0 || string.IsNullOrEmpty(rougeS_str))
        {
            back_cb?.Invoke();
            return;
        }
        var screen = Create(XGameConsts.k_rouge_ui, back_cb);
        (screen.rouge_show_num, screen.rouge_select_num, screen.rougeS_str) = (rouge_show_num, rouge_select_num, rougeS_str);
        (screen.step, screen.isevent) = (step, isevent);
        XUpdate.GameSpeed(0);
    }

    /// <summary>The label of a perk's level; the first level has none.</summary>
    public static string LevelLabel(int lv) => lv > 1 ? XLanguage.Fill(XGameTexts.k_what_lv, lv.ToString()) : "";

    protected override void Start()
    {
        ui.event_kongtou.Active = ui.mask_panel.Active = false;
        ShowRouGe([]);
        Bind(ui.shouxia_btn, OnClickAllIn);
        Bind(ui.ad_allin_btn, OnClickAdAllIn);
        Bind(ui.change_btn, OnClickAdChange);
        Bind(ui.ad_one_change_btn, OnClickAdChange);
        XGuide.instance.regClickKey("【肉鸽】全都要", ui.shouxia_btn);
        if (rouGeItems.Count >= 2) XGuide.instance.regClickKey("【肉鸽】导弹卡牌", rouGeItems[1].btn);
    }

    protected override void Update()
    {
        int redraws = XMainGame.instance.GameRouGeRefeshNum, takeAlls = XMainGame.instance.GameRouGeAllInNum;
        if (!shownCounts.Changed((redraws, takeAlls, isRedrawn))) return;
        ui.ad_allin_btn.Interactable = takeAlls > 0;
        ShowChangeBtn(redraws > 0 && !isRedrawn);
        ui.allin_text.Content = UsesLeft(takeAlls, XShuZhi.k_fight_rouge_allin_max_count);
        ui.refrsh_text.Content = ui.refrsh_text2.Content = UsesLeft(redraws, XShuZhi.k_fight_rouge_refrsh_max_count);
    }

    static string UsesLeft(int left, int limit) => XLanguage.Fill(XGameTexts.k_count_left, $"{left}/{limit}");

    void ShowChangeBtn(bool canRedraw) => ui.change_btn.Interactable = ui.ad_one_change_btn.Interactable = canRedraw;

    void ShowRouGe(IReadOnlyCollection<int> previous)
    {
        draw = new PerkDraw(rougeS_str, rouge_show_num, Battle.rouGe, Battle.LineUp(), previous);
        rouGeItems.Clear();
        Cells.Clear(ui.item_trans);
        foreach (int id in rougeS) ShowRouGeItem(XStaticMgr.instance.GetRouGe(id)!);

        var layout = ChooseLayout();
        if (layout == Layout.MidBattle && rouGeItems.Count == 0) CloseUI();         // nothing could be pressed
        else ShowUiType(layout);
    }

    void ShowRouGeItem(SRouGeTable perk)
    {
        bool hasLevels = perk.type != XStaticEnum.k_rouge_type_flash;
        int lv = hasLevels ? Battle.rouGe.GetRouGeLv(perk.id, true) + 1 : 1;
        if (XStaticMgr.instance.GetRouGeLvTable(perk.id, lv) is not { } level) return;

        var card = Cells.Add<RouGeItemUi>(ui.item_go, ui.item_trans);
        card.Node.Name = $"card_{rouGeItems.Count}";
        card.name_text.Content = XLanguage.GetText(perk.name);
        card.desc_text.Content = Numbers().Replace(XLanguage.GetText(level.intro), k_number_highlight);
        card.lv_go.Active = hasLevels;
        card.new_go.Active = lv == 1;
        card.lv_text.Content = LevelLabel(lv);
        if (hasLevels) card.bg_icon.Sprite = card.bg_sp[lv > 1 ? 1 : 0];
        XUIManager.ShowIcon(card.icon, perk.big_icon);
        Bind(card.btn, () => PickClick(card, perk.id));
        rouGeItems.Add(card);
    }

    /// <summary>Numbers and percentages outside of colour tags.</summary>
    [GeneratedRegex(@"\d+(\.\d+)?%?(?![^<]*>)")]
    private static partial Regex Numbers();

    Layout ChooseLayout()
    {
        if (isevent) return Layout.AirDrop;
        if (step == 0 && ShownSection() == 1) return Layout.PreBattle;
        if (step == 0 && SectionPlan.isEnd) return Layout.Decisive;
        return allin ? Layout.PreBattle : Layout.MidBattle;
    }

    /// <summary>0 in the zombie mode, which has no sections.</summary>
    static int ShownSection() => XMainGame.instance.IsGameZombie ? 0 : XMainFightUi.SectionProgress().Number;

    void ShowUiType(Layout layout)
    {
        bool single = layout == Layout.MidBattle, hasOthers = rouge_show_num < draw.KindsLeft;
        ui.zhanqian_buji.Active = layout is Layout.PreBattle or Layout.AirDrop;
        ui.zhanzhong_buji.Active = single;
        ui.dazhan_buji.Active = layout == Layout.Decisive;
        ui.shouxia_btn.Node.Active = !single;
        ui.change_btn.Node.Active = isevent || layout == Layout.PreBattle && hasOthers;
        ui.ad_allin_btn.Node.Active = single;
        ui.ad_one_change_btn.Node.Active = single && hasOthers;
        EnableCards(single);

        if (single) LogButton(XSdkHelper.k_position_rouge_allin);
        if (isevent || hasOthers) LogButton(XSdkHelper.k_position_rouge_change);
    }

    static void LogButton(string position) =>
        XSdkHelper.Log_button_show(position, XSdkHelper.k_position_type_rouge, XSdkHelper.k_scene_describe_unkown);

    /// <summary>Switches the component off: a card that only isn't interactable would turn grey.</summary>
    void EnableCards(bool enable)
    {
        foreach (var card in rouGeItems) card.btn.Enabled = enable;
    }

    void PickClick(RouGeItemUi card, int id)
    {
        if (isChosen) return;
        card.light_go.Active = true;
        Celebrate(() => PickClickOk(id));
    }

    void PickClickOk(int id)
    {
        Battle.rouGe.AddRouGe(id, true);
        CloseUI();
    }

    void OnClickAllIn()
    {
        if (isChosen) return;
        foreach (int id in rougeS) Battle.rouGe.AddRouGe(id, true);
        ShowAllLight();
    }

    void ShowAllLight()
    {
        foreach (var card in rouGeItems) card.light_go.Active = true;
        Celebrate(CloseUI);
    }

    void Celebrate(Action then)
    {
        isChosen = ui.mask_panel.Active = true;
        EnableCards(false);
        XUIManager.PlaySound(XGameConsts.k_rouge_saoguang);
        this.Later(then, k_light_seconds, is_realtime: true);
    }

    /// <summary>The take-all is spent whether or not the advert is watched to its end.</summary>
    void OnClickAdAllIn()
    {
        Battle.DecRouGeAllInNum();
        if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_free_guanggao)) OnClickAllIn();
        else XSdkHelper.GuangGaoReward(OnClickAllIn, XSdkHelper.k_position_rouge_allin, XSdkHelper.k_position_type_rouge);
    }

    void OnClickAdChange() => XSdkHelper.GuangGaoReward(ResetRouge, XSdkHelper.k_position_rouge_change, XSdkHelper.k_position_type_rouge);

    void ResetRouge()
    {
        if (isChosen || isRedrawn) return;
        isRedrawn = true;
        Battle.DecRouGeRefrshNum();
        ShowRouGe(draw.rougeS);
    }

    /// <summary>The speed is restored first: the callback may open the next pick, which stops the game again.</summary>
    void CloseUI()
    {
        XUpdate.GameSpeed(1);
        Close();
    }
}
