/*
 * Start wires the buttons and switches, then builds one icon for each perk held, and reawar_items
 * keeps these so that their tooltips can be hidden together. Giving up takes two steps: OnClickYes
 * hides this screen and opens the confirm screen, whose answer closes this one through GiveUp or
 * no_cb, or shows it again. GiveUp ends the battle and picks the way out by the mode being played.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>The pause screen of a battle: the perks held, the settings, and the way to give up.</summary>
public sealed class XPauseGameUi : GameScreen<XPauseGameUi, PauseGameUi>
{
    /// <summary>Beyond these screen positions a tooltip is shifted towards the middle.</summary>
    const float k_left_edge = 76, k_right_edge = 750, k_tooltip_shift = 115;

    readonly List<PauseGameItemUi> reawar_items = [];
    Action? yes_cb, no_cb;

    /// <param name="yes_cb">The player has given up.</param>
    /// <param name="no_cb">He was asked to confirm that, and fights on.</param>
    public static Node Open(Action? yes_cb, Action? no_cb, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_pause_game_ui, back_cb);
        (screen.yes_cb, screen.no_cb) = (yes_cb, no_cb);
        return screen.Node;
    }

    protected override void Start()
    {
        InitUi();
        InitData();
        ShowAward();
    }

    void InitUi()
    {
        Bind(ui.back_btn, Close, XGameConsts.k_back);
        Bind(ui.close_btn, Close, XGameConsts.k_back);
        Bind(ui.quit_btn, OnClickYes, XGameConsts.k_small_clcik);
    }

    void InitData()
    {
        SettingSwitches.BindMusic(ui.bgm_tog, ui.bgm_tog_img, ClickWhenOn);
        SettingSwitches.BindSound(ui.clip_tog, ui.clip_tog_img, ClickWhenOn);
        SettingSwitches.BindShake(ui.zhendong_tog, ui.zhendong_tog_img, ClickWhenOn);
    }

    protected override void Update()
    {
        if (XTouch.GetMouseButtonAny()) HideTooltips();
    }

    /// <summary>
    /// Switching something off makes no click here.
    /// </summary>
    static void ClickWhenOn(bool on)
    {
        if (on) XUIManager.PlaySound(XGameConsts.k_small_clcik);
    }

    void ShowAward()
    {
        foreach (var (id, lv) in XMainGame.instance.GameRouGe?.rouGeS ?? [])
        {
            if (XStaticMgr.instance.GetRouGe(id) is not { } perk) break;
            AddPerk(perk, lv);
        }
        // Counts the icons really made, so a battle without a perk list shows the empty hint.
        ui.hint_go.Active = reawar_items.Count > 0;
        ui.empty_go.Active = reawar_items.Count == 0;
    }

    void AddPerk(SRouGeTable perk, int lv)
    {
        var item = Cells.Add<PauseGameItemUi>(ui.award_item, ui.award_trans);
        reawar_items.Add(item);
        // Only perks of the level type show their level; the description is looked up for that
        // level either way, and stays empty if the table has no row for it.
        item.item_text.Node.Active = perk.type == XStaticEnum.k_rouge_type_lv;
        item.item_text.Content = XRouGeUi.LevelLabel(lv);
        XUIManager.ShowIcon(item.item_icon, perk.small_icon);
        item.name_text.Content = XLanguage.GetText(perk.name);
        item.desc_text.Content = XStaticMgr.instance.GetRouGeLvTable(perk.id, lv) is { } level ? XLanguage.GetText(level.intro) : "";

        var press = item.btn.Add<XIPointCom>();
        press.Press_cb = () => ShowTooltip(item);
        press.PointClick = () => item.desc_go.Active = false;
    }

    /// <summary>
    /// Hides the others first, so at most one tooltip is open. An icon at x = 60 gets its tooltip
    /// moved 115 to the right, one at x = 760 gets it 115 to the left, and between the edges it
    /// stays where it is.
    /// </summary>
    void ShowTooltip(PauseGameItemUi item)
    {
        HideTooltips();
        item.desc_go.Active = true;
        float x = item.Node.Position.X;
        if (x is > k_left_edge and < k_right_edge) return;
        bool atRight = x >= k_right_edge;
        item.desc_go.LocalPosition = new Vector3(atRight ? -k_tooltip_shift : k_tooltip_shift, item.desc_go.LocalPosition.Y, 0);
        // Mirrors the picture for the left-hand side. The size comes from Y, which keeps its sign,
        // so showing the tooltip again does not flip it back.
        if (atRight) item.desc_img.Node.LocalScale = new Vector3(-1, 1, 1) * item.desc_img.Node.LocalScale.Y;
    }

    void HideTooltips()
    {
        foreach (var item in reawar_items) item.desc_go.Active = false;
    }

    void OnClickYes()
    {
        if (XFightBaseUi.RefuseInTutorial()) return;
        // Hidden, not closed, because backing out of the question must bring this screen back.
        Node.Active = false;
        XPauseGameConfirmUi.Open(() => CloseAfter(GiveUp), () => CloseAfter(no_cb), () => Node.Active = true);
    }

    void GiveUp()
    {
        // The game resumes under the fade to the lobby; the battle must not end with a result meanwhile.
        if (BattleController.Current != null) BattleController.Current.isOver = true;
        XMusic.Stop();
        if (X4XController.On4XPve) XGame.instance!.x4x.DoPveOver(XDataMgr.instance.x4x!.x4x_pve_region, false);
        else if (XGameZombie.instance != null) XMainGame.instance.ToMainZombie(null, isCut: true);
        else
        {
            // The section is reset before the lobby is opened on its chapter page; the other two
            // modes leave by their own routes and skip this.
            XChapterController.actionResetSection();
            XMainGame.instance.ToMain(null, isCut: true, XMainUi.guanka);
        }
        yes_cb?.Invoke();
    }
}
