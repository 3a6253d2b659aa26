/*
 * Shows a localised text with an OK button, whose click removes the screen and then runs the
 * opener's callback.
 */
namespace Convoy.Game;

/// <summary>Explains the platform's ad-tracking permission prompt before it appears.</summary>
public sealed class XAppIdfaUi : Component
{
    /// <summary>
    /// Read only on the click, so Open can set it after Add; null just closes.
    /// </summary>
    Action? cb;

    public static void Open(Action? cb) => XTools.Clone(XGameConsts.k_appidfa_ui)!.Add<XAppIdfaUi>().cb = cb;

    protected override void Start()
    {
        var ui = Node.Need<AppIdfaUi>();
        ui.desc_text.Content = XLanguage.GetText(XGameTexts.k_appidfa_desc);
        ui.ok_btn.Clicked += () =>
        {
            Node.Destroy();
            cb?.Invoke();
        };
    }
}
