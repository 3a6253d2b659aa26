namespace Convoy.Game;

/// <summary>One vehicle of the player.</summary>
public sealed partial class XZaiju
{
    public string sid = "";
    public int isShangZhen, shangzhenPosIndex = -1;     // its place in the vehicle line-up
    public int lv = 1;
    public long suipian;                                // fragments
    public int isunlock;
}
