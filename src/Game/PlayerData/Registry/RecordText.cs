namespace Convoy.Game;

/// <summary>
/// Serialises a record as its fields joined by "|". Reading starts from a record with default values; a field that is missing or
/// invalid keeps its default, so an old or damaged save always loads.
/// </summary>
public sealed class RecordText
{
    const char k_separator = '|';

    readonly string[]? stored;                          // null while writing
    readonly List<string> written;
    int next;

    RecordText(string[]? stored, int next, List<string> written) => (this.stored, this.next, this.written) = (stored, next, written);

    public bool IsReading => stored is not null;

    /// <summary>False while reading a save older than format 0.0.2, which added fields at the end of some records.</summary>
    public bool HasTail => !IsReading || !XPlayer.IsPpVersionOld(XSave.instance.curVerOnLoad, XGameConsts.k_pp_version_value_0_0_2);

    /// <returns>False when nothing is saved under the key; the record stays as it is.</returns>
    public static bool Load(string key, IRecordPart record)
    {
        string[] fields = Stored(key);
        if (fields.Length == 0) return false;
        record.Load(fields, 0);
        return true;
    }

    public static void Save(string key, IRecordPart record) => XSave.instance.SetString(key, Write(record));

    public static string Write(IRecordPart record)
    {
        List<string> fields = [];
        record.Save(fields);
        return string.Join(k_separator, fields);
    }

    /// <summary>The fields that are saved under the key; empty when nothing is.</summary>
    public static string[] Stored(string key) =>
        XSave.instance.GetString(key, "") is { Length: > 0 } text ? text.Split(k_separator) : [];

    /// <summary>Reads the fields that <paramref name="layout"/> names, from a position on.</summary>
    /// <returns>The position after them.</returns>
    public static int Read(string[] fields, int at, Action<RecordText> layout)
    {
        var text = new RecordText(fields, at, []);
        layout(text);
        return text.next;
    }

    public static void Append(List<string> fields, Action<RecordText> layout) => layout(new RecordText(null, 0, fields));

    /// <summary>A number, a string or a bool.</summary>
    public void Field<T>(ref T value)
    {
        if (!IsReading) written.Add(ItemText.Write(value));
        else if (Next() is { } field)
        {
            if (ItemText.Parser<T>() is not { } tryParse) value = (T)(object)field;
            else if (tryParse(field, out var read)) value = read;
        }
    }

    /// <summary>A number that is clamped when it is read.</summary>
    public void Field(ref int value, int min, int max)
    {
        Field(ref value);
        if (IsReading) value = Math.Clamp(value, min, max);
    }

    /// <summary>Something that is counted or owned: never below 0, and small enough that adding to it can't overflow.</summary>
    public void Amount(ref int value) => Field(ref value, 0, Balance.k_largest_int);

    /// <inheritdoc cref="Amount(ref int)"/>
    public void Amount(ref long value)
    {
        Field(ref value);
        if (IsReading) value = Math.Clamp(value, 0, Balance.k_largest_long);
    }

    /// <inheritdoc cref="Amount(ref int)"/>
    public void Amounts(OrderedMap<int, long> amounts)
    {
        Field(amounts);
        if (!IsReading) return;
        foreach (int key in amounts.Keys.ToArray()) amounts[key] = Math.Clamp(amounts[key], 0, Balance.k_largest_long);
    }

    /// <summary>A level, or another position counted from 1. One that the tables lack is read as the nearest that they have.</summary>
    public void Level(ref int level, Func<int, object?> rowOf)
    {
        Field(ref level);
        if (!IsReading || rowOf(level) is not null) return;
        int last = 0;
        while (last < level && rowOf(last + 1) is not null) last++;
        if (last > 0 || level < 1) level = Math.Max(1, last);
    }

    public void Field<T>(List<T> list)
    {
        if (!IsReading) written.Add(XStrAry.Write(list));
        else if (Next() is { } field)
        {
            list.Clear();
            foreach (var item in XStrAry.Read<T>(field)) list.Add(item ?? (T)(object)"");
        }
    }

    /// <summary>Two fields: the keys, the values.</summary>
    public void Field<K, V>(OrderedMap<K, V> map) where K : notnull
    {
        if (!IsReading)
        {
            written.Add(XStrAry.Write([.. map.Keys]));
            written.Add(XStrAry.Write([.. map.Values]));
        }
        else if (Next() is { } keys && Next() is { } values)
        {
            var read = XStrDict.ReadKv<K, V>(keys, values);
            if (read.Count == 0 && keys != "") return;
            map.Clear();
            foreach (var (key, value) in read) map[key] = value ?? (V)(object)"";
        }
    }

    /// <summary>Numbers of troops by id or region: never below 0, and small enough that their sums can't overflow.</summary>
    public void Troops(OrderedMap<string, int> counts)
    {
        Field(counts);
        if (!IsReading) return;
        foreach (string key in counts.Keys.ToArray()) counts[key] = Math.Clamp(counts[key], 0, Balance.k_most_troops);
    }

    /// <summary>Troop ids by slot, "" for an emptied one. Slots and troops that don't exist are not read.</summary>
    public void LineUp(OrderedMap<int, string> troops)
    {
        Field(troops);
        if (!IsReading) return;
        troops.RemoveAll((slot, id) => slot is < 0 or >= XShuZhi.k_pvp_zhenrong_slot
            || id != "" && XStaticMgr.instance.GetSbingzhongTable(id) is not { type: XStaticTypeS.k_bing_type_normal });
        if (troops.Values.All(id => id == "")) troops.Clear();
    }

    /// <summary>The count, then the fields of each part.</summary>
    public void Parts<T>(List<T> parts) where T : IRecordPart, new()
    {
        int count = parts.Count;
        Field(ref count);
        if (!IsReading) foreach (var part in parts) part.Save(written);
        else
        {
            parts.Clear();
            for (; count > 0 && next < stored!.Length; count--) parts.Add(ReadPart<T>());
        }
    }

    /// <param name="key">The part's key in the map.</param>
    public void Parts<K, T>(OrderedMap<K, T> parts, Func<T, K> key) where K : notnull where T : IRecordPart, new()
    {
        List<T> list = [.. parts.Values];
        Parts(list);
        if (!IsReading) return;
        parts.Clear();
        foreach (var part in list) parts[key(part)] = part;
    }

    T ReadPart<T>() where T : IRecordPart, new()
    {
        var part = new T();
        next = part.Load(stored!, next);
        return part;
    }

    string? Next() => next < stored!.Length ? stored[next++] : null;
}
