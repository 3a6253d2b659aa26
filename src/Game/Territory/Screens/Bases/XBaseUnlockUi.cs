/*
 * Confirms and pays for a new base building. Open takes the price and the troops from the row of
 * level 1, and creates no screen if that row is missing. Confirm goes through
 * BaseScreens.AffordLevel to Unlock.
 */
namespace Convoy.Game;

/// <summary>Asks whether to build a base building.</summary>
public sealed class XBaseUnlockUi : GameScreen<XBaseUnlockUi, BaseUnlockUi>
{
    SBasisLvTable sbasislv;
    Action? okCb;

    /// <param name="okCb">Runs once the building is built.</param>
    /// <returns>Null for an unknown building.</returns>
    public static Node? Open(string sid, Action? okCb, Action? backCb)
    {
        if (XStaticMgr.instance.GetBasislvTable(sid, 1) is not { } level) return null;
        var screen = Create(XGameConsts.k_base_unlock_ui, backCb);
        (screen.sbasislv, screen.okCb) = (level, okCb);
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.back_btn, CloseThenCallBack, XGameConsts.k_back);
        Bind(ui.unlock_btn, Confirm, XGameConsts.k_small_clcik);
        XGuide.instance.regClickKey("【建造弹窗】建造按钮", ui.unlock_btn);
        ui.ShowLevel(sbasislv, null);
        string name = XLanguage.GetText(XStaticMgr.instance.GetBasisTable(sbasislv.basis_id)!.name);
        ui.title_text.Content = $"{XLanguage.GetText(XGameTexts.k_base_desc_unlock)}{name}?";
    }

    void Confirm() => BaseScreens.AffordLevel(Node, sbasislv.cost, XSdkHelper.k_position_base_unlock_money, Unlock);

    /// <summary>
    /// The building is unlocked while the argument is worked out, so before CloseAfter is called.
    /// Only a result of 0 passes okCb on; otherwise the screen closes without it.
    /// </summary>
    void Unlock() => CloseAfter(X4XController.actionUnlockBasis(sbasislv.basis_id) == 0 ? okCb : null);
}
