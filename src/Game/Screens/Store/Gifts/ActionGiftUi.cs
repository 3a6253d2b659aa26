namespace Convoy.Game;

/// <summary>Widgets of the event's chain of gifts.</summary>
public sealed class ActionGiftUi : Component
{
    public Button backBtn;

    /// <summary>The templates of a gift and of an empty cell, their parent with two columns, and the list around it.</summary>
    public Node itemGo, itemAirGo, itemTrans, itemsGo;

    /// <summary>Shown once every gift is taken.</summary>
    public Node tipGo;

    /// <summary>The first and the last day of the event.</summary>
    public Text timeext;
}
