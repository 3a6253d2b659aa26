/*
 * Reduces both texts of a language row to a sorted list of their placeholders and colour tags, and
 * reports the row when the two lists differ or a text is empty.
 */
using System.Text.RegularExpressions;

namespace Convoy.DataTool;

/// <summary>Every string exists in both languages, with the same placeholders and the same colour tags.</summary>
sealed partial class BothLanguagesSayTheSame : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var row in tables.Rows<SLangugeTextTable>())
        {
            if (row.chinese == "" || row.english == "") report(row, $"'{row.id}' is missing in one language");
            else if (Places(row.chinese) is var chinese && Places(row.english) is var english && chinese != english)
                report(row, $"'{row.id}' has the placeholders '{chinese}' in Chinese and '{english}' in English");
        }
    }

    /// <summary>
    /// Sorting makes word order irrelevant, so '{1} of {0}' and '{0} of {1}' both give '{0} {1}'.
    /// Repeats are kept, so a placeholder used twice must occur twice in both.
    /// </summary>
    static string Places(string text) => string.Join(' ', Place().Matches(text).Select(match => match.Value).Order(StringComparer.Ordinal));

    [GeneratedRegex(@"&|\*|\$|\{\d\}|</?color[^>]*>")]
    private static partial Regex Place();
}
