namespace Convoy.Game;

/// <summary>Widgets of a row of the console's history.</summary>
public sealed class HistoryPreUi : Component
{
    public Text info_text;
    public Button del_button, this_btn;
}
