namespace Convoy.Game;

/// <summary>Named values in the device's preferences, outside the player's saves. They reach the disk with the game's next save.</summary>
public sealed class XPlayerLoaderBase
{
    const string k_head_base = "xpomfi_save_", k_version = "version";
    const string k_items = "|", k_inner_items = ";";

    /// <param name="version">Each version has its own set of values.</param>
    public XPlayerLoaderBase(string version)
    {
        this.version = version;
        is_version = GetString(k_version, "") == version;
    }

    public string version { get; }

    /// <summary><see cref="Save"/> has been called for this version.</summary>
    public bool is_version { get; private set; }

    public void Save()
    {
        SetString(k_version, version);
        is_version = true;
    }

    public string GetString(string name, string defaultValue) => Prefs.GetText(Key(name), defaultValue);
    public void SetString(string name, string value) => Prefs.Set(Key(name), value);

    public int GetInt(string name, int defaultValue) => Prefs.GetInt(Key(name), defaultValue);
    public void SetInt(string name, int value) => Prefs.Set(Key(name), value);

    public long GetLong(string name, long defaultValue) => new XStrAry<long>().getDataFromDBField(GetString(name, ""), defaultValue);
    public void SetLong(string name, long value) => SetString(name, ItemText.Write(value));

    /// <summary>An item that does not convert becomes the type's default.</summary>
    public List<T> GetList<T>(string name)
    {
        var reader = new XStrAry<T>();
        return [.. Pieces(GetString(name, ""), k_items).Select(item => reader.getDataFromDBField(item, default)!)];
    }

    public void SetList<T>(string name, IReadOnlyList<T> list) => SetString(name, XStrAry.Write(list, k_items));

    /// <summary>Rows of integers and strings.</summary>
    public object[][] GetArray(string name) =>
        [.. Pieces(GetString(name, ""), k_items).Select(row => Pieces(row, k_inner_items).Select(IntegerOrText).ToArray())];

    public void SetArray(string name, IEnumerable<object[]> rows) =>
        SetString(name, string.Join(k_items, rows.Select(row => string.Join(k_inner_items, row.Select(ItemText.Write)))));

    public List<object[]> GetAryAry(string name) => MakeArray(GetArray(name));
    public void SetAryAry(string name, List<object[]> rows) => SetArray(name, rows);

    public static List<T> MakeArray<T>(T[] array) => [.. array];

    string Key(string name) => $"{k_head_base}{version}_{name}";

    static string[] Pieces(string text, string separator) => text.Split(separator, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>"007" stays a string: as an integer it would not round-trip.</summary>
    static object IntegerOrText(string item) => int.TryParse(item, out int number) && ItemText.Write(number) == item ? number : item;
}
