using System.Numerics;

namespace Convoy.Game;

public sealed partial class XMainUi
{
    const float k_icon_big = 1.2f, k_icon_seconds = .15f;

    /// <param name="Template">A tab whose screen has no template yet can't be opened; "" for a tab without a screen.</param>
    /// <param name="TurnOn">Feature switch that opens the tab, and the stage that turns it on.</param>
    readonly record struct Tab(string Template, string TurnOn, string Stage, Func<bool, Node?> Open);

    static readonly Tab[] tabs =
    [
        new(XGameConsts.k_army_ui, "", "", _ => XArmyUi.Open(null)),
        new(XGameConsts.k_junying_ui, XGameConsts.k_turn_on_junying, XShuZhi.junying_unlock, _ => XJunYingUi.Open()),
        new(XGameConsts.k_main_start_ui, "", "", XMainStartUi.Open),
        new("", XGameConsts.k_turn_on_activity, XShuZhi.shop_activity, _ => null),
        new(XGameConsts.k_store_ui, XGameConsts.k_turn_on_shop, XShuZhi.shop_unlock, _ => XStoreUi.Open(null)),
    ];

    void InitTabs()
    {
        if (Refusal(option_idx) != "") option_idx = guanka;
        ui.togS[option_idx].On = true;
        for (int i = 0; i < ui.togS.Length; i++)
        {
            int tab = i;
            XTouch.onValueChanged(ui.togS[i], on =>
            {
                if (on) SwitchTo(tab, isInit: false);
            });
        }
        SwitchTo(option_idx, isInit: true);
    }

    /// <param name="isInit">Together with the frame: no sound, and the screen waits for its entrance.</param>
    void SwitchTo(int tab, bool isInit)
    {
        if (tab == cur_option_idx) return;
        string refusal = Refusal(tab);
        if (refusal != "")
        {
            XNewTipsUi.Tip(refusal);
            ui.togS[cur_option_idx].On = true;
            return;
        }
        if (cur_ui != null) cur_ui.Destroy();
        cur_option_idx = tab;
        cur_ui = tabs[tab].Open(isInit);
        if (!isInit) XUIManager.PlaySound(XGameConsts.k_page);
        for (int i = 0; i < ui.icons.Length; i++)
            Tween.Scale(ui.icons[i].Node, new Vector3(i == tab ? k_icon_big : 1), k_icon_seconds).With(Ease.OutBack).OnRealTime();
    }

    /// <summary>Why the player can't go to a tab; empty when he can.</summary>
    static string Refusal(int tab)
    {
        var (template, turnOn, stage, _) = tabs[tab];
        if (turnOn != "" && !XTurnOn.instance.IsOn(turnOn)) return XLanguage.GetText(XGameTexts.k_stage_unlock3).Replace("&", stage);
        return template == "" || XUIManager.IsMade(template) ? "" : XLanguage.GetText(XGameTexts.k_main_ui_option_lcok);
    }
}
