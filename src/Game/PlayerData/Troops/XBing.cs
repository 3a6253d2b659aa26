namespace Convoy.Game;

/// <summary>One troop of the player.</summary>
public sealed partial class XBing
{
    public string sid = "";
    public int lv, suipian;                             // suipian: fragments
    public int isUnlocked, isActivated;                 // 1: it is shown and collects fragments; 1: the player has it
    public int isShangZhen, shangzhenPosIndex = -1;     // its place in the main line-up
    public readonly OrderedMap<int, string> equips = [];    // uids of the worn pieces by their slot, 1 to 4
    public readonly List<int> activedTalents = [];
}
