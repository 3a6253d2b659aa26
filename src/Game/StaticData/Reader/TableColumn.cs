/*
 * Maps the public fields of a record class to the columns of its table file by reflection, so that
 * a row class alone defines the file layout. Of builds the column list once per type and caches
 * it; ReadRow walks that list to fill a row from a buffer. Nothing in the buffer is matched by
 * name, so reordering, adding or retyping a field changes the layout that is expected.
 */
using System.Reflection;

namespace Convoy.Game;

/// <summary>A column of a table file, described by a public field of the record class.</summary>
public sealed class TableColumn
{
    [KeptAcrossWorlds]
    static readonly Dictionary<Type, TableColumn[]> known = [];

    readonly FieldInfo info;

    TableColumn(FieldInfo info)
    {
        this.info = info;
        Width = info.GetCustomAttribute<WidthAttribute>()?.Bytes ?? 0;
        // Fails while the column list is being built, before any row is read; numeric columns keep
        // width 0.
        if (Type == typeof(string) && Width == 0) throw new InvalidOperationException($"{info.DeclaringType!.Name}.{Name} has no width");
    }

    public string Name => info.Name;
    public Type Type => info.FieldType;

    /// <summary>Size in bytes of a string column; 0 for numbers.</summary>
    public int Width { get; }

    /// <summary>In the order of the file. The first one is the key.</summary>
    public static TableColumn[] Of(Type row)
    {
        if (known.TryGetValue(row, out var columns)) return columns;
        // Inherited fields count too: SPurchasesAndroidTable declares none and gets its columns
        // from SPurchasesTable.
        var fields = row.GetFields(BindingFlags.Instance | BindingFlags.Public);
        // GetFields guarantees no order, hence the sort.
        Array.Sort(fields, (a, b) => a.MetadataToken - b.MetadataToken);          // declaration order
        // Callers share this cached array, so they must not change it.
        return known[row] = Array.ConvertAll(fields, info => new TableColumn(info));
    }

    /// <summary>
    /// Fills the given row in place and returns its boxed key, whose type is that of the first
    /// field.
    /// </summary>
    internal static object ReadRow(object row, ByteBuffer buffer)
    {
        var columns = Of(row.GetType());
        object key = columns[0].Read(buffer);
        columns[0].Set(row, key);
        for (int i = 1; i < columns.Length; i++) columns[i].Set(row, columns[i].Read(buffer));
        return key;
    }

    public object Get(object row) => info.GetValue(row)!;
    public void Set(object row, object value) => info.SetValue(row, value);

    public object Read(ByteBuffer buffer) => Type.GetTypeCode(Type) switch
    {
        TypeCode.String => buffer.ReadString(Width),
        TypeCode.Int32 => buffer.ReadInt(),
        TypeCode.Single => buffer.ReadFloat(),
        TypeCode.Int64 => buffer.ReadLong(),
        TypeCode.Byte => buffer.ReadByte(),
        TypeCode.UInt32 => buffer.ReadUInt(),
        TypeCode.Int16 => buffer.ReadShort(),
        TypeCode.UInt16 => buffer.ReadUShort(),
        _ => throw NoColumnType(),
    };

    /// <summary>
    /// Picks the format by the runtime type of the value, not by the column: an int passed for the
    /// byte column isshownum would go through WriteInt and no longer match Read.
    /// </summary>
    public void Write(ByteBuffer buffer, object value)
    {
        switch (value)
        {
            case string text: buffer.WriteString(text, Width); break;
            case int number: buffer.WriteInt(number); break;
            case float number: buffer.WriteFloat(number); break;
            case long number: buffer.WriteLong(number); break;
            case byte number: buffer.WriteByte(number); break;
            case uint number: buffer.WriteUInt(number); break;
            case short number: buffer.WriteShort(number); break;
            case ushort number: buffer.WriteUShort(number); break;
            default: throw NoColumnType();
        }
    }

    InvalidOperationException NoColumnType() => new($"{info.DeclaringType!.Name}.{Name}: no column can hold a {Type.Name}");
}
