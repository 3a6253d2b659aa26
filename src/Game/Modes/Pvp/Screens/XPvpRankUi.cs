namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The ranking of the duels.</summary>
public sealed class XPvpRankUi : Component
{
    public static void Open(Action? back_cb) => XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_main_ui_option_lcok));
}
