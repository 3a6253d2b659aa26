namespace Convoy.Game;

/// <summary>Connects switches to the saved settings for music, sound effects and camera shake.</summary>
public static class SettingSwitches
{
    /// <summary>Local x of a knob that is on; off is its negative.</summary>
    const float k_knob_x = 113.7f;

    /// <param name="changed">Runs after the setting is applied, so a click that it plays is heard exactly when sound is on.</param>
    public static void BindMusic(Toggle toggle, Image knob, Action<bool>? changed) =>
        Bind(toggle, knob, changed, XSettingSave.GetBGMPlay(), ClickSetBGM);

    /// <inheritdoc cref="BindMusic"/>
    public static void BindSound(Toggle toggle, Image knob, Action<bool>? changed) =>
        Bind(toggle, knob, changed, XSettingSave.GetSoundPlay(), ClickSetSound);

    /// <inheritdoc cref="BindMusic"/>
    public static void BindShake(Toggle toggle, Image knob, Action<bool>? changed) =>
        Bind(toggle, knob, changed, XSettingSave.GetSoundShake(), ClickSetShake);

    static void ClickSetBGM(bool on)
    {
        XMusic.ban = on ? 0 : 1;
        XSettingSave.SetBGMPlay(on);
    }

    static void ClickSetSound(bool on)
    {
        XSound.isOn = on;
        XSound.PauseAllSound(!on);
        XSettingSave.SetSoundPlay(on);
    }

    static void ClickSetShake(bool on) => XSettingSave.SetShake(on);

    static void Bind(Toggle toggle, Image knob, Action<bool>? changed, bool saved, Action<bool> apply)
    {
        toggle.On = saved;
        ShowPauseImg(knob.Node, saved);
        XTouch.onValueChanged(toggle, on =>
        {
            apply(on);
            changed?.Invoke(on);
            ShowPauseImg(knob.Node, on);
        });
    }

    static void ShowPauseImg(Node knob, bool on) => knob.LocalPosition = knob.LocalPosition with { X = on ? k_knob_x : -k_knob_x };
}
