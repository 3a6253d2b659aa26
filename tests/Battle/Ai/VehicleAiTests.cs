/*
 * Follows the convoy through one stop and restart. It enters its own game instead of using the
 * Arena, which switches off the AI of the car. The steps build on each other: the leader has to be
 * halted by the enemy before the pause after his death can be measured.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class VehicleAiTests
{
    [Fact]
    public void The_convoy_stops_to_fire_keeps_its_distance_and_drives_on_after_two_seconds()
    {
        using var game = TestGame.Enter();
        SamplePlayer.Late.Enter();
        Staging.EmptyBattle();
        XCarObject leader = XGame.instance!.secondCar!, follower = XGame.instance.baseCar!;
        var ai = leader.Node.Need<XCarObjectAI>();
        var enemy = Staging.Soldier("21", false, 12.5f, leader.Node.Position.Z + 16);
        enemy.DestroyAi();
        enemy.StartWudi();
        XGameDebug.instance.is_car_no_move = false;

        Hand.WaitUntil(() => ai.ShootObject == enemy, 15);
        Assert.InRange(Vector3.Distance(leader.Node.Position, enemy.Node.Position), 11.5f, 12.01f);
        game.Run(10);
        Assert.True(leader.shootCount > 10);
        Assert.InRange(Vector3.Distance(leader.Node.Position, follower.Node.Position), 8, 10);

        // Still in place after 1.9 seconds and moving by 3.9, which brackets the pause of two
        // seconds.
        var stop = leader.Node.Position;
        enemy.SimDead();
        game.Run(1.9f);
        Assert.Equal(stop, leader.Node.Position);
        game.Run(2);
        Assert.True(leader.Node.Position.Z > stop.Z);

        var mine = Staging.Building("201", 0, 0);                   // no target by itself, but it lies on the path
        // The mine is entered by hand in the list of what lies on the path, then laid 8 ahead of
        // the leader.
        XGame.instance.baseCarPathCol!.CBS!.Insert(0, mine);
        mine.Node.Position = leader.Node.Position + new Vector3(0, 0, 8);
        int shots = leader.shootCount;
        game.Run(2);
        Assert.True(leader.shootCount > shots);
    }
}
