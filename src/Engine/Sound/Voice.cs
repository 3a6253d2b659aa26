namespace Convoy.Engine;

/// <summary>One instrument of a piece and what it plays.</summary>
sealed class Voice(int line)
{
    public readonly int Line = line;
    public readonly List<SoundLayer> Layers = [];

    /// <summary>What is on each step: notes joined by "+", "x", "-" or ".".</summary>
    public readonly List<string> Steps = [];

    public float Level { get; set; } = 1;

    /// <summary>-1 left, 1 right.</summary>
    public float Pan { get; set; }

    /// <summary>Seconds from one note of a chord to the next, as a hand goes over strings.</summary>
    public float Strum { get; set; }

    public void Play(IEnumerable<Item> items, int bar, Action<string> report)
    {
        int steps = 0, number = 1;
        foreach (var item in items.Append(null))
        {
            string? word = item?.Value.Word;
            if (item is null || word == "|")
            {
                if (steps != bar) report($"bar {number} of the line has {steps} steps instead of {bar}");
                (steps, number) = (0, number + 1);
                continue;
            }
            if (item.Key is not null || word is null || !Score.IsStep(word))
                throw new FormatException($"'{item.Value}' is not a note; write a3, f#4+a4, x, - or .");
            Steps.Add(word);
            steps++;
        }
    }
}
