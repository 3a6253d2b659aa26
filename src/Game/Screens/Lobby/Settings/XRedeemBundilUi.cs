namespace Convoy.Game;

/// <summary>Turns a typed gift code into its reward.</summary>
public sealed class XRedeemBundilUi : GameScreen<XRedeemBundilUi, RedeemBundilUi>
{
    Action? okcb;

    /// <param name="okcb">Runs when the player has seen the reward of a code.</param>
    /// <param name="backcb">Runs when he leaves without one.</param>
    public static Node Open(Action? okcb, Action? backcb)
    {
        var screen = Create(XGameConsts.k_redeem_bundil_ui, backcb);
        screen.okcb = okcb;
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.okbtn, OnClickOk, XGameConsts.k_small_clcik);
        Bind(ui.backbtn, CloseThenCallBack, XGameConsts.k_back);
        ui.inputField.Entered += _ => ui.okbtn.Click();
    }

    void OnClickOk()
    {
        string code = ui.inputField.Content;
        if (Refusal(code) is { } refusal)
        {
            XNewTipsUi.Tip(XLanguage.GetText(refusal));
            return;
        }
        string reward = XStaticMgr.instance.GetCdkeyTable(code)!.reward;
        CloseAfter(null);
        XGetAwardUi.Open(reward, () =>
        {
            okcb?.Invoke();
            Redeem(code, reward);
        });
    }

    /// <summary>The language key of the reason; null for a valid code.</summary>
    static string? Refusal(string code) => code == "" ? XGameTexts.k_cdkey_tip_null : XPlayerController.IsAddCdkey(code).ret switch
    {
        XPlayerController.k_code_valid => null,
        XPlayerController.k_code_used => XGameTexts.k_cdkey_tip_repeat,
        XPlayerController.k_code_expired => XGameTexts.k_cdkey_tip_time,
        _ => XGameTexts.k_cdkey_tip_error,
    };

    /// <summary>Grants and marks in one step, so that quitting can't burn the code. One that expired meanwhile still counts.</summary>
    static void Redeem(string code, string reward)
    {
        if (XPlayerController.IsAddCdkey(code).ret == XPlayerController.k_code_used) return;
        XPlayerController.actionAddRewardsByRewardString(reward, false);
        XPlayerController.actionAddCdKey(code);
    }
}
