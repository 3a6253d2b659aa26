/*
 * Turns authored JSON into checked C# values for the script parsers. The readers fetch a property
 * through Value, test it, and throw the FormatException that Fault builds on a mismatch.
 * IsTextFault lets a caller tell such data errors from bugs.
 */
using System.Globalization;
using System.Text.Json;

namespace Convoy.Game;

/// <summary>Reads required values of authored JSON; an error names the key.</summary>
static class DesignJson
{
    public static string Text(this JsonElement json, string key)
    {
        var value = Value(json, key);
        return value.ValueKind == JsonValueKind.String ? value.GetString()! : throw Fault(key, "a string", value);
    }

    public static int Int(this JsonElement json, string key)
    {
        var value = Value(json, key);
        // A fraction such as 2.5 or a number beyond the int range fails too, rather than being
        // rounded or cut.
        return value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out int number) ? number : throw Fault(key, "an integer", value);
    }

    /// <summary>A number, or a string that holds one.</summary>
    public static float Float(this JsonElement json, string key)
    {
        var value = Value(json, key);
        // ToString gives 1.5 for both 1.5 and "1.5"; the invariant culture keeps the point as
        // decimal separator on every machine.
        return float.TryParse(value.ToString(), NumberStyles.Float, CultureInfo.InvariantCulture, out float number)
            ? number : throw Fault(key, "a number", value);
    }

    public static IEnumerable<JsonElement> List(this JsonElement json, string key)
    {
        var value = Value(json, key);
        return value.ValueKind == JsonValueKind.Array ? value.EnumerateArray() : throw Fault(key, "a list", value);
    }

    /// <summary>True for errors in the JSON itself; any other exception is a bug in the code.</summary>
    public static bool IsTextFault(Exception fault) => fault is JsonException or FormatException;

    static JsonElement Value(JsonElement json, string key)
    {
        // On a non-object TryGetProperty would throw InvalidOperationException, which IsTextFault
        // does not count as a data error.
        if (json.ValueKind != JsonValueKind.Object) throw new FormatException($"an object with \"{key}\" is needed, not {json.ValueKind}");
        return json.TryGetProperty(key, out var value) ? value : throw new FormatException($"\"{key}\" is missing");
    }

    static FormatException Fault(string key, string needed, JsonElement value) => new($"\"{key}\" is {value.GetRawText()}, not {needed}");
}
