namespace Convoy.Game;

/// <summary>One item of the player.</summary>
public sealed partial class XItem
{
    public string sid = "";
    public int lv = 1;
    public int isUnlocked;
}
