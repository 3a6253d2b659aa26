using System.Globalization;

namespace Convoy.Game;

/// <summary>Formats and parses the items of saved lists and dictionaries, the same on every device.</summary>
static class ItemText
{
    /// <summary>Null for strings, which are taken as they are.</summary>
    public static TryParse<T>? Parser<T>()
    {
        object? parser =
            typeof(T) == typeof(string) ? null :
            typeof(T) == typeof(int) ? (TryParse<int>)TryInt :
            typeof(T) == typeof(long) ? (TryParse<long>)TryLong :
            typeof(T) == typeof(float) ? (TryParse<float>)TryFloat :
            typeof(T) == typeof(bool) ? (TryParse<bool>)bool.TryParse :
            throw new NotSupportedException($"{typeof(T).Name} is not a supported type for saved items");
        return (TryParse<T>?)parser;
    }

    public static string Write<T>(T item) => item switch
    {
        null => "",
        0f => "0",                                                  // negative zero too
        float number => number.ToString("G7", CultureInfo.InvariantCulture),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => item.ToString()!,
    };

    /// <summary>The separator that was given, or the default.</summary>
    public static string Separator(string? given, string usual) => string.IsNullOrEmpty(given) ? usual : given;

    /// <summary>Formats a container for the log.</summary>
    public static string Debug(string items)
    {
        if (items == "") Log.Info("{  }");
        return $"{{ {items} }}";
    }

    static bool TryInt(string text, out int value) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);

    static bool TryLong(string text, out long value) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);

    /// <summary>A number out of range fails to parse; only the literal word gives infinity.</summary>
    static bool TryFloat(string text, out float value) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value)
        && (!float.IsInfinity(value) || text.Contains('y', StringComparison.OrdinalIgnoreCase));
}
