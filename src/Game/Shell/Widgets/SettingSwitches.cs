namespace Convoy.Game;

/// <summary>Connects switches to the saved settings for music, sound effects and camera shake.</summary>
public static class SettingSwitches
{
    /// <summary>Local x of a knob that is on; off is its negative.</summary>
    const float k_knob_x = 113.7f;

    /// <param name="click">Plays a click when the switch is turned on.</param>
    public static void BindMusic(Toggle toggle, Image knob, bool click) => Bind(toggle, knob, click, XSettingSave.GetBGMPlay(), on =>
    {
        XMusic.ban = on ? 0 : 1;
        XSettingSave.SetBGMPlay(on);
    });

    /// <inheritdoc cref="BindMusic"/>
    public static void BindSound(Toggle toggle, Image knob, bool click) => Bind(toggle, knob, click, XSettingSave.GetSoundPlay(), on =>
    {
        XSound.isOn = on;
        XSound.PauseAllSound(!on);
        XSettingSave.SetSoundPlay(on);
    });

    /// <inheritdoc cref="BindMusic"/>
    public static void BindShake(Toggle toggle, Image knob, bool click) =>
        Bind(toggle, knob, click, XSettingSave.GetSoundShake(), XSettingSave.SetShake);

    static void Bind(Toggle toggle, Image knob, bool click, bool saved, Action<bool> apply)
    {
        toggle.On = saved;
        MoveKnob(knob.Node, saved);
        XTouch.onValueChanged(toggle, on =>
        {
            apply(on);
            if (on && click) XUIManager.PlaySound(XGameConsts.k_small_clcik);
            MoveKnob(knob.Node, on);
        });
    }

    static void MoveKnob(Node knob, bool on) => knob.LocalPosition = knob.LocalPosition with { X = on ? k_knob_x : -k_knob_x };
}
