namespace Convoy.Game;

/// <summary>A fixed number of attribute rows. Those that are left over stay blank.</summary>
public sealed class AttrRows
{
    readonly CellList<XItemAttrUi> rows;

    public AttrRows(Node template, Node parent, int count)
    {
        rows = new(template, parent, row => row.Add<XItemAttrUi>());
        rows.Resize(count);
    }

    public int Count => rows.Count;
    public XItemAttrUi this[int index] => rows[index];

    /// <param name="id">The troop, item or vehicle; its projectile picks the icon for damage.</param>
    public void Show(string id, List<AttrLine> lines)
    {
        for (int i = 0; i < rows.Count; i++)
        {
            var (key, value, change) = i < lines.Count ? lines[i] : new AttrLine("", "");
            rows[i].Init(key == "" ? "" : XLanguage.GetText(key), key, value, id, CloseDescriptions, change);
        }
    }

    void CloseDescriptions()
    {
        for (int i = 0; i < rows.Count; i++) rows[i].CloseDesc();
    }
}
