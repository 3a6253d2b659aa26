namespace Convoy.Game;

/// <summary>What the zombie scene marks for its battle. The zombies come down the lane, towards lower z.</summary>
public sealed class XGameZombieMono : Component
{
    /// <summary>Fixed obstacles beside the lane.</summary>
    public List<Collider> colliderS = [];

    public Collider floor;

    /// <summary>Where zombies can walk; on from the first frame.</summary>
    public Node pathGraph;

    /// <summary>Sits at the origin, where every shake puts it back.</summary>
    public Node camshake;

    public XCameraControl cameraControl;
    public Node cameraBeginTrans;

    /// <summary>Where the base appears.</summary>
    public Node jidi;

    /// <summary>The soldiers' posts. Their number is the troop cap; each is reached by a spawn path.</summary>
    public Node[] soldierPosesL = [], soldierPosesR = [];

    /// <summary>Opposite corners of the area in which zombies climb out of the ground.</summary>
    public Node zombieSpawnLD, zombieSpawnRU;
}
