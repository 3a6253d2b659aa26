namespace Convoy.Game;

/// <summary>Connects switches to the saved settings for music, sound effects and camera shake.</summary>
public static class SettingSwitches
{
    /// <summary>Local x of a knob that is on; off is its negative.</summary>
    const float k_knob_x = 113.7f;

    /// <param name="changed">Runs after the setting is applied, so a click that it plays is heard exactly when sound is on.</param>
    public static void BindMusic(Toggle toggle, Image knob, Action<bool>? changed) => Bind(toggle, knob, changed, XSettingSave.GetBGMPlay(), on =>
    {
        XMusic.ban = on ? 0 : 1;
        XSettingSave.SetBGMPlay(on);
    });

    /// <inheritdoc cref="BindMusic"/>
    public static void BindSound(Toggle toggle, Image knob, Action<bool>? changed) => Bind(toggle, knob, changed, XSettingSave.GetSoundPlay(), on =>
    {
        XSound.isOn = on;
        XSound.PauseAllSound(!on);
        XSettingSave.SetSoundPlay(on);
    });

    /// <inheritdoc cref="BindMusic"/>
    public static void BindShake(Toggle toggle, Image knob, Action<bool>? changed) =>
        Bind(toggle, knob, changed, XSettingSave.GetSoundShake(), XSettingSave.SetShake);

    static void Bind(Toggle toggle, Image knob, Action<bool>? changed, bool saved, Action<bool> apply)
    {
        toggle.On = saved;
        MoveKnob(knob.Node, saved);
        XTouch.onValueChanged(toggle, on =>
        {
            apply(on);
            changed?.Invoke(on);
            MoveKnob(knob.Node, on);
        });
    }

    static void MoveKnob(Node knob, bool on) => knob.LocalPosition = knob.LocalPosition with { X = on ? k_knob_x : -k_knob_x };
}
