namespace Convoy.Game;

/// <summary>The flag of a stage: red while the enemy holds it, blue once it is taken, and larger on a chapter's last stage.</summary>
public sealed class MapFlagUi : Component
{
    public Node flag_red_normal, flag_blue_normal, flag_red_boss, flag_blue_boss;

    /// <summary>The ring around the current stage.</summary>
    public Node quan;

    /// <summary>The stage's number as text, or as an image where there is one.</summary>
    public Text title_text;
    public Image title_img;

    public void Show(bool isBoss, bool isTaken)
    {
        flag_red_normal.Active = !isBoss && !isTaken;
        flag_blue_normal.Active = !isBoss && isTaken;
        flag_red_boss.Active = isBoss && !isTaken;
        flag_blue_boss.Active = isBoss && isTaken;
    }

    public void Capture() => Show(isBoss: flag_red_boss.Active || flag_blue_boss.Active, isTaken: true);
}
