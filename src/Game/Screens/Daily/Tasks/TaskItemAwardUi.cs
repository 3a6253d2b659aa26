namespace Convoy.Game;

/// <summary>Widgets of one reward of a task.</summary>
public sealed class TaskItemAwardUi : Component
{
    public Image icon;
    public Text num_text;

    /// <summary>The touch area, which is also the coloured frame.</summary>
    public Image btn;

    // The description bubble.
    public Node descGo;
    public Text descName, descText;
}
