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

    protected readonly TwoTrackMusic music = new();
    readonly CoughSound cough = new();

    /// <summary>Nothing fights: before the start, between sections, after the end.</summary>
    [Live] public virtual bool isOver { get; set; }

    /// <summary>The end of a section or a stage is being shown.</summary>
    [Live] public virtual bool isOverIng { get; set; }

    public bool isOverOrIng => isOver || isOverIng;

    /// <summary>Holds the camera and is moved by shakes.</summary>
    public abstract Node camshake { get; }

    /// <summary>Null before the battle starts, and during a PvP match.</summary>
    public abstract XFightBaseUi? Hud { get; }

    public int RouGeRefeshNum => rouGeRefeshNum;
    public int RouGeAllInNum => rouGeAllInNum;

    /// <summary>Null while the scene has no battle camera.</summary>
    public static XCameraControl? CameraControl => Camera.Main.Alive()?.Node.Get<XCameraControl>();

    protected virtual bool HostsPvp => false;

    /// <summary>The ids of the troops that the player can deploy, in the order of their slots.</summary>
    public abstract IEnumerable<string> LineUp();

    /// <summary>The soldiers or zombies of one side that take part in the current fight.</summary>
    public virtual List<PersonUnit> Soldiers(bool isGood) => isGood ? goodManS : badManS;

    /// <summary>Whether the collider is the ground or a fixed obstacle of the scene, at which bullets end.</summary>
    public virtual bool IsScenery(Collider collider) => false;

    protected override void Awake() => Current = this;

    /// <summary>Lists a soldier or a zombie with its side, once.</summary>
    public void AddFightObject(PersonUnit? man)
    {
        if (man == null) return;
        var side = Soldiers(man.isGood);
        if (!side.Contains(man)) side.Add(man);
    }

    /// <summary>Takes a dead soldier or zombie off its list. A PvP match keeps its dead.</summary>
    public virtual void RemoveFightObjet(PersonUnit? man)
    {
        if (man != null && !HostsPvp) Soldiers(man.isGood).Remove(man);
    }

    public void AddBuildObject(XBuildObject? build)
    {
        if (build != null) buildS.Add(build);
    }

    public void RemoveBuildObject(XBuildObject? build)
    {
        if (build == null) return;
        buildS.Remove(build);
        if (build == baseBuild) baseBuild = null;
    }

    public void AddEventObject(XEventObject? eo)
    {
        if (eo != null && !eventObjS.Contains(eo)) eventObjS.Add(eo);
    }

    public void RemoveEventObject(XEventObject? eo)
    {
        if (eo != null) eventObjS.Remove(eo);
    }

    public void DecRouGeRefrshNum() => rouGeRefeshNum = Math.Max(0, rouGeRefeshNum - 1);
    public void DecRouGeAllInNum() => rouGeAllInNum = Math.Max(0, rouGeAllInNum - 1);

    // A unit begins to cough, one stops, all stop.
    public void AddKesou() => cough.kesouCount++;
    public void RemoveKesou() => cough.kesouCount--;
    public void ClearKesou() => cough.kesouCount = 0;
}
