namespace Convoy.Game.MyNet;

/// <summary>Calls out of worker threads, where an exception would end the process and the log must not be written.</summary>
static class WorkerCallback
{
    public static void Run(Action? callback)
    {
        try { callback?.Invoke(); }
        catch (Exception fault) { FrameQueue.Post(() => Engine.Log.Error("socket callback", fault)); }
    }

    /// <summary>Writes the line in the next frame.</summary>
    public static void Log(string line) => FrameQueue.Post(() => Engine.Log.Info(line));
}
