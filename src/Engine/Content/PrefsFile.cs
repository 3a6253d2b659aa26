using System.Text.Json;

namespace Convoy.Engine;

/// <summary>One version of the saved values. The generation increases with each write.</summary>
sealed record PrefsFile(long Generation, Dictionary<string, object> Values)
{
    /// <summary>Null when the file is truncated or damaged. One that can't be opened throws: it may hold a good save.</summary>
    public static PrefsFile? Read(string path)
    {
        try
        {
            using var file = JsonDocument.Parse(File.ReadAllBytes(path));
            var values = new Dictionary<string, object>(StringComparer.Ordinal);
            foreach (var entry in file.RootElement.GetProperty("values").EnumerateObject())
                values[entry.Name] = entry.Value.ValueKind == JsonValueKind.Number ? entry.Value.GetInt32() : entry.Value.GetString()!;
            return new PrefsFile(file.RootElement.GetProperty("generation").GetInt64(), values);
        }
        catch (Exception fault) when (fault is JsonException or KeyNotFoundException or InvalidOperationException or FormatException)
        {
            return null;
        }
    }

    public byte[] ToBytes()
    {
        var buffer = new MemoryStream();
        using (var json = new Utf8JsonWriter(buffer, new JsonWriterOptions { Indented = true }))
        {
            json.WriteStartObject();
            json.WriteNumber("generation", Generation);
            json.WriteStartObject("values");
            foreach (var (key, value) in Values)
                if (value is int number) json.WriteNumber(key, number);
                else json.WriteString(key, (string)value);
            json.WriteEndObject();
            json.WriteEndObject();
        }
        return buffer.ToArray();
    }
}
