namespace Convoy.Game;

/// <summary>Widgets of the task screen. The tabs are daily, weekly and achievements.</summary>
public sealed class TaskUi : Component
{
    // The tabs, the marker of each, and their badges.
    public Toggle ruchang_tog, zhouchang_tog, lichengbei_tog;
    public Node[] togS = [];
    public Node rp_richang, rp_zhouchang, rp_lichengbei;

    // The recycling list.
    public Node scroll_go;
    public UiRect content_rt;

    /// <summary>Parent and row template of the list that does not recycle.</summary>
    public Node task_trans, task_go;

    public Button back_btn;

    /// <summary>Receives the resource bar; and the bar's money.</summary>
    public Node property_ui, moneyTrans;

    /// <summary>Blocks the list while currencies fly.</summary>
    public Node maskGo;

    /// <summary>All that is visible.</summary>
    public Node self;
}
