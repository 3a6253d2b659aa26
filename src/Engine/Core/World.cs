namespace Convoy.Engine;

/// <summary>The running game: one call makes one frame. The window and the tests are only callers of it.</summary>
public static class World
{
    static readonly List<Action> afterFrame = [];
    static bool isInFrame;

    /// <summary>Runs one frame in the fixed order that all game code may rely on.</summary>
    /// <param name="seconds">Length of the frame in real time.</param>
    /// <param name="clockSeconds">Real time that has passed, where the window clamped the frame time.</param>
    public static void Step(float seconds, float? clockSeconds = null)
    {
        isInFrame = true;
        Time.Advance(seconds, clockSeconds ?? seconds);
        Device.Advance(clockSeconds ?? seconds);

        FrameQueue.Run();

        Routines.Step();
        Tweens.Step();
        Animators.Step();
        Particles.StepAll();
        PathAgents.Step();
        RigidBodies.Step();

        Pointer.BeginFrame();
        Keyboard.BeginFrame();
        UiDispatcher.Step();

        Lifecycle.RunStarts();
        Lifecycle.RunUpdates();
        Lifecycle.RunLateUpdates();

        if (Time.Delta > 0) TriggerPass.Run();
        Routines.EndOfFrame();
        Lifecycle.RunStarts();
        Lifecycle.RunRequested();

        UiLayout.Settle();
        AudioSources.Step();
        EndFrame();
    }

    /// <summary>Runs what has waited for the end of the frame. Call it for a frame that an exception has broken off.</summary>
    public static void EndFrame()
    {
        isInFrame = false;
        while (afterFrame is [var action, ..])
        {
            afterFrame.RemoveAt(0);
            try { action(); }
            catch (Exception fault) { Log.Error("after the frame", fault); }
        }
    }

    /// <summary>
    /// Runs the action when no callback is halfway through its work: at once between frames, otherwise when this frame has ended. Equal
    /// actions of one frame run only once.
    /// </summary>
    public static void BetweenFrames(Action action)
    {
        if (!isInFrame) action();
        else if (!afterFrame.Contains(action)) afterFrame.Add(action);
    }

    /// <summary>
    /// Destroys all objects, persistent ones included, and resets every service. Singletons are then created again on demand, as their
    /// references equal null.
    /// </summary>
    public static void End()
    {
        Log.Reset();                                                // first: what the last callbacks log can still be read
        afterFrame.Clear();
        isInFrame = false;
        Scenes.Reset();
        Lifecycle.Reset();
        FrameQueue.Reset();
        Routines.Reset();
        Tweens.Reset();
        Animators.Reset();
        Particles.Reset();
        PathAgents.Reset();
        RigidBodies.Reset();
        TriggerPass.Reset();
        Pointer.Reset();
        Keyboard.Reset();
        UiDispatcher.Reset();
        AudioSources.Reset();
        Resources.Reset();
        Prefs.Reset();
        Web.Reset();
        Screen.Reset();
        Device.Reset();
        Time.Reset();
        StaticState.Restore();
    }
}
