namespace Convoy.Game;

/// <summary>One row for each resistance or weakness of a troop or a vehicle.</summary>
public sealed class ResistanceRows(Node template, Node parent)
{
    readonly CellList<XItemBingZhongKangXingUi> rows = new(template, parent, row => row.Add<XItemBingZhongKangXingUi>());

    /// <param name="id">An empty id shows no rows.</param>
    public void Show(string id)
    {
        var resistances = AttrTexts.GetKangXing(id);
        rows.Resize(resistances.Count);
        for (int i = 0; i < rows.Count; i++) rows[i].Init(resistances[i].Name.name, resistances[i].Name.spStr, resistances[i].Percent);
    }
}
