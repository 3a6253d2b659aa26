namespace Convoy.Engine;

/// <summary>The errors in one authored file, in the file(line) format that editors make clickable.</summary>
sealed class Faults(string file)
{
    readonly SortedDictionary<int, List<string>> lines = [];

    public string File => file;
    public bool Any => lines.Count > 0;

    /// <summary>Reading continues after an error, so that one run shows them all.</summary>
    public void Add(int line, string text)
    {
        if (!lines.TryGetValue(line, out var texts)) lines[line] = texts = [];
        if (!texts.Contains(text)) texts.Add(text);
    }

    /// <summary>Writes them to the log in the order of the lines.</summary>
    public void Report()
    {
        foreach (var (line, texts) in lines)
            foreach (string text in texts) Log.Error($"{file}({line}): error: {text}");
    }
}
