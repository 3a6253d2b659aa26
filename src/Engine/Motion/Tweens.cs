/*
 * Keeps the tweens that are under way and moves them once a frame. RunsSince doubles as the mark
 * of being in the list, so it must be cleared on removal or the tween could not be added again.
 */
namespace Convoy.Engine;

/// <summary>All running tweens.</summary>
static class Tweens
{
    static readonly List<Tween> running = [];

    public static Tween Add(Tween tween)
    {
        if (tween.RunsSince is not null || tween.Grouped) return tween;
        tween.RunsSince = Time.Frame;
        running.Add(tween);
        return tween;
    }

    public static void Step()
    {
        int kept = 0;
        // Callbacks may add tweens during this loop; those carry the current frame number and are
        // passed over until the next one.
        for (int i = 0; i < running.Count; i++)
            if (!running[i].Grouped && running[i].RunsSince != Time.Frame) running[i].Step();
        // Closes the gaps in place, which keeps the order of the rest.
        for (int i = 0; i < running.Count; i++)
        {
            var tween = running[i];
            if (tween.Ended || tween.Grouped) tween.RunsSince = null;
            else running[kept++] = tween;
        }
        running.RemoveRange(kept, running.Count - kept);
    }

    public static void Reset()
    {
        foreach (var tween in running) tween.Kill();
        running.Clear();
    }
}
