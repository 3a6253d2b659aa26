/*
 * Repeats battle actions and asserts that they allocate next to nothing on the calling thread. The
 * measuring helper first performs the action as often as it will be measured, so that one-time
 * allocations and the filling of pools stay out of the mean. Two of the tests also check that the
 * measured work really took place.
 */
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Tests;

/// <summary>What happens many times a second in a battle must not make work for the garbage collector.</summary>
public sealed class GarbageTests
{
    [Fact]
    public void A_kill_report_makes_no_garbage_and_is_still_saved()
    {
        using var game = TestGame.Enter();
        string? before = XSave.instance.GetString("achievementtcount", null);
        // Six kills are reported in all, three to warm up and three measured. The lambda itself is
        // allocated before the counting starts.
        Assert.InRange(BytesOf(() => XGameTask.on_kill_bing("21", "8", "", k_zidan_type_normal, true), 3), 0, 50);
        Assert.NotEqual(before, XSave.instance.GetKeyAndValueS()["achievementtcount"]);
    }

    [Fact]
    public void A_pooled_effect_makes_no_garbage()
    {
        using var game = TestGame.Start();
        Assert.InRange(BytesOf(() => { XTools.ClonePoolEff(XGameConsts.k_add_life); game.Run(.25f); }, 20), 0, 10);
    }

    [Fact]
    public void Shooting_reloading_healing_and_auras_make_no_garbage()
    {
        using var arena = new Arena();
        string[] troops = ["21", "8", "9", "22", "101", "104", "106", "107", "108", "109", "110", "112"];
        for (int i = 0; i < troops.Length; i++)
        {
            // So much life keeps the troops fighting for the 60 simulated seconds, 30 of warm-up
            // and 30 measured.
            Arena.Level(troops[i]).life = 1_000_000;
            for (int index = 1; index <= 5; index++) arena.Learn(troops[i], index);
            arena.Create(troops[i], true, x: i - 6, withAi: true);
            arena.Create(troops[i], false, x: i - 6, z: 6, withAi: true);
        }
        long perSecond = BytesOf(() => arena.Run(1), 30);
        // An idle battle would allocate nothing either, so the shots prove that the scene was
        // busy.
        Assert.All(arena.Battle.goodManS, soldier => Assert.True(soldier.shootCount > 10));
        Assert.InRange(perSecond / 60, 0, 50);
    }

    /// <summary>The mean of that many runs, after as many to fill the pools.</summary>
    static long BytesOf(Action step, int runs)
    {
        for (int i = 0; i < runs; i++) step();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < runs; i++) step();
        // The division drops the remainder: 19 bytes over 20 runs count as 0.
        return (GC.GetAllocatedBytesForCurrentThread() - before) / runs;
    }
}
