namespace Convoy.Game;

/// <summary>What every running battle has, whatever its mode: who is on the field, the perks, and whether it is over.</summary>
public abstract class BattleController : Component
{
    /// <summary>Redraws and take-alls with which the perk picks of a battle begin.</summary>
    const int k_refresh_num = 3, k_all_in_num = 1;

    /// <summary>Null while no battle scene is loaded.</summary>
    public static BattleController? Current { get; private set; }

    /// <summary>A PvP match runs beside the campaign's lane, with its own soldiers, perks and flags.</summary>
    public static bool IsOnPvp => Current != null && Current.HostsPvp;

    // In order of arrival. Searches take the first match, so the order is part of the rules.
    public readonly List<PersonUnit> goodManS = [], badManS = [];
    public readonly List<XBuildObject> buildS = [];
    public readonly List<XEventObject> eventObjS = [];

    /// <summary>Obstacles that block shots and sight.</summary>
    public readonly List<Collider> colliderS = [];

    /// <summary>The building whose fall ends the battle: the enemy's in the campaign, the player's against zombies.</summary>
    public XBuildObject? baseBuild;

    /// <summary>The enemy on which the player has called all fire.</summary>
    public XBaseObject? jiHuoObj;

    /// <summary>Parent of everything that the battle creates.</summary>
    public Node cur_container;

    public readonly XRouGeMgr rouGe = new();
    public int rouGeRefeshNum = k_refresh_num, rouGeAllInNum = k_all_in_num;

    /// <summary>Nothing fights: before the start, between sections, after the end.</summary>
    [Live] public virtual bool isOver { get; set; }

    /// <summary>The end of a section or a stage is being shown.</summary>
    [Live] public virtual bool isOverIng { get; set; }

    public bool isOverOrIng => isOver || isOverIng;

    /// <summary>Holds the camera and is moved by shakes.</summary>
    public abstract Node camshake { get; }

    /// <summary>Null before the battle starts, and during a PvP match.</summary>
    public abstract XFightBaseUi? Hud { get; }

    protected virtual bool HostsPvp => false;

    /// <summary>The soldiers or zombies of one side that take part in the current fight.</summary>
    public virtual List<PersonUnit> Soldiers(bool isGood) => isGood ? goodManS : badManS;

    protected override void Awake() => Current = this;
}
