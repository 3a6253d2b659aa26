namespace Convoy.Game;

/// <summary>Pauses and mutes the game and blocks touch while an advert runs. The player's progress is saved first.</summary>
sealed class AdvertBracket
{
    /// <summary>Seconds of real time for which the game stays paused after the advert.</summary>
    const float k_resume_after = .02f;

    static AdvertBracket? last;

    readonly XSdk sdk = XSdk.instance;
    readonly bool is_music_ban = XMusic.ban > 0, is_sound_ban = !XSound.isOn;
    XLoadingUiBase? loadui;
    bool ended;

    public AdvertBracket()
    {
        last = this;
        XPlayerController.actionBigSave();
        XUpdate.Pause();
        XMusic.ban = 1;
        XSound.OnOff(false);
        if (!is_sound_ban) XSound.PauseAllSound(true);
    }

    /// <summary>
    /// An advert is running. A second one would replace its callbacks, so that it never ended. Restarting the game clears this.
    /// </summary>
    public static bool IsTaken => last is { ended: false } running && running.sdk != null;

    public void BlockTouch() => loadui = XLoadingUiSmall.Open();

    public void End()
    {
        ended = true;
        loadui?.Close();
        XInstance.StartInvokeAfter(Resume, k_resume_after, true);               // a scene load does not drop it
        XMusic.ban = is_music_ban ? 1 : 0;
        XSound.OnOff(!is_sound_ban);
        if (!is_sound_ban) XSound.PauseAllSound(false);
    }

    /// <summary>The reward may have led to the next advert, which pauses the game again.</summary>
    static void Resume()
    {
        if (!IsTaken) XUpdate.Resume();
    }
}
