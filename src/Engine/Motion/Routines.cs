namespace Convoy.Engine;

/// <summary>All running routines, in the order in which they were started.</summary>
static class Routines
{
    static readonly List<Routine> running = [];

    /// <summary>The first step runs inside this call.</summary>
    public static Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        if (owner == null) { routine.Stop(); return routine; }
        routine.Advance();
        if (!routine.Done) running.Add(routine);
        return routine;
    }

    public static void Step() => Run(endOfFrame: false);

    public static void EndOfFrame() => Run(endOfFrame: true);

    public static void Reset() => running.Clear();

    static void Run(bool endOfFrame)
    {
        int count = running.Count;                                  // one that is started meanwhile waits for the next pass
        for (int i = 0; i < count && i < running.Count; i++)
        {
            var routine = running[i];
            if (routine.Owner == null) routine.Stop();
            if (!routine.Done && routine.Due(endOfFrame)) routine.Advance();
        }
        running.RemoveAll(static routine => routine.Done);
    }
}
