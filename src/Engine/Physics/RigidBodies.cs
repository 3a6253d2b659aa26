namespace Convoy.Engine;

/// <summary>Moves all bodies on game time, in steps short enough for a hard landing.</summary>
static class RigidBodies
{
    const float longestStep = 1 / 60f + 1e-4f;

    static readonly List<RigidBody> all = [];

    public static int Count => all.Count;

    public static RigidBody At(int index) => all[index];

    public static void Add(RigidBody body) => all.Add(body);

    public static void Remove(RigidBody body) => all.Remove(body);

    public static void Step()
    {
        if (Time.Delta <= 0) return;
        int steps = (int)MathF.Ceiling(Time.Delta / longestStep);
        for (int i = 0; i < all.Count; i++) all[i].Move(steps, Time.Delta / steps);
    }

    public static void Reset() => all.Clear();
}
