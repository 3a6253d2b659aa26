namespace Convoy.Game;

/// <summary>One bonus of a set, lit while enough of its pieces are worn.</summary>
public sealed class XArmyBingEquipInfoEntrysUi : Component
{
    const int k_most_values = 4;

    /// <param name="unlock">The bonus is active.</param>
    public void Set(string id, bool unlock)
    {
        var ui = Node.Need<ArmyBingEquipInfoEntrysUi>();
        ui.lightTog.On = unlock;
        if (XStaticMgr.instance.GetEquipEntryTable(id) is not { } entry) return;
        string text = XLanguage.GetText(entry.desc);
        string[] values = entry.attrs_value.Split(',');
        if (values.Length <= k_most_values) text = string.Format(text, [.. values]);
        ui.descText.Content = ArmyTexts.Coloured(unlock ? XGameColors.k_zichan_full : XGameColors.k_zichan_gray, text);
    }
}
