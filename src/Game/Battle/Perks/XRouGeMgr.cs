namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The perks that each side of a battle holds: levels by perk id. A PvP battle has its own.</summary>
public sealed class XRouGeMgr
{
    OrderedMap<int, int> good = [], goodPvp = [], bad = [], badPvp = [];

    public OrderedMap<int, int> rouGeS
    {
        get => BattleController.IsOnPvp ? goodPvp : good;
        set
        {
            if (BattleController.IsOnPvp) goodPvp = value;
            else good = value;
        }
    }

    public OrderedMap<int, int> rouGeSBad
    {
        get => BattleController.IsOnPvp ? badPvp : bad;
        set
        {
            if (BattleController.IsOnPvp) badPvp = value;
            else bad = value;
        }
    }

    public void ClearRouge(bool isGood = true) => (isGood ? rouGeS : rouGeSBad).Clear();
}
