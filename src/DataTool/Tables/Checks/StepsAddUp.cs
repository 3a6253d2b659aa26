/*
 * Compares each level and each rank with the row numbered one lower, and hands both pairs to the
 * same local check. A row without a predecessor, such as the lowest, is skipped.
 */
namespace Convoy.DataTool;

/// <summary>A level's progress bar divides by its step, which must equal the difference from the previous level.</summary>
sealed class StepsAddUp : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var level in tables.Rows<SLevelTable>())
            if (tables.Find<SLevelTable>(level.lv - 1) is { } before) Check(level, nameof(level.cur_exp), level.cur_exp, level.exp - before.exp);
        foreach (var rank in tables.Rows<SPvpLvTable>())
            if (tables.Find<SPvpLvTable>(rank.lv - 1) is { } before) Check(rank, nameof(rank.cur_point), rank.cur_point, rank.point - before.point);

        void Check(object row, string column, long step, long difference)
        {
            // Tested first, because a step of 0 would equal a difference of 0: exp 100 after exp
            // 100 is reported here even if cur_exp is 0.
            if (difference <= 0) report(row, "a level must need more than the one before");
            else if (step != difference) report(row, $"{column} must be {difference}");
        }
    }
}
