namespace Convoy.Game;

/// <summary>A platform with nothing but adverts, which are always available. Nothing registers it; it serves to try the screens.</summary>
public sealed class XSdkPlatformDemo : XSdkPlatformBase
{
    XAdUiBottomDemo? mainSceneAdUI;

    public override void Init()
    {
        Engine.Log.Info("sdkdemo 初始化 回调成功");
        XSdk.instance.OnInit();
    }

    public override void GuangGaoReward(string position) => XAdUiRewardDemo.Open(watched =>
    {
        if (watched) XSdk.instance.OnGuangGao();
        else XSdk.instance.OnGuangGaoFail();
    });

    public override void GuangGaoBannerShow()
    {
        if (mainSceneAdUI == null) mainSceneAdUI = XAdUiBottomDemo.Open();
    }

    public override void GuangGaoBannerClose()
    {
        if (mainSceneAdUI != null) mainSceneAdUI.Close();
        mainSceneAdUI = null;
    }

    public override void GuangGaoFullScreen(string position) => XAdUiScreenDemo.Open(XSdk.instance.OnGuangGaoFullScreenClosed);
}
