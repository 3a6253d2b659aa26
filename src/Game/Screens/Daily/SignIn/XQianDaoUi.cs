/*
 * Shows the current week of the sign-in and signs the open day. Start builds the cells through
 * ShowWeek, and the cell that can be signed reports its day into qiandaoID, which both the
 * button's state and Sign rely on. Sign moves the player's sign-in on, grants the reward, saves,
 * closes the screen and then shows what was given.
 */
namespace Convoy.Game;

/// <summary>The sign-in: fourteen gifts, one a day, shown a week at a time. A missed day resets nothing.</summary>
public sealed class XQianDaoUi : GameScreen<XQianDaoUi, QianDaoUi>
{
    const string k_reason = "每日签到";
    const int k_days_in_row = 3;

    /// <summary>The day that can be signed now; -1 for none.</summary>
    int qiandaoID = -1;

    static XPlayer Player => XDataMgr.instance.player!;

    public static Node Open(Action? backCb)
    {
        var screen = Create(XGameConsts.k_qiandao_ui, backCb);
        XPlayerController.actionOnSinginOpened();
        return screen.Node;
    }

    public void OnClose() => CloseThenCallBack();

    protected override void Start()
    {
        Bind(ui.back, OnClose, XGameConsts.k_small_clcik);
        Bind(ui.qiandan, Sign, XGameConsts.k_small_clcik);
        ui.songGo.Active = XLanguage.GetSystemLanguage();
        var bar = ui.property_ui.Add<XPropertyUi>();
        bar.moenyClickCb = bar.diamondClickCb = OnClose;
        ShowWeek();
        // Must come after ShowWeek, whose cells set qiandaoID. If none reports a day, it is still
        // -1 and the button is off.
        ui.qiandan.Interactable = qiandaoID > 0;
    }

    protected override void Update()
    {
        if (Player.signin_next_id > XPlayerController.k_last_sign_day) OnClose();
    }

    void ShowWeek()
    {
        int first = XPlayerController.GetSignWeekStart(), next = Player.signin_next_id;
        // Signing moves signin_next_id on. With next at 5 and today's gift taken, today is 4,
        // which counts as signed, so no cell lights up. If it is not taken yet, today is 5 and
        // that cell reports itself.
        int today = XPlayerController.is_signin_today() ? next - 1 : next;
        Node[] rows = [ui.up, ui.center, ui.down];
        for (int i = 0; i < XPlayerController.k_sign_week_days; i++)
        {
            // With three to a row, i from 0 to 2 goes to up, 3 to 5 to center, and 6 to down.
            var row = rows[i / k_days_in_row];
            int day = first + i;
            var cell = Cells.Add(row == ui.down ? ui.item2 : ui.item, row).Add<XQianDaoItemUi>();
            cell.InitItem(day, isTaday: day == today, isSigned: day < next, 0, open => qiandaoID = open);
        }
        foreach (var part in ui.icon) part.Active = first == 1;
        foreach (var part in ui.icon1) part.Active = first > 1;
    }

    /// <summary>The day counts even if its reward is refused.</summary>
    void Sign()
    {
        // The row is looked up first, so a day without one is never signed. Any result but 0 from
        // actionSignIn stops here, before anything is logged or granted.
        if (XStaticMgr.instance.GetSignTable($"{qiandaoID}") is not { } row || XPlayerController.actionSignIn() != 0) return;
        XSdkHelper.Log_task("signin", $"{qiandaoID}", k_reason, "", 1);
        XSdkHelper.Log_sign_fulfill(qiandaoID);
        XUIManager.AwardLog(row.reward, k_reason);

        bool isGranted = XPlayerController.actionAddReward(row.reward) == 0;
        string? fragments = isGranted ? null : GrantAsFragments(row.reward);
        XPlayerController.actionBigSave();
        OnClose();
        if (isGranted) XUIManager.OpenAward(row.reward, null, null, ui.qiandan.Node);
        else if (fragments is not null) XGetAwardUi.Open(fragments, null);
    }

    /// <summary>A troop that can't be recruited comes as the fragments that recruit it. Returns their reward string, or null.</summary>
    static string? GrantAsFragments(string reward)
    {
        // The checks run from left to right, so actionSuipian is reached only for a troop with a
        // table row. A null from here means that no pop-up follows.
        if (Reward.Parse(reward) is not { Type: XStaticTypeS.k_t_arms, Id: var id }
            || XStaticMgr.instance.GetSbingzhongTable(id) is not { activate_suipian: var count }
            || XBingController.actionSuipian(id, count, true) != 0) return null;
        return new Reward(XStaticTypeS.k_t_arms_piece, id, "0", count).ToString();
    }
}
