namespace Convoy.Engine;

/// <summary>The shared style: colours, panel styles and text styles by name, from data/style.sheet.</summary>
public sealed class StyleSheet
{
    /// <summary>The first word of a line, and what such a line makes. A new kind of style is one line here.</summary>
    static readonly Dictionary<string, Type> kinds = new() { ["panel"] = typeof(PanelStyle), ["text"] = typeof(TextStyle) };

    readonly Dictionary<string, Colour> colours = [];
    readonly Dictionary<(Type, string), object> styles = [];

    public Colour? Colour(string name) => colours.TryGetValue(name, out var colour) ? colour : null;
    public PanelStyle? Panel(string name) => Find<PanelStyle>(name);
    public TextStyle? Text(string name) => Find<TextStyle>(name);
    public T? Find<T>(string name) where T : class => styles.GetValueOrDefault((typeof(T), name)) as T;

    /// <summary>Lines may use colours that are above them.</summary>
    internal void Read(string text, Faults faults)
    {
        foreach (var line in LineReader.Read(text, faults))
        {
            try { ReadLine(line, report => faults.Add(line.Number, report)); }
            catch (FormatException fault) { faults.Add(line.Number, fault.Message); }
        }
    }

    void ReadLine(AuthoredLine line, Action<string> report)
    {
        if (line.Items[0].Is("colour"))
        {
            if (line.Items is not [_, { Key: { } key } item]) throw new FormatException("expected a colour, such as: colour gold = #ffd84e");
            if (!colours.TryAdd(key, ValueReader.Colour(item.Value))) report($"colour '{key}' is already defined");
            return;
        }
        if (line.Items[0].Value.Word is not { } kind || !kinds.TryGetValue(kind, out var type))
            throw new FormatException($"a line begins with colour, {string.Join(", ", kinds.Keys)}");
        if (line.Items.Count < 2 || line.Items[1].Key is not null) throw new FormatException($"expected a name after {kind}");

        string name = ValueReader.Text(line.Items[1].Value);
        object style = Activator.CreateInstance(type)!;
        Settings.Find(type, "Name")!.Set(style, name);
        ValueReader.Fill(style, line.Items.Skip(2), null, report);
        if (!styles.TryAdd((type, name), style)) report($"{kind} '{name}' is already defined");
    }
}
