namespace Convoy.Game;

/// <summary>Widgets of one task.</summary>
public sealed class TaskItemUi : Component
{
    public Text desc_text;

    // One of these shows the state: running, finished (claim once or twice), claimed.
    public Node slider_go, lingqu_go, dou_lingqu_go, getted_go;
    public Button lingqu_btn, dou_lingqu_btn;

    // The progress bar, its text, and what covers it when it is full.
    public Slider slider;
    public Text jindu_text;
    public Node full_slider;

    /// <summary>Template and parent of the reward icons.</summary>
    public Node award_pre, award_trans;
}
