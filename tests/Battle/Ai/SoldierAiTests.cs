/*
 * Checks how soldiers choose targets, walk, shoot and use the skills of their troop. Other units
 * come from the Arena without an AI, so that only those made by the Soldier helper act by
 * themselves. That helper already runs one frame, in which the soldier may choose his first
 * target; whatever he should see then has to be placed before the call. Most distances follow from
 * the Arena's plain rows: attack distance 10, sight 15, speed 2.
 */
namespace Convoy.Tests;

public sealed class SoldierAiTests : IDisposable
{
    readonly Arena arena = new();

    public void Dispose() => arena.Dispose();

    (XFightObject Unit, XFightObjectAI Ai) Soldier(string troop = "21", float x = 0, float z = 0, bool walks = true)
    {
        var soldier = arena.Create(troop, true, x, z, withAi: true);
        // The speed has to be 0 before Started runs the first frame, because the AI's choice of
        // target depends on whether he can walk.
        if (!walks) soldier.SetRunSpeed(0);
        return (soldier, arena.Started(soldier).Node.Need<XFightObjectAI>());
    }

    [Theory]
    [InlineData(true, 8.4f, true)]
    [InlineData(true, 8.6f, false)]
    [InlineData(false, 9.9f, true)]
    [InlineData(false, 10.1f, false)]
    public void A_soldier_who_can_walk_opens_fire_later_than_one_who_cannot(bool walks, float distance, bool shoots)
    {
        // With an attack distance of 10, a walker holds his fire until somewhere between 8.6 and
        // 8.4, while one who stands still uses nearly all of it.
        arena.Foe(z: distance);
        Assert.Equal(shoots, Soldier(walks: walks).Ai.ShootObject != null);
    }

    [Fact]
    public void A_soldier_marches_chases_what_he_sees_kills_it_and_marches_on()
    {
        var enemy = arena.Foe(x: 4, z: 6);
        enemy.hp = 1;
        // He starts about 20 away from the enemy, beyond his sight of 15, so at first he has
        // nobody to run to.
        var (soldier, ai) = Soldier(z: -14);
        Assert.False(ai.IsRunObject);
        Hand.WaitUntil(() => ai.RunObject == enemy, 5);
        Hand.WaitUntil(enemy.IsDead, 15);
        float z = soldier.Node.Position.Z;
        Assert.InRange(enemy.Node.Position.Z - z, 5, 8.5f);
        arena.Run(4);
        Assert.True(soldier.Node.Position.Z > z + 4);
    }

    [Fact]
    public void Two_friends_in_the_line_of_fire_make_a_soldier_skip_a_target_for_a_while()
    {
        // The enemy behind two friends is listed first and would win if the line of fire were
        // clear. A single friend in the way, as at x 4, does not count against a target.
        XFightObject behindTwo = arena.Foe(z: 8), behindOne = arena.Foe(x: 8, z: 0), friend = arena.Own(z: 2);
        arena.Own(z: 4);
        arena.Own(x: 4);
        var (_, ai) = Soldier(walks: false);
        arena.Game.Step();
        Assert.Same(behindOne, ai.ShootObject);

        // One friend is left in that line, so the skipped enemy becomes a target again, though
        // only after a delay of up to about two seconds.
        Arena.Kill(friend);
        Arena.Kill(behindOne);
        Hand.WaitUntil(() => ai.ShootObject == behindTwo, 2.1f);
    }

