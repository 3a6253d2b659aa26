/*
 * Fills one resistance row. Init finds the widgets on its first call, picks the pictures by kind
 * and sign, and writes one text both into the box that a tap opens and, where the widget exists,
 * onto the row.
 */
namespace Convoy.Game;

/// <summary>How well a unit resists one kind of damage.</summary>
public sealed class XItemBingZhongKangXingUi : Component
{
    ItemBingZhongKangXingUi? ui;

    /// <param name="key">The kind of damage.</param>
    /// <param name="percent">Below 0 for a weakness.</param>
    public void Init(string name, string key, int percent)
    {
        // Refilling a row reuses the widgets and the tap handler.
        if (ui == null) ui = Connect();
        // 25 picks the pictures ending in 1, -25 those ending in 0.
        int sign = percent > 0 ? 1 : 0;
        XUIManager.ShowIcon(ui.icon, XGameConsts.k_kangxings + key);
        XUIManager.ShowIcon(ui.icon_bg, XGameConsts.k_kangxings_bg_quality + sign);
        XLanguage.ChangeImage(ui.icon_quality, XGameTexts.k_kangxings_value_quality + sign);
        ui.desc_text.Content = $"{name} {percent}%";
        XTools.SetText(ui.desc_text1, ui.desc_text.Content);
    }

    public void CloseDesc()
    {
        if (ui != null) ui.desc_go.Active = false;
    }

    ItemBingZhongKangXingUi Connect()
    {
        var widgets = Node.Need<ItemBingZhongKangXingUi>();
        DescBubble.ShowOnTap(widgets.btn.Node, widgets.desc_go, XGameConsts.k_small_clcik);
        return widgets;
    }
}
