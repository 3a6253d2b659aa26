namespace Convoy.Game;

/// <summary>What the screens share: how they sound, how rewards look and arrive, and which screen is open.</summary>
public static partial class XUIManager
{
    public static void AwardLog(string rews, string logtype) => EconomyLog.Gained(rews, logtype);
    public static void DepleteLog(string awardtype, float num, string logtype) => EconomyLog.Spent(awardtype, num, logtype);

    public static bool IsAnyPopUpOn() => XLoadingMgr.Instance.isAnyLoadingOn() || XDialogMgr.Instance.isAnyDialogOn();

    /// <summary>A sound of the interface: at its own pitch, whatever the speed of the game.</summary>
    public static void PlaySound(string path)
    {
        var sound = XSound.Play(path);
        if (sound != null) sound.SetRealtime(true);
    }

    /// <summary>A picture that can't be loaded leaves the present one.</summary>
    public static void ShowIcon(Image image, string path)
    {
        if (path != "" && Resources.Sprite(path) is { } sprite) image.Sprite = sprite;
    }
}
