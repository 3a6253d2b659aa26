/*
 * Ties one troop type to an AmountPicker. Init must run before PickNum or TotalNum is read,
 * because it creates the picker.
 */
namespace Convoy.Game;

/// <summary>Chooses how many free troops of one type go on a march.</summary>
public sealed class XX4XDeployItemUi : Component
{
    AmountPicker picker;

    public string Sid { get; private set; } = "";
    public int PickNum => picker.Amount;
    public int TotalNum => picker.Max;

    public void Init(string sid, int pickNum, int totalNum)
    {
        Sid = sid;
        var ui = Node.Need<X4XDeployItemUi>();
        if (XStaticMgr.instance.GetSbingzhongTable(sid) is { } troop)
        {
            XUIManager.ShowIcon(ui.icon, troop.award_icon);
            ui.nameText.Content = XLanguage.GetText(troop.name);
        }
        // The picker clamps the proposed number to 0 through totalNum, and the label reads like
        // "3/10".
        picker = new AmountPicker(ui.slider, ui.addBtn, ui.decBtn, 0, totalNum, pickNum, amount => ui.numText.Content = $"{amount}/{totalNum}");
    }
}
