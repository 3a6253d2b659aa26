namespace Convoy.DataTool;

/// <summary>The sign-in has two weeks of single gifts, whose texts say how many there are: nothing else on the screen does.</summary>
sealed class SignInHasTwoWeeks : IDataCheck
{
    const int days = 14;

    public void Run(Tables tables, Action<object, string> report)
    {
        if (tables.Rows<SSignTable>().LastOrDefault() is not { } last) return;
        for (int day = 1; day <= days; day++)
        {
            if (tables.Find<SSignTable>($"{day}") is not { } row) report(last, $"day {day} is missing");
            else if (row.reward.Split(',') is not [_, _, _, var count]) report(row, "a day must give exactly one reward");
            else if (tables.Find<SLangugeTextTable>(row.desc) is { } text && (!text.chinese.Contains(count) || !text.english.Contains(count)))
                report(row, $"the text '{row.desc}' does not contain its number {count}");
            else if (tables.Find<SLangugeImageTable>(row.dayIcon) == null)
                report(row, $"dayIcon '{row.dayIcon}' has no picture in SLangugeImageData");
        }
    }
}
