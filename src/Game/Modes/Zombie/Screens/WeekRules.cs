namespace Convoy.Game;

/// <summary>The row of this week's rules, in the lobby and on the match screen. A tap on one explains it.</summary>
public sealed class WeekRules(Node template, Node parent)
{
    readonly CellList<SmallItemUi> cells = new(template, parent);

    public void ShowEntrys()
    {
        var tables = XStaticMgr.instance;
        if (tables.GetZombieWeekTable(XDataMgr.instance.corpse!.entry_week_id) is not { } week) return;
        var rules = XStrAry.Read(week.entry_ids).Select(tables.GetZombieEntryTable).OfType<SZombieEntryTable>().ToList();
        cells.Resize(rules.Count);
        foreach (var (i, rule) in rules.Index())
        {
            cells[i].Node.Name = $"rule_{rule.id}";
            cells[i].Show(rule.icon, XLanguage.GetText(rule.name), XStrAry.ReadValue(rule.values, XLanguage.GetText(rule.desc), ","));
            cells[i].ExplainOnTap();
        }
    }
}
