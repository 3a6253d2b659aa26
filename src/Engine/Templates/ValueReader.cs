/*
 * Converts written values into typed field values. Fill finds the setting for each item and passes
 * the value to Read, which chooses the conversion by the field's type. ReadList and ReadGroup call
 * Read and Fill again for what they contain, with the same scope for references. Conversions throw
 * on a bad value; Fill catches that for each item and reports it with the type and field name.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Convoy.Engine;

/// <summary>Parses an authored value into a field's type. <see cref="FormatException"/> says what does not fit.</summary>
static class ValueReader
{
    /// <param name="scope">The object whose component is filled: names after @ are looked up from there.</param>
    public static object? Read(Type type, Value value, Node? scope)
    {
        if (Nullable.GetUnderlyingType(type) is { } inner) return value.Word == "none" ? null : Read(inner, value, scope);
        // Lists and strings are tested before none: a list turns none into an empty list, and a
        // string keeps it as text.
        if (ElementType(type) is { } element) return ReadList(type, element, value, scope);
        if (type == typeof(string)) return Text(value);
        // Value types go on from here, so an enum with a member None can still be written as none.
        if (value.Word == "none" && !type.IsValueType) return null;
        if (type == typeof(bool)) return Bool(value);
        // Integer checks the range first, so the cast can't overflow.
        if (type == typeof(int)) return (int)Integer(value, int.MinValue, int.MaxValue);
        if (type == typeof(long)) return Integer(value, long.MinValue, long.MaxValue);
        if (type == typeof(float)) return Number(value);
        if (type == typeof(double)) return (double)Number(value);
        if (type.IsEnum) return Choice(type, value);
        if (type == typeof(Vector2)) return new Vector2(Numbers(value, 2));
        if (type == typeof(Vector3)) return Point(value);
        if (type == typeof(Vector4)) return new Vector4(Numbers(value, 4));
        // One number counts for all three angles: 90 becomes 90,90,90.
        if (type == typeof(Quaternion)) return Angles.FromEuler(Point(value));
        if (type == typeof(Colour)) return Colour(value);
        if (type == typeof(Node) || type.IsSubclassOf(typeof(Component))) return References.Find(type, Text(value), scope);
        if (AssetKinds.Has(type)) return AssetKinds.Read(type, Text(value));
        if (type.IsDefined(typeof(AuthoredAttribute), false)) return ReadGroup(type, value, scope);
        throw new FormatException($"a {type.Name} can't be written in a file; a plain class of our own needs [Authored]");
    }

    /// <summary>The type of the elements of an array or a list, else null.</summary>
    public static Type? ElementType(Type type) =>
        type.IsSZArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    /// <summary>Sets the fields of a component, a style or a plain class. Each error is reported separately.</summary>
    public static void Fill(object owner, IEnumerable<Item> items, Node? scope, Action<string> report)
    {
        var type = owner.GetType();
        foreach (var item in items)
        {
            // A bare word has no key, so its text is the name of the field. That form suits a
            // bool, which it sets to true.
            string name = item.Key ?? item.Value.ToString();
            if (Settings.Find(type, name) is not { } setting)
            {
                report($"{type.Name} has no field '{name}'; it has {Settings.Names(type)}");
                continue;
            }
            // Caught for each item, so the fields after a bad one are still set. A wrapped
            // exception is reported by its inner message.
            try
            {
                if (item.Key is not null) setting.Set(owner, Read(setting.Type, item.Value, scope));
                else if (setting.Type == typeof(bool)) setting.Set(owner, true);
                else report($"{type.Name}.{name} needs a value");
            }
            catch (Exception fault) { report($"{type.Name}.{name}: {(fault.InnerException ?? fault).Message}"); }
        }
    }

    /// <summary>
    /// Quotes make no difference here, unlike in Word; a group, several elements or several rows
    /// fail.
    /// </summary>
    public static string Text(Value value) =>
        value.Single is { Group: null } single ? single.Text : throw new FormatException($"'{value}' is not a single string; put it in quotes");

    public static float Number(Value value) => Number(Text(value));

    /// <summary>
    /// The invariant culture makes the dot the decimal sign on every machine. IsFinite refuses NaN
    /// and numbers too large for a float, such as 1e99, which parse as infinity.
    /// </summary>
    public static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) && float.IsFinite(number)
            ? number : throw new FormatException($"'{text}' is not a number");

    /// <summary>As many numbers as asked for, separated by commas, or two as in 96x64. A single number is used for all.</summary>
    public static float[] Numbers(Value value, int count)
    {
        if (value.Rows.Count != 1) throw new FormatException($"'{value}' has several values, expected one");
        string[] texts = [.. value.Rows[0].Select(element => element.Text)];
        // 96x64 is one element and is split into 96 and 64; where three numbers are asked for, it
        // then fails the count check. A lone 5 becomes 5,5,5.
        if (texts.Length == 1 && texts[0].Contains('x')) texts = texts[0].Split('x');
        if (texts.Length == 1) texts = [.. Enumerable.Repeat(texts[0], count)];
        if (texts.Length != count) throw new FormatException($"'{value}' has {texts.Length} numbers, expected {count}");
        return [.. texts.Select(Number)];
    }

    public static Vector3 Point(Value value) => new(Numbers(value, 3));

    /// <summary>"#ffd84e", or "$gold" of the style sheet.</summary>
    public static Colour Colour(Value value)
    {
        string text = Text(value);
        if (text.StartsWith('$'))
            return Resources.Style.Colour(text[1..]) ?? throw new FormatException($"the style sheet has no colour '{text[1..]}'");
        // The method hides the type of the same name, so the type is written with its namespace.
        return Engine.Colour.TryParse(text, out var colour) ? colour
            : throw new FormatException($"'{text}' is not a colour; write #ffd84e, or $gold for a style sheet colour");
    }

    /// <summary>The case does not matter, and words may be hyphenated: "top-left" is TopLeft.</summary>
    public static object Choice(Type type, Value value)
    {
        string text = Text(value);
        string plain = text.Replace("-", "");
        // Compares names instead of parsing the text, as Enum.Parse would also accept numbers.
        foreach (string name in Enum.GetNames(type))
            if (name.Equals(plain, StringComparison.OrdinalIgnoreCase)) return Enum.Parse(type, name);
        throw new FormatException($"'{text}' is not one of {string.Join(", ", Enum.GetNames(type))}");
    }

    static bool Bool(Value value) => Text(value) switch
    {
        "true" => true,
        "false" => false,
        var text => throw new FormatException($"'{text}' is neither true nor false"),
    };

    static long Integer(Value value, long min, long max)
    {
        string text = Text(value);
        // Takes digits after an optional sign, so 1e3 and 2.0 fail. 3000000000 parses as a long
        // but is out of range for an int and gets the same message.
        return long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number)
            && number >= min && number <= max
            ? number : throw new FormatException($"'{text}' is not an integer");
    }

    static object ReadList(Type type, Type element, Value value, Node? scope)
    {
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;
        if (value.Word != "none")
            foreach (var one in Parts(value, element))
            {
                if (one.Word is { } word && word.StartsWith('@') && word.EndsWith("/*"))
                    foreach (var found in References.FindChildren(element, word, scope)) list.Add(found);
                else list.Add(Read(element, one, scope));
            }
        // The list comes first because an array's length is not known until such wildcards are
        // resolved.
        if (!type.IsArray) return list;
        var array = Array.CreateInstance(element, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    /// <summary>Points and colours take a row each, "0,0,0; 0,0,5"; everything else is separated by commas too.</summary>
    static IEnumerable<Value> Parts(Value value, Type element)
    {
        // These types take a whole row: 0,0,0; 0,0,5 gives two Vector3 points, while 1,2; 3 gives
        // three ints. A colour is a single element, so colours in a row are separate entries.
        bool wide = element == typeof(Vector2) || element == typeof(Vector3) || element == typeof(Vector4) || element == typeof(Quaternion);
        foreach (var row in value.Rows)
            if (wide) yield return new Value([row]);
            else foreach (var one in row) yield return new Value([[one]]);
    }

    static object ReadGroup(Type type, Value value, Node? scope)
    {
        if (value.Single?.Group is not { } items) throw new FormatException($"'{value}' is not a group of fields in braces");
        object made = Activator.CreateInstance(type)!;
        // Gathers the faults of all fields into one exception, to which the outer Fill adds its
        // field name. A single fault discards the object, even if other fields were set.
        var faults = new List<string>();
        Fill(made, items, scope, faults.Add);
        return faults.Count == 0 ? made : throw new FormatException(string.Join("; ", faults));
    }
}
