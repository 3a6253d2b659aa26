namespace Convoy.Game;

/// <summary>The player's own settings. They belong to this device, not to the saved game.</summary>
public static class XSettingSave
{
    const string k_bgm = "bgm", k_sound = "sound", k_shake = "shake";

    public static bool GetBGMPlay() => IsOn(k_bgm);
    public static bool GetSoundPlay() => IsOn(k_sound);

    /// <summary>Vibration, and the shaking of the camera.</summary>
    public static bool GetSoundShake() => IsOn(k_shake);

    public static void SetBGMPlay(bool isplay) => Set(k_bgm, isplay);
    public static void SetSoundPlay(bool isplay) => Set(k_sound, isplay);
    public static void SetShake(bool isshake) => Set(k_shake, isshake);

    // Stored as "is off", so that a missing value means on.
    static bool IsOn(string key) => Prefs.GetInt(key) == 0;

    static void Set(string key, bool on)
    {
        Prefs.Set(key, on ? 0 : 1);
        Prefs.Flush();
    }
}
