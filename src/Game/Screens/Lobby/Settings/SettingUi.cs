namespace Convoy.Game;

/// <summary>Widgets of the settings.</summary>
public sealed class SettingUi : Component
{
    public Button back_btn;

    /// <summary>Leads to the gift codes.</summary>
    public Button duihuanma_btn;

    // Music, sound and shaking: the switches and their knobs.
    public Toggle bgm_tog, clip_tog, zhendong_tog;
    public Image bgm_tog_img, clip_tog_img, zhendong_tog_img;

    /// <summary>Always hidden.</summary>
    public Node sdk;

    // The platform's pages: privacy, feedback, user agreement, user centre, customer service.
    public Button yinsi_btn, fankui_btn, xieyi_btn, user_center_btn, call_center_btn;

    // The player's id, in GM builds.
    public Text uid_txt;
    public Node uidGo;
}
