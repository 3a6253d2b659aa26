namespace Convoy.Game;

/// <summary>Widgets of the sign-in.</summary>
public sealed class QianDaoUi : Component
{
    /// <summary>Templates of a day, and of the wide last day of a week.</summary>
    public Node item, item2;

    /// <summary>The rows: three days, three days, the last day.</summary>
    public Node up, center, down;

    public Button back, qiandan;

    /// <summary>Shown in the first week, and in the second.</summary>
    public Node[] icon = [], icon1 = [];

    /// <summary>A stamp that reads "gift"; only shown in Chinese.</summary>
    public Node songGo;

    /// <summary>Receives the resource bar.</summary>
    public Node property_ui;
}
