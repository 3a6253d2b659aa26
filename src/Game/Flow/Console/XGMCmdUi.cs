using System.Numerics;

namespace Convoy.Game;

/// <summary>The console's screen: a log, an input line and a history of commands. It works while the game is paused.</summary>
public sealed class XGMCmdUi : GameScreen<XGMCmdUi, GMCmdUi>
{
    /// <returns>The reply to a command.</returns>
    public delegate string CmdDel(IReadOnlyList<string> words);

    const string symbol_str = ">";

    /// <summary>Seconds of real time from a command to its reply.</summary>
    const float k_reply_after = .1f;

    string intro = "";
    CmdDel cmd_cb;
    Text cur_cmd_text;

    bool isshow_histroy => ui.history_box.Active;

    static List<string> histroy_list => GMCmdSave.instance.histroy_list;

    /// <param name="intro">The first line of the log.</param>
    public static void Open(CmdDel cmd_cb, Action? back_cb, string intro)
    {
        var console = Create(XGameConsts.k_gmd_cmd_ui, back_cb);
        (console.cmd_cb, console.intro) = (cmd_cb, intro);
    }

    protected override void Awake()
    {
        base.Awake();
        GMCmdSave.instance.Load();
    }

    /// <summary>The buttons are bound directly, so that a waiting tutorial step does not refuse them.</summary>
    protected override void Start()
    {
        ui.history_close_btn.Node.Add<GmCmdUiEvent>().down_cb = CloseHistoryBox;
        ui.history_slider_close_btn.Node.Add<GmCmdUiEvent>().down_cb = CloseHistoryBox;
        ui.drop_down_btn.Clicked += ShowHistoryBox;
        ui.send_btn.Clicked += SendCmd;
        ui.clear_btn.Clicked += ClearHistory;
        ui.back_btn.Clicked += ClickBack;
        ui.info_text.Content = intro.ReplaceLineEndings("\n");
        cur_cmd_text = CreateCmdPre(symbol_str);
        Focus();
    }

    /// <summary>Late, so that the input line has taken the characters that came in the same frame as Return.</summary>
    protected override void LateUpdate()
    {
        if (Keyboard.Pressed(Key.Return)) SendCmd();
        if (Keyboard.Held(Key.LeftShift) && Keyboard.Held(Key.Tab)) CloseHistoryBox();
    }

    public void ClickBack() => Close();

    public void SendCmd()
    {
        Focus();                                                    // Return and the send button both take the focus away
        string line = ui.inputfield.Content;
        if (line == "") return;
        ui.inputfield.Content = "";
        cur_cmd_text.Content += line;
        SaveHistroy(line);
        string reply = cmd_cb(line.Split(' '));
        this.Later(() =>
        {
            CreateCmdPre(reply);
            cur_cmd_text = CreateCmdPre(symbol_str);
        }, k_reply_after, true);
        CloseHistoryBox();
    }

    void Focus()
    {
        if (UiDispatcher.Current.Alive() is { } dispatcher) dispatcher.Selected = ui.inputfield.Node;
    }

    // The log. Its layout places the lines and grows with them.

    Text CreateCmdPre(string text)
    {
        var line = Cells.Add<Text>(ui.cmd_pre, ui.cmd_content);
        line.Content = text.ReplaceLineEndings("\n");
        ShowCmd_Content();
        return line;
    }

    void ShowCmd_Content() => ui.infoscrollrect.Normalised = Vector2.Zero;

    // The history.

    /// <summary>Opens or closes the history box.</summary>
    public void ShowHistoryBox()
    {
        ui.history_box.Active = !isshow_histroy;
        ui.history_text.LocalScale = new Vector3(1, isshow_histroy ? 1 : -1, 1);
        RefrshHistroy();
    }

    public void CloseHistoryBox()
    {
        if (isshow_histroy) ShowHistoryBox();
    }

    /// <summary>Only in memory: the stored history is replaced by the next command or deletion.</summary>
    public void ClearHistory()
    {
        histroy_list.Clear();
        RefrshHistroy();
    }

    static void SaveHistroy(string line)
    {
        histroy_list.Remove(line);
        histroy_list.Add(line);
        GMCmdSave.instance.Save();
    }

    void RefrshHistroy()
    {
        if (!isshow_histroy) return;
        Cells.Clear(ui.histroy_content);
        ui.histroy_clear.Active = histroy_list.Count > 0;
        for (int i = histroy_list.Count - 1; i >= 0; i--) AddHistoryRow(histroy_list[i]);
        ui.historyscrollrect.Normalised = Vector2.UnitY;
    }

    void AddHistoryRow(string line)
    {
        var widgets = Cells.Add<HistoryPreUi>(ui.histroy_pre, ui.histroy_content);
        widgets.info_text.Content = line;
        var row = widgets.Node.Add<XHistoryPreUi>();
        row.click_cb = () =>
        {
            ui.inputfield.Content = line;
            Focus();
        };
        row.del_cb = () =>
        {
            histroy_list.Remove(line);
            row.Node.Destroy();
            ui.histroy_clear.Active = histroy_list.Count > 0;
            GMCmdSave.instance.Save();
        };
    }
}
