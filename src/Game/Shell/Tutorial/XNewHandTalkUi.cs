namespace Convoy.Game;

/// <summary>A tutorial dialogue: types its lines one by one, also while the game is paused. A tap completes a line or advances.</summary>
public sealed class XNewHandTalkUi : GameScreen<XNewHandTalkUi, NewHandTalkUi>
{
    /// <summary>Where the talk box is: at the bottom, or in the middle of the screen.</summary>
    public const int k_dir_default = -1, k_dir_center = 0;

    const string colorstart = "<color=#dc1818>", colorend = "</color>";

    /// <summary>Seconds of real time before the first line, so that a stray tap does not skip it.</summary>
    const float k_first_line_after = .2f;

    string icon = "", this_name = "", talk_desc = "";
    string[] talk_str = [];
    int dir, talk_idx;
    bool is_show_gray_bg;
    XLoadingUiBase? loading;
    Tween? typing;

    /// <param name="icon">Path of the speaker's picture; empty keeps the adjutant.</param>
    /// <param name="this_name">Language key of the speaker.</param>
    /// <param name="talk_str">Language keys of the lines.</param>
    public static void Open(string icon, string this_name, string[] talk_str, Action? back_cb, int dir, bool is_show_gray_bg)
    {
        var talk = Create(XGameConsts.k_newhand_talk_ui, back_cb);
        (talk.icon, talk.this_name, talk.talk_str, talk.dir, talk.is_show_gray_bg) = (icon, this_name, talk_str, dir, is_show_gray_bg);
    }

    protected override void Awake()
    {
        base.Awake();
        loading = XLoadingUiAlpha.Open(0, false);
        loading.flag = nameof(XNewHandTalkUi);
    }

    protected override void Start()
    {
        loading?.Close();
        Bind(ui.this_btn, Advance, XGameConsts.k_small_clcik);
        ui.this_btn.Interactable = false;
        ui.talk_text.Content = "";
        if (dir == k_dir_center) ui.ui_s.SetParent(ui.center, keepWorldPose: false);
        if (!is_show_gray_bg) ui.gray_bg.Colour = Colour.Black.WithAlpha(0);
        ui.name_text.Content = XLanguage.GetText(this_name);
        XUIManager.ShowIcon(ui.icon, icon);
        this.Later(() =>
        {
            ui.this_btn.Interactable = true;
            Advance();
        }, k_first_line_after, true);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        loading?.Close();
    }

    void Advance()
    {
        typing?.Kill();
        if (ui.talk_text.Content != talk_desc) ui.talk_text.Content = talk_desc;
        else if (talk_idx < talk_str.Length) ShowLine();
        else CloseThenCallBack();
    }

    void ShowLine()
    {
        talk_desc = XLanguage.GetText(talk_str[talk_idx++]);
        int talk_len = talk_desc.Replace(colorstart, "").Replace(colorend, "").Length;
        ui.talk_text.Content = "";
        typing = Tween.Type(ui.talk_text, talk_desc, XGameConsts.talk_dt * talk_len).With(Ease.Linear).OnRealTime();
    }
}
