namespace Convoy.Game;

/// <summary>
/// Status effects of which the most important one is current: only that one shows and calls back. A type without a priority
/// acts, but never becomes current.
/// </summary>
public abstract class RankedList<TEntry>(string[] priorities, Action<string>? onEnter, Action<string>? onLeave) : TimedList<string, TEntry>
    where TEntry : TimedEntry<string>, new()
{
    /// <summary>The current type; empty when there is none.</summary>
    public string cur { get; private set; } = "";

    public override void Update(float t)
    {
        base.Update(t);
        if (First(priorities) == cur) return;

        // The slot is emptied first and filled last, because the leave callback may kill the unit or add another effect.
        string left = cur;
        cur = "";
        if (left != "") Leave(left);
        if (cur != "") return;
        cur = First(priorities);
        if (cur != "") onEnter?.Invoke(cur);
    }

    protected virtual void Leave(string type) => onLeave?.Invoke(type);

    /// <summary>The first of these types that is running; empty when none is.</summary>
    protected string First(string[] types)
    {
        if (entries.Count == 0) return "";
        foreach (string type in types)
            if (Is(type)) return type;
        return "";
    }
}
