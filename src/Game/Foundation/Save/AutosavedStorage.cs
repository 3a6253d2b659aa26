namespace Convoy.Game;

/// <summary>A storage that saves by itself when no save has been completed for a while.</summary>
public abstract class AutosavedStorage : XSaveBase
{
    Routine? iT;

    /// <summary>Seconds of real time from one save to the next.</summary>
    protected abstract float k_save_invoke_time { get; }

    public override void Clear()
    {
        base.Clear();
        StopIntervalSave();
    }

    protected override void OnSave() => ReBeginIntervalSave();

    public void BeginIntervalSave() => iT ??= XInstance.StartInvokeAfter(OnBeginIntervalSave, k_save_invoke_time, true);

    /// <summary>Restarts the autosave timer.</summary>
    public void ReBeginIntervalSave()
    {
        if (iT is null) return;
        StopIntervalSave();
        BeginIntervalSave();
    }

    void OnBeginIntervalSave()
    {
        iT = null;
        BeginIntervalSave();
        World.BetweenFrames(TimedSave);
    }

    void TimedSave()
    {
        if (iT is null) return;                                     // the store was cleared later in that frame
        XSave.instance.beforeTimedSave?.Invoke();
        Save();
    }

    void StopIntervalSave()
    {
        XInstance.StopInvokeAfter(iT);
        iT = null;
    }
}
