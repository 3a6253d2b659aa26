/*
 * Asks for confirmation before a reset and shows the money and parts it returns. Start fills the
 * dialog once, and Confirm closes it with the callback from Open, which does the actual reset.
 */
namespace Convoy.Game;

/// <summary>Asks before a piece of equipment goes back to level 1, and shows what that returns.</summary>
public sealed class XArmyBingEquipResetUi : GameScreen<XArmyBingEquipResetUi, ArmyBingEquipResetUi>
{
    string id = "";
    Action? okCb;

    /// <param name="okCb">Makes the reset.</param>
    public static Node Open(string id, Action? okCb, Action? backCb)
    {
        var dialog = Create(XGameConsts.k_equip_reset_ui, backCb);
        (dialog.id, dialog.okCb) = (id, okCb);
        return dialog.Node;
    }

    protected override void Start()
    {
        Bind(ui.backBtn, Close, XGameConsts.k_back);
        Bind(ui.resetBtn, Confirm, XGameConsts.k_small_clcik);
        // The buttons are bound by now, so the dialog can be closed even if the piece is gone.
        if (EquipLook.Find(id) is not var (piece, kind)) return;
        EquipLook.Show(kind, ui.icon, ui.qualityIocn);
        EquipLook.ShowToken(kind, ui.tockicon);
        ui.lvText.Content = ArmyTexts.ShortLevel(piece.lv);
        ui.tipText.Content = XLanguage.Fill(XGameTexts.k_equip_reset_title, ArmyTexts.Plain(XShuZhi.k_reset_fanhuan_per));
        // Resets left out of the limit: 2 left of 3 reads (2/3).
        ui.numTipText.Content = XLanguage.Fill(XGameTexts.k_equip_reset_num, $"({piece.isreset}/{XShuZhi.k_reset_limit_max})");
        // A negative result is shown as 0.
        ui.moneyText.Content = RewardLook.CountText(Math.Max(0, XEquipController_zj.ResetEquipMoney(id)));
        ui.tokenText.Content = RewardLook.CountText(Math.Max(0, XEquipController_zj.ResetEquipDaiBi(id)));
    }

    void Confirm()
    {
        // The piece is looked up again at the tap. A missing one compares as false, so it gets the
        // same tip as a piece at level 1.
        if (EquipLook.Find(id)?.piece.lv > 1) CloseAfter(okCb);
        else XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_equip_reset_tip));
    }
}
