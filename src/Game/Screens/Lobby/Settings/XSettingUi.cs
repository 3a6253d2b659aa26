namespace Convoy.Game;

/// <summary>The settings: music, sound and shaking, the way to the gift codes, and the platform's pages.</summary>
public sealed class XSettingUi : GameScreen<XSettingUi, SettingUi>
{
    /// <summary>Units from the middle of a switch to its knob.</summary>
    const float k_knob_x = 113.7f;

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
        BindSwitch(ui.bgm_tog, ui.bgm_tog_img, XSettingSave.GetBGMPlay(), SetMusic);
        BindSwitch(ui.clip_tog, ui.clip_tog_img, XSettingSave.GetSoundPlay(), SetSound);
        BindSwitch(ui.zhendong_tog, ui.zhendong_tog_img, XSettingSave.GetSoundShake(), SetShake);

        ui.sdk.Active = false;
        ui.uid_txt.Content = "UID:" + XSdkHelper.GetUserUniqueID();
        ui.uidGo.Active = XMainGame.instance.isGM;
    }

    static void BindSwitch(Toggle toggle, Image knob, bool isOn, Action<bool> apply)
    {
        toggle.On = isOn;
        PlaceKnob(knob, isOn);
        XTouch.onValueChanged(toggle, on =>
        {
            apply(on);
            PlaceKnob(knob, on);
        });
    }

    static void PlaceKnob(Image knob, bool isOn) => knob.Node.LocalPosition = knob.Node.LocalPosition with { X = isOn ? k_knob_x : -k_knob_x };

    static void SetMusic(bool on)
    {
        XMusic.ban = on ? 0 : 1;
        XSettingSave.SetBGMPlay(on);
    }

    static void SetSound(bool on)
    {
        XSound.isOn = on;
        XSound.PauseAllSound(!on);
        XSettingSave.SetSoundPlay(on);
        XUIManager.PlaySound(XGameConsts.k_small_clcik);            // last, so that it is heard exactly when sound is on
    }

    static void SetShake(bool on)
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        XSettingSave.SetShake(on);
    }

    void OpenGiftCode()
    {
        Node.Active = false;
        XRedeemBundilUi.Open(ShowAgain, ShowAgain);
    }

    void ShowAgain()
    {
        if (Node != null) Node.Active = true;
    }

    static void OpenUserCenter()
    {
        Log.Warning("点击了用户中心");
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