    [Theory]
    [InlineData("21", 49, true)]
    [InlineData("21", 51, false)]
    [InlineData("102", 9, true)]
    [InlineData("102", 11, false)]
    public void The_focus_target_comes_first_within_its_reach(string troop, float distance, bool follows)
    {
        // The near enemy is 3 away. The focus target is preferred far beyond the attack distance
        // of 10 by troop 21, up to about 50, but by troop 102 only up to about 10.
        XFightObject near = arena.Foe(x: 3, z: -30), focus = arena.Foe(z: distance - 30);
        var (_, ai) = Soldier(troop, z: -30);
        arena.Battle.jiHuoObj = focus;
        arena.Run(1.2f);
        Assert.Same(follows ? focus : near, ai.ShootObject);
        arena.Battle.jiHuoObj = null;
        arena.Run(1.2f);
        Assert.Same(near, ai.ShootObject);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_soldier_who_cannot_walk_shoots_back_and_only_for_a_moment(bool walks)
    {
        (Arena.Row("21").attack_cd, Arena.Row("21").loading_time) = (.01f, .01f);      // he forgets only between shots
        // At 20 he is out of sight and range, so only the wound can draw attention to him.
        var attacker = arena.Foe(z: 20);
        attacker.StartWudi();
        var (soldier, ai) = Soldier(walks: walks);
        Arena.Wound(soldier, 1);                                    // a burn, which has no attacker, must not use up his attention
        Arena.Wound(soldier, 1, attacker);
        arena.Game.Step();
        Assert.Equal(!walks, ai.ShootObject == attacker);
        arena.Run(1.5f);
        Assert.Null(ai.ShootObject);
    }

    [Fact]
    public void A_force_debuff_and_the_end_of_the_battle_stop_a_soldier()
    {
        var enemy = arena.Foe();
        var (soldier, ai) = Soldier();
        // Read after the first frame, so that a shot fired there does not count as one fired under
        // the debuff.
        int rounds = soldier.zidanNum;
        soldier.AddDebuff(XStaticTypeS.k_debuff_type_kesou, 2, 0);
        arena.Run(2);
        Assert.Equal((null, rounds), (ai.ShootObject, soldier.zidanNum));
        arena.Run(.3f);
        Assert.Same(enemy, ai.ShootObject);
        arena.Battle.isOverIng = true;
        arena.Game.Step();
        Assert.Null(ai.ShootObject);
    }

    [Fact]
    public void The_riot_soldier_rushes_until_he_is_ahead_of_all_but_assassins()
    {
        var comrade = arena.Own(x: 2, z: 4);
        // This assassin stays 8 ahead of the comrade. The rush has to end just past the comrade,
        // at about z 4, and not at 12.
        arena.Own("105", x: -2, z: 12);
        var (soldier, ai) = Soldier("101");
        Assert.True(ai.IsRushing);
        Hand.WaitUntil(() => !ai.IsRushing, 5);
        Assert.InRange(soldier.Node.Position.Z - comrade.Node.Position.Z, 0, .3f);
    }

    [Fact]
    public void One_sapper_clears_a_mine_without_a_blast_and_is_paid_for_it()
    {
        arena.Learn("103", 1, 20);
        // The mine's own reward is removed, so the 20 gained at the end can come only from the
        // talent.
        Arena.Row("201").dead_tili = 0;
        int energy = arena.Hud.cur_game_tili;
        var mine = arena.Building("201", z: 5);
        Soldier("103");
        Soldier("103", x: 3);
        Assert.Equal(1, mine.SpTargetMeNum("103"));

        Hand.WaitUntil(() => mine.invalid, 3);
        // He stands on the mine while it is being cleared and would lose life if it went off.
        var walker = arena.Own(z: 5);
        Hand.WaitUntil(() => mine == null, 2.3f);
        arena.Run(.5f);
        Assert.Equal((Arena.Life, energy + 20), (walker.hp, arena.Hud.cur_game_tili));
    }

    [Fact]
    public void A_sapper_who_dies_at_work_leaves_the_mine_armed()
    {
        var mine = arena.Building("201", z: 1.5f);
        var (sapper, _) = Soldier("103");
        Hand.WaitUntil(() => mine.invalid, 1);
        Arena.Kill(sapper);
        // Longer than the 2.3 seconds allowed for clearing a mine in the test above, so work that
        // went on without him would show.
        arena.Run(3);
        Assert.True(mine.IsAlive() && !mine.invalid);
    }

    [Fact]
    public void The_scout_exposes_those_around_his_target_and_the_assassin_shows_himself_to_shoot()
    {
        Arena.Level("108").zhenchafanwei = 3;
        // The radius is measured from the target, not from the scout: 2.9 beside it is exposed,
        // 3.1 is not.
        XFightObject target = arena.Foe(), beside = arena.Foe(x: 2.9f), apart = arena.Foe(x: 3.1f);
        var (assassin, _) = Soldier("105", z: -10);
        Soldier("108");
        Assert.Equal([true, true, false], new[] { target, beside, apart }.Select(enemy => enemy.IsAnyDebuff()));
        Assert.True(assassin.isStealth);
        Hand.WaitUntil(() => !assassin.isStealth, 8);
        Assert.True(assassin.nextSpAttack);
    }

    [Theory]
    [InlineData("21", 20)]                                          // less than the smallest object; the runtime allocates a little now and then
    [InlineData("108", 20)]
    [InlineData("102", 100)]
    [InlineData("23", 1500)]                                        // the explosion's sound and camera shake
    public void Aiming_firing_and_reloading_make_next_to_no_garbage_once_the_pools_are_filled(string troop, int bytesPerShot)
    {
        var enemy = arena.Foe(z: 5);
        enemy.hp = enemy.totalHp = 10_000_000;
        var (soldier, _) = Soldier(troop);
        arena.Run(15);
        // The garbage of a shot shows in every round, a one-time allocation in only one.
        Assert.InRange(Enumerable.Range(0, 3).Min(_ => MeasureRound()), 0, bytesPerShot);

        long MeasureRound()
        {
            (int shots, long before) = (soldier.shootCount, GC.GetAllocatedBytesForCurrentThread());
            arena.Run(15);
            // A round without a shot divides by zero and fails the test, so a soldier who stopped
            // firing cannot pass as one who makes no garbage.
            return (GC.GetAllocatedBytesForCurrentThread() - before) / (soldier.shootCount - shots);
        }
    }
}
