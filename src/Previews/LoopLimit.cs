namespace Convoy.Previews;

/// <summary>Ends a bot's loop when a fault in the game keeps it from getting anywhere.</summary>
public sealed class LoopLimit(int maxRounds, string complaint)
{
    int rounds;

    /// <exception cref="InvalidOperationException">This round is one too many.</exception>
    public void Count(string detail = "")
    {
        if (++rounds > maxRounds) throw new InvalidOperationException($"{complaint} after {maxRounds} rounds {detail}".TrimEnd());
    }

    public void Reset() => rounds = 0;
}
