using System.Collections.Concurrent;

namespace Convoy.Engine;

/// <summary>Queues work from outside the frame loop (loads, web replies, window events) until the next frame.</summary>
public static class FrameQueue
{
    static readonly ConcurrentQueue<Action> waiting = [];

    /// <summary>Runs the action early in the next frame. May be called from any thread.</summary>
    public static void Post(Action action) => waiting.Enqueue(action);

    internal static void Run()
    {
        for (int count = waiting.Count; count > 0 && waiting.TryDequeue(out var action); count--)
        {
            try { action(); }
            catch (Exception fault) { Log.Error("arrival", fault); }
        }
        Scenes.Step();
    }

    internal static void Reset() => waiting.Clear();
}
