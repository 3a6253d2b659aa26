namespace Convoy.Game;

/// <summary>The way to the platform's services.</summary>
public static partial class XSdkHelper
{
    /// <summary>Under which the player's data are saved, here and on the backend: the platform's id, or else the install's own.</summary>
    public static string GetUserUniqueID() => XSdk.instance.GetUserUniqueID() is { Length: > 0 } id ? id : XPlayer.id;

    public static string GetDeviceID() => XSdk.instance.GetDeviceID() is { Length: > 0 } id ? id : GetUserUniqueID();

    public static void SetUserUniqueID() => XSdk.instance.SetUserUniqueID();
}
