namespace Convoy.Game;

/// <summary>Reads and writes a list of one element type.</summary>
public sealed class XStrAry<T>
{
    readonly string separator;
    TryParse<T>? tryParse;

    public List<T?> ary = [];

    public XStrAry(string? separator = XStrAry.k_default_separator)
    {
        this.separator = ItemText.Separator(separator, XStrAry.k_default_separator);
        Init();
    }

    /// <summary>Looks up the parser of the element type.</summary>
    public void Init() => tryParse = ItemText.Parser<T>();

    /// <summary>Only the first character of the separator splits.</summary>
    public List<T?> Read(string? str)
    {
        ary.Clear();
        if (string.IsNullOrEmpty(str)) return ary;
        foreach (string piece in str.Split(separator[0])) ary.Add(getDataFromDBField(piece, default));
        return ary;
    }

    public string Write() => string.Join(separator, ary.Select(ItemText.Write));

    public T? getDataFromDBField(string? obj, T? defaultValue)
    {
        if (string.IsNullOrEmpty(obj)) return defaultValue;
        if (tryParse is null) return (T)(object)obj;
        return tryParse(obj, out var value) ? value : defaultValue;
    }

    public string DebugStr() => ItemText.Debug(string.Join(", ", ary.Select(ItemText.Write)));
}
