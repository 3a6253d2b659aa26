/*
 * Binds the settings' buttons and switches once in Start. The switches are handed to
 * SettingSwitches, the platform's pages to XSdk and XSdkHelper, and the gift code pop-up takes
 * this screen's place while it is open.
 */
namespace Convoy.Game;

/// <summary>The settings: music, sound and shaking, the gift code entry, and the platform's pages.</summary>
public sealed class XSettingUi : GameScreen<XSettingUi, SettingUi>
{
    public static Node Open(Action? back_cb) => Create(XGameConsts.k_setting_ui, back_cb).Node;

    protected override void Start()
    {
        Bind(ui.back_btn, Close, XGameConsts.k_back);
        Bind(ui.duihuanma_btn, OpenGiftCode, XGameConsts.k_small_clcik);
        Bind(ui.yinsi_btn, XSdk.instance.OpenPersonalPrivacySettingsWindow, XGameConsts.k_small_clcik);
        Bind(ui.xieyi_btn, XSdk.instance.OpenUserProtocol, XGameConsts.k_small_clcik);
        Bind(ui.fankui_btn, () => { }, XGameConsts.k_small_clcik);
        Bind(ui.user_center_btn, OpenUserCenter, XGameConsts.k_small_clcik);
        Bind(ui.call_center_btn, OpenCustomerService, XGameConsts.k_small_clcik);
        SettingSwitches.BindMusic(ui.bgm_tog, ui.bgm_tog_img, null);
        SettingSwitches.BindSound(ui.clip_tog, ui.clip_tog_img, Click);
        SettingSwitches.BindShake(ui.zhendong_tog, ui.zhendong_tog_img, Click);

        ui.sdk.Active = false;
        ui.uid_txt.Content = "UID:" + XSdkHelper.GetUserUniqueID();
        ui.uidGo.Active = XMainGame.instance.isGM;
    }

    /// <summary>
    /// Takes the new state only to fit the switches' callback; on and off sound the same.
    /// </summary>
    static void Click(bool on) => XUIManager.PlaySound(XGameConsts.k_small_clcik);

    void OpenGiftCode()
    {
        Node.Active = false;
        // The same method serves both ways out, with a reward or without, so the settings come
        // back either way.
        XRedeemBundilUi.Open(ShowAgain, ShowAgain);
    }

    void ShowAgain()
    {
        // The screen may be gone by the time the pop-up calls back.
        if (Node != null) Node.Active = true;
    }

    static void OpenUserCenter()
    {
        Log.Warning("点击了用户中心");
        // Progress is saved before control passes to the platform's page.
        XPlayerController.actionBigSave();
        XSdkHelper.OpenUserCenter();
    }

    static void OpenCustomerService()
    {
        Log.Warning("点击了客服中心");
        XPlayerController.actionBigSave();
        string name = XDataMgr.instance.player!.name;
        XSdkHelper.OpenUserFeedback([XSdkHelper.GetUserUniqueID(), name, name, "", "0", "0"]);
    }
}
