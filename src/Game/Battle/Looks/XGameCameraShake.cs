namespace Convoy.Game;

/// <summary>The camera shakes of a battle; the player can switch them off in the settings.</summary>
public static class XGameCameraShake
{
    /// <summary>Shakes the camera of the running battle if the cause is in view.</summary>
    public static void ShowPosShack(Node? cause, float seconds, float strength) =>
        ShowPosShack(BattleController.Current.Alive()?.camshake, Camera.Main, cause, seconds, strength);

    public static void ShowPosShack(Node? holder, Camera? camera, Node? cause, float seconds, float strength, Action? cb = null)
    {
        if (XSettingSave.GetSoundShake()) XCameraShake.ShowPosShack(holder, camera, cause, seconds, strength, cb);
    }

    /// <summary>Shakes whatever the setting says.</summary>
    public static void ShowRotShack(Node camera, float seconds, float strength, Action? cb = null) =>
        XCameraShake.ShowRotShack(camera, seconds, strength, cb);
}
