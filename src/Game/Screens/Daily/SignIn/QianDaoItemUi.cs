namespace Convoy.Game;

/// <summary>Widgets of one day of the sign-in.</summary>
public sealed class QianDaoItemUi : Component
{
    public Image icon;

    /// <summary>Takes the place of <see cref="icon"/> for every troop but the riot guard.</summary>
    public Image? icon1;

    /// <summary>"Day 3", as a picture.</summary>
    public Image day;

    /// <summary>The reward's name and count.</summary>
    public Text value, count;

    // The description bubble.
    public Node descGo;
    public Text descName, descText;

    /// <summary>The tick of a signed day, and the highlight of the day that can be signed.</summary>
    public Node pickGo, lightGo;

    public Button btn;
}
