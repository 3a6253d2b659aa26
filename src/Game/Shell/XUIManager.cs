namespace Convoy.Game;

/// <summary>Helpers shared by all screens: UI sounds, showing rewards, and which screen is open.</summary>
public static partial class XUIManager
{
    public static void AwardLog(string rews, string logtype) => EconomyLog.Gained(rews, logtype);
    public static void DepleteLog(string awardtype, float num, string logtype) => EconomyLog.Spent(awardtype, num, logtype);

    public static bool IsAnyPopUpOn() => XLoadingMgr.Instance.isAnyLoadingOn() || XDialogMgr.Instance.isAnyDialogOn();

    /// <summary>Plays a UI sound at normal pitch, whatever the game speed.</summary>
    public static void PlaySound(string path)
    {
        var sound = XSound.Play(path);
        if (sound != null) sound.SetRealtime(true);
    }

    /// <summary>Keeps the current sprite if the new one can't be loaded.</summary>
    public static void ShowIcon(Image image, string path)
    {
        if (path != "" && Resources.Sprite(path) is { } sprite) image.Sprite = sprite;
    }
}
