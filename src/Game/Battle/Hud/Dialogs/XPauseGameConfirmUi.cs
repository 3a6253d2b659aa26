/*
 * Open stores both answers on the screen and Start wires them to the buttons, which read them when
 * pressed; the back button closes the screen without calling either answer.
 */
namespace Convoy.Game;

/// <summary>Asks whether the player really wants to give up the battle.</summary>
public sealed class XPauseGameConfirmUi : GameScreen<XPauseGameConfirmUi, PauseGameConfirmUi>
{
    Action? yes_cb, no_cb;

    public static Node Open(Action? yes_cb, Action? no_cb, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_pause_game_confirm_ui, back_cb);
        (screen.yes_cb, screen.no_cb) = (yes_cb, no_cb);
        return screen.Node;
    }

    protected override void Start()
    {
        ui.desc_text.Content = XLanguage.GetText(XGameTexts.k_pasue_game_confirm);
        Bind(ui.back_btn, Close, XGameConsts.k_back);
        Bind(ui.no_btn, () => CloseAfter(no_cb));
        Bind(ui.yes_btn, () => CloseAfter(yes_cb));
    }
}
