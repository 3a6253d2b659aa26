namespace Convoy.Game;

/// <summary>The player has risen a level.</summary>
public sealed partial class XLvUpUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XLvUpUi? self { get; private set; }

    public static void Open(Action? back_cb)
    {
        if (XUIManager.IsMade(XGameConsts.k_lvup_ui)) XUIManager.Open<XLvUpUi>(XGameConsts.k_lvup_ui);
        else XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_main_info_title).Replace("&", $"{XDataMgr.instance.player!.lv}"));
    }
}
