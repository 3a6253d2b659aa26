namespace Convoy.Game;

/// <summary>What a battle scene marks for its battle. The lane runs along +z, towards the enemy.</summary>
public sealed class XGameMono : Component
{
    /// <summary>Fixed obstacles beside the lane.</summary>
    public List<Collider> colliderS = [];

    /// <summary>Ground of the current piece of the map and of the next one: their distance places the next section.</summary>
    public Collider floor, next_floor;

    /// <summary>Root of the start area; it moves up the lane where a map is shorter.</summary>
    public Node beginS;

    // Where the base car and the second car start, where both drive in from between sections, and where soldiers march to.
    public Node beginTrans, beginTrans2, beginPerTrans, endTrans;

    /// <summary>Where soldiers stand at the start of a section; its scale is its size.</summary>
    public Node beginRectTrans;

    /// <summary>Where units can walk; on from the first frame.</summary>
    public Node astar;

    /// <summary>Holds the camera and is moved by shakes.</summary>
    public Node camshake;

    public XCameraControl cameraControl;

    /// <summary>View of the parked convoy, before the player starts.</summary>
    public Node cameraBeginTrans;

    // Beyond the current piece: the next one, or the end of the stage.
    public Node next_scene, scene_ending;

    /// <summary>Places of the troops that wait at the fire.</summary>
    public Node[] soldierPoseTransS = [];

    /// <summary>Holds the fire.</summary>
    public Node huodui;

    public XGamePvpMono pvp;
}
