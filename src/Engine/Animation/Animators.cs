/*
 * Steps the animators that add themselves to Running while enabled, and logs each unknown state
 * once until Reset.
 */
namespace Convoy.Engine;

static class Animators
{
    public static readonly List<Animator> Running = [];
    static readonly HashSet<(string, string)> unknown = [];

    public static void Step()
    {
        for (int i = 0; i < Running.Count; i++) Running[i].Step(Running[i].RealTime ? Time.RealDelta : Time.Delta);
    }

    public static void ReportUnknown(Animator animator, string state)
    {
        string set = animator.Set is null ? animator.Node.PathName : $"data/{animator.Set.Path}.anim";
        // Animator.Step retries a missing DefaultState on each call, so repeats must stay silent.
        if (unknown.Add((set, state))) Log.Error($"{set} has no state '{state}'");
    }

    public static void Reset()
    {
        Running.Clear();
        unknown.Clear();
    }
}
