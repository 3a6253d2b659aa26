namespace Convoy.Game;

/// <summary>Widgets of the pop-up for a limited-time gift.</summary>
public sealed class StoreLimitTimeUi : Component
{
    /// <summary>The template of a reward cell, and the cells' parent.</summary>
    public Node awardItem, awardTrans;
    public Button backBtn, buyBtn;

    /// <summary>Title and picture of the hunting pack, and of the arsenal pack.</summary>
    public Node bg, bg2;
    public Text timeText;
}
