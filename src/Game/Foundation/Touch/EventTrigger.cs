/*
 * Holds entries that pair an event kind with callbacks; a kind is handled once an entry for it
 * exists, and OnPointer runs the matching entries in the order they were added.
 */
namespace Convoy.Game;

/// <summary>Listens for additional pointer events on an object that already has a widget.</summary>
public sealed class EventTrigger : Component, IPointerHandler
{
    public sealed class Entry(PointerEventKind kind)
    {
        public PointerEventKind Kind => kind;
        public Action<PointerEvent>? Callback;
    }

    readonly List<Entry> entries = [];

    public Entry AddEntry(PointerEventKind kind)
    {
        var entry = new Entry(kind);
        entries.Add(entry);
        return entry;
    }

    public Entry? Find(PointerEventKind kind) => entries.Find(entry => entry.Kind == kind);

    public bool Handles(PointerEventKind kind) => Find(kind) is not null;

    public void OnPointer(PointerEvent e)
    {
        // Loops over a copy, so a callback may add entries; those first hear the next event.
        foreach (var entry in entries.ToArray())
            if (entry.Kind == e.Kind) entry.Callback?.Invoke(e);
    }
}
