namespace Convoy.Game;

/// <summary>The game's access to the platform's services.</summary>
public static partial class XSdkHelper
{
    /// <summary>
    /// The id under which the player's data are saved, locally and on the backend: the platform's id, or else this install's own.
    /// </summary>
    public static string GetUserUniqueID() => XSdk.instance.GetUserUniqueID() is { Length: > 0 } id ? id : XPlayer.id;

    public static string GetDeviceID() => XSdk.instance.GetDeviceID() is { Length: > 0 } id ? id : GetUserUniqueID();

    public static void SetUserUniqueID() => XSdk.instance.SetUserUniqueID();
}
