namespace Convoy.Game;

public static class XEventTriggerTools
{
    /// <summary>Adds the listener to the first entry of that kind.</summary>
    public static void AddEventTriggerListener(EventTrigger trigger, PointerEventKind kind, Action<PointerEvent> listener) =>
        (trigger.Find(kind) ?? trigger.AddEntry(kind)).Callback += listener;
}
