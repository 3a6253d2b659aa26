namespace Convoy.Engine;

/// <summary>Steps all enabled agents.</summary>
static class PathAgents
{
    /// <summary>With longer steps, agents would overlap before they could react.</summary>
    const float longestStep = .04f;

    /// <summary>
    /// The per-frame budget of cells for path searches, about half a millisecond. A search that has begun always finishes.
    /// </summary>
    const int searchWork = 5000;

    static readonly List<PathAgent> all = [];
    static long workBefore;

    public static List<PathAgent> All => all;

    public static bool MaySearch => PathSearch.Work - workBefore < searchWork;

    public static void Add(PathAgent agent) => all.Add(agent);

    public static void Remove(PathAgent agent) => all.Remove(agent);

    public static void Step()
    {
        if (Time.Delta <= 0) return;
        workBefore = PathSearch.Work;
        WalkAreas.Follow();
        for (int i = 0; i < all.Count; i++) all[i].Sense(Time.Delta);
        int steps = (int)MathF.Ceiling(Time.Delta / longestStep);
        for (int step = 0; step < steps; step++)
        {
            for (int i = 0; i < all.Count; i++) all[i].ComputePreferredVelocity(Time.Delta / steps);
            for (int i = 0; i < all.Count; i++) all[i].Choose();
            for (int i = 0; i < all.Count; i++) all[i].Walk(Time.Delta / steps);
        }
    }

    public static void Reset()
    {
        all.Clear();
        WalkAreas.Reset();
    }
}
