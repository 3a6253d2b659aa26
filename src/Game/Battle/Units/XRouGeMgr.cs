namespace Convoy.Game;

/// <summary>The perks that each side of a battle holds: levels by perk id. A PvP battle has its own.</summary>
public sealed partial class XRouGeMgr
{
    OrderedMap<int, int> good = [], goodPvp = [], bad = [], badPvp = [];

    public OrderedMap<int, int> rouGeS
    {
        get => XMainGame.instance.GameIsOnPvp ? goodPvp : good;
        set
        {
            if (XMainGame.instance.GameIsOnPvp) goodPvp = value;
            else good = value;
        }
    }

    public OrderedMap<int, int> rouGeSBad
    {
        get => XMainGame.instance.GameIsOnPvp ? badPvp : bad;
        set
        {
            if (XMainGame.instance.GameIsOnPvp) badPvp = value;
            else bad = value;
        }
    }

    public void ClearRouge(bool isGood = true) => (isGood ? rouGeS : rouGeSBad).Clear();
}
