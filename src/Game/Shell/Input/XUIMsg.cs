/*
 * Keeps a list of handlers per integer event type and calls them synchronously, in the order in
 * which they were added. Handlers stay referenced until they are removed, singly, by type or all
 * at once.
 */
namespace Convoy.Game.XUIFW;

/// <summary>A message bus: dispatches events to the listeners of their type.</summary>
public sealed class XUIMsg : Singelton<XUIMsg>
{
    public const int k_sys_notify_loading = 202301;

    readonly Dictionary<int, List<IXUIEventHandler>> dicHandler = [];

    public void AddEventListener(int type, IXUIEventHandler handler)
    {
        if (!dicHandler.TryGetValue(type, out var handlers)) dicHandler[type] = handlers = [];
        // Duplicates are kept: a handler added twice for a type is called twice, and
        // RemoveEventListener takes away one entry per type.
        handlers.Add(handler);
    }

    public void RemoveEventType(int type) => dicHandler.Remove(type);

    public void RemoveEventListener(IXUIEventHandler handler)
    {
        foreach (var handlers in dicHandler.Values) handlers.Remove(handler);
    }

    public void ClearEventListener()
    {
        Log.Info("清空对所有所有所有事件的监听");
        dicHandler.Clear();
    }

    public void DispachEvent(int type, params object[] data)
    {
        if (!dicHandler.TryGetValue(type, out var handlers))
        {
            Log.Info($"Did not add any IEventHandler of {type} in XUIDefines!");
            return;
        }
        // Iterates over a copy, so a handler may add or remove listeners during the call; one
        // removed meanwhile still gets this event.
        foreach (var handler in handlers.ToArray()) handler.OnEvent(type, data);
    }
}
