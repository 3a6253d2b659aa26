namespace Convoy.Game;

/// <summary>What a battle scene marks for a match, beside the lane.</summary>
public sealed class XGamePvpMono : Component
{
    /// <summary>Moved by shakes during a match.</summary>
    public Node camshake;

    /// <summary>Never driven itself: its limits and its turn are those of the camera during a match.</summary>
    public XCameraControl cameraControl;

    // Their children are the places of the soldiers on each side.
    public Node soldierGoodPoseTransS_p, soldierBadPoseTransS_p;
}
