/*
 * Checks the searches of XMapFinder directly, without any AI, against units placed at known
 * distances from Arena.Middle. The order in which a test creates its units matters, since several
 * searches return the first match or keep the order of the lists.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class TargetSearchTests : IDisposable
{
    readonly Arena arena = new();

    public void Dispose() => arena.Dispose();

    static XBaseObject? Enemy(float range, params List<XBaseObject> skipped) =>
        XMapFinder.findBaseObject(false, null, Arena.Middle, range, skipped);

    [Fact]
    public void The_first_listed_enemy_in_range_wins_and_height_does_not_count()
    {
        var bunker = arena.Building("3", x: -6, z: 0);
        XFightObject far = arena.Foe(z: 10), near = arena.Foe(x: 2, z: 0);
        // Raised by 5 he is about 11.2 away in space, but still 10 on the ground, and a range of
        // 10 includes him.
        far.Node.Position += new Vector3(0, 5, 0);

        Assert.Same(far, Enemy(10));
        // A range of 0 does not shut out an enemy 10 away.
        Assert.Same(far, Enemy(0));
        Assert.Same(near, Enemy(9.99f));
        Assert.Same(near, Enemy(10, far));
        far.EnterStealth();
        Arena.Kill(near);
        Assert.Same(bunker, Enemy(4.7f));                           // 6 away, less half of its 2.7
        Assert.Null(Enemy(4.6f));
    }

    [Fact]
    public void Obstacles_hide_an_enemy_but_soldiers_do_not_and_mines_are_no_targets()
    {
        var enemy = arena.Foe(z: 8);
        arena.Own(z: 2);
        arena.Own(z: 4);
        arena.Building("201", x: 3, z: 0);
        Assert.Same(enemy, Enemy(10));
        Assert.Equal(2, XMapFinder.getRayPersonNum(true, null, Arena.Middle, enemy.Node.Position));

        var wall = arena.Building("5", z: 6);
        arena.Battle.colliderS.Add(wall.myCollider);
        Assert.Same(wall, Enemy(10));
        // Skipping the wall does not make it transparent: the enemy behind it stays hidden, and
        // the mine in the open is not offered instead.
        Assert.Null(Enemy(10, wall));
    }

    [Theory]
    [InlineData("3", false)]
    [InlineData("7", true)]
    [InlineData("201", true)]
    public void A_building_counts_for_the_player_only_when_it_is_neutral_or_asked_for(string id, bool counts)
    {
        var building = arena.Building(id);
        Assert.Same(building, XMapFinder.GetBaseObjectByCollider(false, building.myCollider, []));
        Assert.Equal(counts, XMapFinder.GetBaseObjectByCollider(true, building.myCollider, ["201"]) != null);
    }

    [Fact]
    public void Radius_queries_leave_out_the_edge_the_dead_and_on_request_the_hidden()
    {
        // Unlike findBaseObject, these queries exclude a unit exactly at the radius, here 5.
        XFightObject edge = arena.Foe(z: 5), hidden = arena.Foe(z: 1), plain = arena.Foe(x: 3, z: 0);
        Arena.Kill(arena.Foe(x: -1, z: 0));
        var drum = arena.Building("7", x: -4, z: 0);
        hidden.EnterStealth();

        Assert.Equal([plain, drum], XMapFinder.GetNearEnemyS(false, Arena.Middle, 5, checkStealth: true));
        Assert.Equal([hidden], XMapFinder.GetNearPersonS(false, Arena.Middle, 5, self: plain));
        Assert.Same(hidden, XMapFinder.GetNearestEnemy(Arena.Middle, 5, checkStealth: false));
        // Enemies advance towards lower z, so the foremost is the one at z 0; the hidden one at z
        // 1 is passed over.
        Assert.Same(plain, XMapFinder.GetForefrontObject(false, null));
        Assert.Equal([hidden, plain], XMapFinder.GetAheadMeObject(false, edge.Node.Position));
    }

    [Fact]
    public void Drop_cells_lie_around_the_point_rounded_to_even()
    {
        arena.Battle.emptyPosS.Clear();
        arena.Battle.emptyPosS.AddRange([new(0, 4), new(1, 4), new(3, 4), new(4, 4), new(2, 3)]);
        // The point becomes (2, 4), as 2.5 rounds to the even 2. One step along x and none along z
        // leaves (1, 4) and (3, 4), while (2, 3) is out.
        Assert.Equal([new(1, 0, 4), new(3, 0, 4)], XMapFinder.GetNoBuildPosS(new Vector3(2.5f, 0, 3.5f), 1, 0, 5));
        Assert.Equal(3, XMapFinder.GetNoBuildPosS(new Vector3(2, 0, 4), 9, 9, 3).Distinct().Count());
    }
}
