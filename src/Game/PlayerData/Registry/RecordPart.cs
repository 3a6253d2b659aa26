namespace Convoy.Game;

/// <summary>Reads and writes a part that lies among the fields of its record: a piece of equipment, a gift pack, a rival.</summary>
public static class RecordPart
{
    /// <returns>The position after its fields.</returns>
    public static int Load(this IRecordPart part, string[] fields, int at) => RecordText.Read(fields, at, part.Fields);

    /// <summary>Appends its fields.</summary>
    public static void Save(this IRecordPart part, List<string> fields) => RecordText.Append(fields, part.Fields);
}
