namespace Convoy.Game;

/// <summary>Widgets of the console.</summary>
public sealed class GMCmdUi : Component
{
    public InputField inputfield;
    public Button send_btn, drop_down_btn, back_btn, clear_btn;

    /// <summary>Areas around the history box that close it.</summary>
    public Button history_close_btn, history_slider_close_btn;

    public Node history_box, histroy_clear;

    /// <summary>The log and the history list, each with the template of a row.</summary>
    public Node cmd_content, cmd_pre, histroy_content, histroy_pre;

    public Text info_text;

    /// <summary>The arrow on the drop-down button.</summary>
    public Node history_text;

    public ScrollView infoscrollrect, historyscrollrect;
}
