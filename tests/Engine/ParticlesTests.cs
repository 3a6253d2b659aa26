/*
 * Checks how many particles live at a given time, and how effects react to stopping, paused time,
 * reactivation and scale. Make gives an effect a life of half a second, so the expected counts
 * follow from rate and time, with a small margin for frame borders.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class ParticlesTests
{
    static Particles Make(Node node, float rate, int burst, bool loop)
    {
        var effect = node.Add<Particles>();
        (effect.Rate, effect.Burst, effect.Loop, effect.Life) = (rate, burst, loop, new Vector2(.5f));
        return effect;
    }

    [Fact]
    public void A_one_shot_effect_ends_and_restarts_when_its_object_is_activated_again()
    {
        using var game = TestGame.Start();
        var node = new Node("blast");
        var effect = Make(node, 0, 8, loop: false);
        for (int round = 0; round < 2; round++)
        {
            game.Step();
            Assert.Equal(8, effect.Pieces.Length);
            // Longer than the life of .5, so the burst is over. Switching the node off and on must
            // then bring a new burst of 8 without any other call.
            game.Run(1.2f);
            Assert.False(effect.IsAlive);
            node.Active = false;
            node.Active = true;
        }
    }

    [Fact]
    public void Stopping_a_tree_lets_live_particles_finish()
    {
        using var game = TestGame.Start();
        var root = new Node("fire");
        var effect = Make(new Node("smoke", root), 60, 0, loop: true);
        game.Run(1);
        Assert.InRange(effect.Pieces.Length, 28, 32);           // 60 a second, each half a second long
        Particles.Stop(root);
        game.Run(.25f);
        // Nothing new is born after the stop, so a quarter second later about half of the 30 are
        // left, and .3 more outlasts the youngest.
        Assert.InRange(effect.Pieces.Length, 13, 17);
        game.Run(.3f);
        Assert.False(effect.IsAlive);
    }

    [Fact]
    public void Paused_game_time_holds_an_effect_unless_it_runs_on_real_time()
    {
        using var game = TestGame.Start();
        var held = Make(new Node("held"), 60, 0, loop: true);
        var real = Make(new Node("real"), 60, 0, loop: true);
        real.RealTime = true;
        Time.Scale = 0;
        game.Run(.2f);
        Assert.Equal(0, held.Pieces.Length);
        // .2 seconds at 60 a second give 12, give or take one.
        Assert.InRange(real.Pieces.Length, 11, 13);
    }

    [Fact]
    public void A_running_effect_allocates_nothing()
    {
        using var game = TestGame.Start();
        Make(new Node("smoke"), 60, 5, loop: true);
        // Lets the effect reach its steady count first, so that one-time allocations are not
        // measured.
        game.Run(2);
        long before = GC.GetAllocatedBytesForCurrentThread();
        game.Run(2);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Only_local_particles_scale_with_their_object()
    {
        using var game = TestGame.Start();
        var node = new Node("aura") { LocalScale = new Vector3(3, 1, 3) };
        var effect = Make(node, 0, 1, loop: true);
        game.Step();
        Assert.Equal(1, effect.SizeOf(effect.Pieces[0]), .001f);
        effect.Local = true;
        // The same living piece now reads 3, so the node's scale is applied when the size is asked
        // for and not at birth.
        Assert.Equal(3, effect.SizeOf(effect.Pieces[0]), .001f);
    }
}
