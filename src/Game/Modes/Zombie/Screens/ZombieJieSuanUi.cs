namespace Convoy.Game;

/// <summary>Widgets of the result of a run.</summary>
public sealed class ZombieJieSuanUi : Component
{
    /// <summary>Shown for a run that ended at a numbered stage, with that number.</summary>
    public Node[] comGo = [];
    public XBmpNum stage_bmp;

    /// <summary>Shown for a run that reached the endless stage, with the best time and the mark of a new record.</summary>
    public Node[] endlessGo = [];
    public Text time_text;
    public Node bestTime;

    // Templates and parents of the reward cards and of the currencies.
    public Node award_item, award_trans;
    public Node zichan_item, zichan_trans;

    /// <summary>The rows that appear after the cards.</summary>
    public Node zichanGo, btnsGo;

    public Button okBtn;
}
