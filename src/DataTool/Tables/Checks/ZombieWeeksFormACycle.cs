/*
 * Checks the tables of the zombie mode one after another: the order of its weeks, the values of
 * its rules, the award bands and the rivals. Only the weeks and the bands are linked from row to
 * row; rules and rivals are judged singly, apart from the number of rivals.
 */
using System.Globalization;

namespace Convoy.DataTool;

/// <summary>The weeks of the zombie mode follow each other in a cycle, their rules have numbers, and every rank has its award.</summary>
sealed class ZombieWeeksFormACycle : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        var weeks = tables.Rows<SZombieWeekTable>().ToList();
        var seen = new HashSet<string>();
        // Walks from the lowest id along next_week_id, and stops at a missing week or at one seen
        // before, so a closed circle ends too. Weeks that the walk did not reach are reported
        // below.
        for (var week = weeks.MinBy(week => week.id, StringComparer.Ordinal); week != null && seen.Add(week.id);)
            week = tables.Find<SZombieWeekTable>(week.next_week_id);
        foreach (var week in weeks)
        {
            if (!seen.Contains(week.id)) report(week, "no other week leads to this one");
            if (week.id.Length != weeks[0].id.Length) report(week, "ids are sorted as strings, so they must have the same length");
        }
        foreach (var rule in tables.Rows<SZombieEntryTable>())
        {
            string[] values = rule.values.Split(',');
            if (!Array.TrueForAll(values, value => float.TryParse(value, CultureInfo.InvariantCulture, out float number) && number > 0))
                report(rule, "values must be numbers above 0");
            // Placeholders count from 0: two values fill {0} and {1}, so {2} is the first without
            // a value.
            if (tables.Find<SLangugeTextTable>(rule.desc) is { } text && text.chinese.Contains($"{{{values.Length}}}"))
                report(rule, $"the text '{rule.desc}' has more placeholders than there are values");
        }

        // The last row is for players outside the list. The first three places have medals of their own.
        int place = 1;
        foreach (var band in tables.Rows<SZombieRankAwardTable>().OrderBy(band => band.rank_low))
        {
            // rank_height is the first rank of a band and rank_low its last. After a band from 4
            // to 10, the next must begin at 11, so gaps and overlaps both show. Bands that begin
            // at 1, 2 or 3 hold a single rank.
            if (band.rank_height != place || band.rank_low < place || band.rank_height < 4 && band.rank_low != band.rank_height)
                report(band, $"a band must begin at rank {place}");
            place = band.rank_low + 1;
        }
        // For a list of 100 the last band ends at 101, which leaves place at 102. An empty table
        // leaves it at 1 and is not reported.
        if (place > 1 && place != XShuZhi.k_corpse_rank_max_count + 2)
            report(tables.Rows<SZombieRankAwardTable>().Last(),
                $"the last band must be {XShuZhi.k_corpse_rank_max_count + 1}, for those outside the list");

        var rivals = tables.Rows<SZombieEnemyTable>().ToList();
        if (rivals.Count is > 0 and var count && count < XShuZhi.k_corpse_rank_max_count)
            report(rivals[0], $"with fewer than {XShuZhi.k_corpse_rank_max_count} rivals, players who never fought get an award");
        foreach (var rival in rivals)
            if (rival.stage_limit_max <= rival.stage_limit_min || rival.stage_refrsh_max <= rival.stage_refrsh_min
                || rival.time_refrsh_max <= rival.time_refrsh_min)
                report(rival, "each max must be above its min, which is never reached");
    }
}
