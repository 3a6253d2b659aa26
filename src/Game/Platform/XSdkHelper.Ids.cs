namespace Convoy.Game;

/// <summary>The way to the platform's services.</summary>
public static partial class XSdkHelper
{
    /// <summary>Under which the player's data are saved, here and on the backend.</summary>
    public static string GetUserUniqueID() => XPlayer.id;

    public static string GetDeviceID() => GetUserUniqueID();
}
