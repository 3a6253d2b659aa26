namespace Convoy.DataTool;

/// <summary>A talent's text is given its numbers up to the last that is not 0. A placeholder beyond them would break the page.</summary>
sealed class TalentTextsFitTheirNumbers : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var talent in tables.Rows<STalentTable>())
        {
            int numbers = Array.FindLastIndex([talent.value, talent.value2, talent.value3, talent.value4, talent.value5], value => value != 0) + 1;
            for (int place = numbers; place < 5; place++)
                if (tables.Find<SLangugeTextTable>(talent.desc) is { } text && (text.chinese + text.english).Contains($"{{{place}}}"))
                    report(talent, $"the text '{talent.desc}' has the placeholder {{{place}}}, but there are {numbers} numbers");
        }
    }
}
