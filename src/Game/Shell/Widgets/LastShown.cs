namespace Convoy.Game;

/// <summary>
/// The value that a widget shows, so that a screen which refreshes every frame builds a string only after a change:
/// <c>if (money.Changed(player.money)) label.Content = ...</c>. Keep it in a field that is not readonly.
/// </summary>
public struct LastShown<T>
{
    T value;
    bool hasValue;

    /// <summary>Remembers the value. True the first time, and whenever it differs from the previous one.</summary>
    public bool Changed(T current)
    {
        if (hasValue && EqualityComparer<T>.Default.Equals(value, current)) return false;
        (value, hasValue) = (current, true);
        return true;
    }

    public void Reset() => hasValue = false;
}
