namespace Convoy.Engine;

/// <summary>All running tweens.</summary>
static class Tweens
{
    static readonly List<Tween> running = [];

    public static Tween Add(Tween tween)
    {
        if (tween.Listed || tween.Grouped) return tween;
        tween.Listed = true;
        running.Add(tween);
        return tween;
    }

    public static void Step()
    {
        int count = running.Count, kept = 0;                        // one that is started meanwhile moves in the next frame
        for (int i = 0; i < count; i++)
            if (!running[i].Grouped) running[i].Step();
        for (int i = 0; i < running.Count; i++)
        {
            var tween = running[i];
            if (tween.Ended || tween.Grouped) tween.Listed = false;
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
