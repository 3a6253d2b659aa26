/*
 * Parses and calculates in a single pass, without building a tree. Value starts at Comparison, and
 * each level calls the next tighter one: Sum, Product, Power, then Single, which returns to
 * Comparison for brackets, arguments and placeholders. All of them share the position "at", which
 * only moves forward through Take, Next and the loops that read words and strings. Errors are
 * thrown as FormatException, which RowRule catches and reports with the line of the rule.
 */
using System.Globalization;
using System.Text;

namespace Convoy.DataTool;

/// <summary>
/// Evaluates one formula of a rule: numbers, names, + - * / % ^, comparisons, the functions below and "strings with {placeholders}".
/// Every value is a string; what is calculated is read as a number.
/// </summary>
sealed class Formula
{
    readonly string text;
    readonly Func<string, string?> valueOf;
    int at;

    Formula(string text, Func<string, string?> valueOf)
    {
        this.text = text;
        this.valueOf = valueOf;
    }

    /// <param name="valueOf">Returns the value of a name; null when it is unknown.</param>
    public static string Value(string text, Func<string, string?> valueOf)
    {
        var formula = new Formula(text, valueOf);
        string value = formula.Comparison();
        // Parsing stops at the first thing that fits no operator, so the end must be checked here:
        // "1 2" would otherwise quietly give 1.
        if (formula.Next() != '\0') throw new FormatException($"'{text[formula.at..]}' is left over after the formula");
        return value;
    }

    public static double Number(string value) =>
        double.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out double number)
            ? number : throw new FormatException($"'{value}' is not a number");

    /// <summary>To nine decimals, so that 100 * 1.1 is 110 and not slightly more, that would be rounded up.</summary>
    static string Text(double number) => Math.Round(number, 9).ToString("0.#########", CultureInfo.InvariantCulture);

    /// <summary>
    /// Two-character signs are tried before "&lt;" and "&gt;", which would otherwise take their
    /// first half. "==" compares text, not numbers: a variable holding "1.0" does not equal the
    /// literal 1. Comparisons don't chain, so a second one is left over and fails in Value.
    /// </summary>
    string Comparison()
    {
        string left = Sum();
        if (Take("==")) return left == Sum() ? "1" : "0";
        if (Take("<=")) return Number(left) <= Number(Sum()) ? "1" : "0";
        if (Take(">=")) return Number(left) >= Number(Sum()) ? "1" : "0";
        if (Take("<")) return Number(left) < Number(Sum()) ? "1" : "0";
        if (Take(">")) return Number(left) > Number(Sum()) ? "1" : "0";
        return left;
    }

    /// <summary>
    /// The loop groups from the left: 10 - 3 - 2 is 5. A lone value is returned untouched, which
    /// lets strings pass through every level.
    /// </summary>
    string Sum()
    {
        string left = Product();
        while (true)
        {
            if (Take("+")) left = Text(Number(left) + Number(Product()));
            else if (Take("-")) left = Text(Number(left) - Number(Product()));
            else return left;
        }
    }

    /// <summary>
    /// Each step is rounded to nine decimals by Text, not just the final result: 1 / 3 * 3 gives
    /// 0.999999999.
    /// </summary>
    string Product()
    {
        string left = Power();
        while (true)
        {
            if (Take("*")) left = Text(Number(left) * Number(Power()));
            else if (Take("/")) left = Text(Number(left) / Number(Power()));
            else if (Take("%")) left = Text(Number(left) % Number(Power()));
            else return left;
        }
    }

    /// <summary>
    /// The minus applies to the whole power, so -2 ^ 2 is -4. The exponent calls Power again, which
    /// groups from the right, 2 ^ 3 ^ 2 being 2 ^ 9 = 512, and allows a negative exponent.
    /// </summary>
    string Power()
    {
        if (Take("-")) return Text(-Number(Power()));
        string left = Single();
        return Take("^") ? Text(Math.Pow(Number(left), Number(Power()))) : left;
    }

    string Single()
    {
        if (Take("\"")) return Quoted();
        if (Take("("))
        {
            string inner = Comparison();
            Need(")");
            return inner;
        }
        // The failed Take calls above have already skipped the spaces, so the word starts right
        // here.
        int start = at;
        while (at < text.Length && (char.IsLetterOrDigit(text[at]) || text[at] is '_' or '.')) at++;
        string word = text[start..at];
        if (word == "") throw new FormatException($"a value is missing before '{text[at..]}'");
        if (char.IsDigit(word[0]) || word[0] == '.') return Text(Number(word));
        // Only a bracket makes a name a function, so a variable may be called "max" as well.
        if (!Take("(")) return valueOf(word) ?? throw new FormatException($"unknown variable '{word}'");

        var arguments = new List<string>();
        do arguments.Add(Comparison()); while (Take(","));
        Need(")");
        return Call(word, arguments);
    }

    /// <summary>
    /// The arguments are already calculated, so an error in the branch that "if" does not choose
    /// still fails the formula. For pick, a[0] is the place itself, so counting starts at 1:
    /// pick(2, "a", "b") gives b.
    /// </summary>
    static string Call(string name, List<string> a) => (name, a.Count) switch
    {
        ("up", 1) => Text(Math.Ceiling(Number(a[0]))),
        ("down", 1) => Text(Math.Floor(Number(a[0]))),
        ("round", 1) => Text(Math.Round(Number(a[0]), MidpointRounding.AwayFromZero)),
        ("min", 2) => Text(Math.Min(Number(a[0]), Number(a[1]))),
        ("max", 2) => Text(Math.Max(Number(a[0]), Number(a[1]))),
        ("if", 3) => a[0] is "0" or "" ? a[2] : a[1],
        ("pick", > 1) => Number(a[0]) is >= 1 and var place && place < a.Count
            ? a[(int)place]
            : throw new FormatException($"pick has no value {a[0]}"),
        _ => throw new FormatException($"there is no function '{name}' with {a.Count} arguments"),
    };

    /// <summary>
    /// The opening quote is already taken. Characters are read directly, without Next, to keep the
    /// spaces of the string. With id i1 and lv 3, "{id}_{lv}" becomes i1_3.
    /// </summary>
    string Quoted()
    {
        var result = new StringBuilder();
        while (at < text.Length && text[at] != '"')
        {
            if (text[at++] != '{') result.Append(text[at - 1]);
            else
            {
                result.Append(Comparison());
                Need("}");
            }
        }
        Need("\"");
        return result.ToString();
    }

    char Next()
    {
        while (at < text.Length && text[at] == ' ') at++;
        return at < text.Length ? text[at] : '\0';
    }

    /// <summary>
    /// On a mismatch only spaces are passed, so callers can try one sign after another.
    /// </summary>
    bool Take(string sign)
    {
        Next();
        if (string.CompareOrdinal(text, at, sign, 0, sign.Length) != 0) return false;
        at += sign.Length;
        return true;
    }

    void Need(string sign)
    {
        if (!Take(sign)) throw new FormatException($"'{sign}' is missing");
    }
}
