/*
 * Measures effects under steady load. Prepare places the lasting ones once, and Step adds pooled
 * shots, hits and blasts before each frame.
 */
using System.Numerics;

namespace Convoy.Bench;

/// <summary>What a hard fight shows at once: 120 shots a second that all hit, 2 blasts a second, 10 auras, burning units and buildings.</summary>
public sealed class Effects : IMeasuredRun
{
    /// <summary>
    /// At 60 frames a second these make 120 shots and 2 blasts a second.
    /// </summary>
    const int shotsInFrame = 2, framesForBlast = 30;

    int frame;

    public void Prepare()
    {
        foreach (var (path,
            number) in new[] { ("effects/aura_attack", 10), ("effects/aura_attack_up", 30), ("effects/burn", 10), ("effects/build_fire", 4),
            ("effects/build_smoke", 4) })
            for (int i = 0; i < number; i++) Place(XTools.Clone($"prefabs/{path}"), i);
    }

    public void Step()
    {
        frame++;
        for (int i = 0; i < shotsInFrame; i++)
        {
            Place(XTools.ClonePoolEff("prefabs/effects/gunfire"), frame + i);
            Place(XTools.ClonePoolEff("prefabs/effects/Blood_hit"), frame + i);
        }
        if (frame % framesForBlast == 0) Place(XTools.ClonePoolEff("prefabs/effects/grenade_Explosion"), frame);
        World.Step(1f / Time.TargetFrameRate);
    }

    /// <summary>
    /// Spreads the effects over a field of 25 by 40 without random numbers: number 47 lands at x
    /// 22, z 7. A place repeats after 200 numbers.
    /// </summary>
    static void Place(Node? effect, int number) => effect!.Position = new Vector3(number % 25, 0, number % 40);
}
