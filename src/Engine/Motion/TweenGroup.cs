/*
 * Plays several tweens as one. The group is stepped by Tweens like any other tween, and its Show
 * passes the group's time on to the parts through Seek, which skips their own clock, speed and
 * pause.
 */
namespace Convoy.Engine;

/// <summary>Drives other tweens by its own clock, in sequence or in parallel.</summary>
sealed class TweenGroup : Tween
{
    readonly Tween[] parts;
    readonly bool inTurn;

    public TweenGroup(Tween[] parts, bool inTurn) : base(null, 0, null, null)
    {
        (this.parts, this.inTurn) = (parts, inTurn);
        // The parts may already be in the running list; this flag makes Tweens skip and then
        // remove them, so that they are not moved twice.
        foreach (var part in parts) part.Grouped = true;
    }

    private protected override double OwnSeconds
    {
        get
        {
            double total = 0;
            foreach (var part in parts) total = inTurn ? total + part.TotalSeconds : Math.Max(total, part.TotalSeconds);
            return total;
        }
    }

    /// <summary>
    /// TrueForAll is true for an empty array, hence the test of the length.
    /// </summary>
    internal override bool IsOrphan => parts.Length > 0 && Array.TrueForAll(parts, static part => part.IsOrphan);

    internal override void Rewind()
    {
        base.Rewind();
        foreach (var part in parts) part.Rewind();
    }

    /// <summary>A long frame runs through several parts, each to its end.</summary>
    private protected override bool Show(double seconds)
    {
        bool over = true;
        for (int i = 0; i < parts.Length; i++)
        {
            over &= parts[i].Seek(seconds);
            if (!inTurn) continue;
            if (!over) return false;
            // With parts of 1 and 2 seconds, time 1.5 ends the first and gives the second .5. A
            // part killed early still uses up its time, as the next one waits while its seconds
            // are negative.
            seconds -= parts[i].TotalSeconds;
        }
        return over;
    }
}
