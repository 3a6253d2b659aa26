/*
 * Checks two pieces of scenery: Lighting, whose settings fade from one active object to another,
 * and Scatter, which spreads copies of a template over an area. Both tests create their object
 * inactive, set its values and only then switch it on, because that is the moment at which the
 * values are taken up.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class SceneryTests
{
    [Fact]
    public void The_lighting_enabled_last_applies_and_fades_back_to_the_previous_one()
    {
        using var game = TestGame.Start();
        Lighting Make(string name, float depth)
        {
            var lighting = new Node(name) { Active = false }.Add<Lighting>();
            lighting.FogFrom = depth;
            lighting.Node.Active = true;
            return lighting;
        }
        Make("day", 40);
        Make("fire", 30);
        Assert.Equal(30, Lighting.Now.FogFrom);                     // what a scene begins with is there at once
        game.Step();
        // Enabled after a step, so it fades in instead of applying at once. Halfway from 30 to 10
        // is 20, and the range leaves room for the length of the frames.
        var evening = Make("evening", 10);
        game.Run(evening.Fade / 2);
        Assert.InRange(Lighting.Now.FogFrom, 15, 25);
        game.Run(evening.Fade);
        Assert.Equal(10, Lighting.Now.FogFrom);

        // Fades back to "fire" with 30, the one enabled before it, and not to "day" with 40.
        evening.Node.Active = false;
        Assert.Equal(10, Lighting.Now.FogFrom, .01f);
        game.Run(evening.Fade + .1f);
        Assert.Equal(30, Lighting.Now.FogFrom);
    }

    [Fact]
    public void Scattered_objects_keep_their_distance_and_their_positions_are_repeatable()
    {
        using var game = TestGame.Start();
        Resources.Source = new OverlaySource { ["tree.tree"] = "tree\n  * box 0,0,0 1,1,1 #333333" };
        List<Vector3> Places(int seed)
        {
            var node = new Node("woods") { Active = false };
            var woods = node.Add<Scatter>();
            (woods.Of, woods.Count, woods.Area, woods.Gap, woods.Seed) = (["tree"], 40, new Vector2(20, 30), 2, seed);
            // The children are read directly after this, so the scattering has to be finished
            // within the assignment.
            node.Active = true;
            return [.. node.Children.Select(tree => tree.LocalPosition)];
        }
        var first = Places(1);
        Assert.Equal(40, first.Count);
        // Compares each place with those after it, which covers every pair once.
        for (int i = 0; i < first.Count; i++)
            Assert.All(first.Skip(i + 1), other => Assert.True(Vector3.Distance(other, first[i]) >= 2));
        Assert.Equal(first, Places(1));
        Assert.NotEqual(first, Places(2));
    }
}
