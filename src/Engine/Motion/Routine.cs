/*
 * Runs a coroutine one step at a time. Routines calls Advance once at the start, which stores the
 * first wait, and then asks Due in each pass before it advances again; Done makes it drop the
 * routine.
 */
namespace Convoy.Engine;

/// <summary>Handle of a running coroutine. It ends by itself, by <see cref="Stop"/>, or with its component.</summary>
public sealed class Routine
{
    internal readonly Component Owner;
    readonly IEnumerator<Wait> steps;
    Wait wait;
    double due;

    internal Routine(Component owner, IEnumerator<Wait> steps) => (Owner, this.steps) = (owner, steps);

    public bool Done { get; private set; }

    public void Stop() => Done = true;

    /// <summary>
    /// The order of the cases matters: in the end-of-frame pass only an EndOfFrame wait may
    /// continue, and the other kinds are tested in the normal pass.
    /// </summary>
    internal bool Due(bool endOfFrame) => wait.For switch
    {
        Wait.Kind.EndOfFrame => endOfFrame,
        _ when endOfFrame => false,
        Wait.Kind.GameSeconds => Time.Now >= due,
        Wait.Kind.RealSeconds => Time.RealNow >= due,
        Wait.Kind.Operation => wait.Work!.Done,
        _ => true,
    };

    internal void Advance()
    {
        try
        {
            if (!steps.MoveNext()) { Done = true; return; }
        }
        catch (Exception fault)
        {
            // A routine that throws ends here, and the others in the pass still run.
            Done = true;
            Log.Error($"routine of {Owner}", fault);
            return;
        }
        wait = steps.Current;
        due = wait.Length + (wait.For == Wait.Kind.RealSeconds ? Time.RealNow : Time.Now);
    }
}
