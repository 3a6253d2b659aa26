/*
 * Puts single zombies and soldiers into a running battle and checks how they move, aim, hurt and
 * react to the weekly rules. The constructor starts a run whose own wave comes far too late to
 * matter, so a test meets only the zombies it places. A soldier has to be created before his
 * Dummy, whose place is measured from his post. Rule writes straight into the record that the
 * battle reads, so a rule can change in mid-fight. Time passes only through game.Run, game.Step
 * and Hand.WaitUntil, whose second argument limits the wait.
 */
using System.Numerics;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Tests;

/// <summary>The kinds of zombies, the soldiers at their posts, and the weekly rules, in a running zombie battle.</summary>
public sealed class ZombieUnitTests : ZombieTest
{
    /// <summary>
    /// xUnit builds a new instance for each case, so every case begins with a new run and no weekly
    /// rules.
    /// </summary>
    public ZombieUnitTests() => StartRun();

    [Fact]
    public void A_zombie_grows_with_the_line_up_and_ignores_debuffs_until_it_has_climbed_out()
    {
        var zombie = Zombie("zz1");
        // The logarithm of 4 is about 1.386, so the factor is about 2.063 and the zombie has a
        // little over twice the life in its table, rounded up.
        Assert.Equal(Round.Up(zombie.PersonLevel!.life * (.4336f * MathF.Log(9 - 5) + 1.4616f)), zombie.Hp);
        zombie.AddDebuff(k_debuff_type_jiansu_yedan, 9);
        // The zombie is still climbing here: it has not left z 30, and the slowing debuff has not
        // touched its speed. The same debuff works a second later.
        game.Run(3.2f);
        Assert.Equal((30, zombie.sdata.move_speed), (zombie.Node.Position.Z, zombie.sdata_move_speed));
        game.Run(1);
        Assert.True(zombie.Node.Position.Z < 29.5f);
        zombie.AddDebuff(k_debuff_type_jiansu_yedan, 9);
        Assert.True(zombie.sdata_move_speed < zombie.sdata.move_speed);
    }

    /// <summary>
    /// A howler lifts the others by a tenth in speed and attack but not itself, and the lift ends
    /// with its death.
    /// </summary>
    [Fact]
    public void A_howler_and_the_weeks_rules_change_the_speed_but_never_freeze_a_zombie()
    {
        var (walker, howler) = (Zombie("zz1"), Zombie("zz5", x: 8));
        Assert.Equal((1.1f, 1, .1f, 0), (Pace(walker), Pace(howler), walker.GetShootAtkAddPer(), howler.GetShootAtkAddPer()));
        howler.SimDead();
        Rule("z6", 20);
        Rule("b1", 5);
        // The rules add up: 1 + .20 - .05 is 1.15, where multiplying would give 1.14.
        Assert.Equal(1.15f, Pace(walker));
        // Here the sum would be 1 + .2 - 2, which is below zero. The walker must still get going
        // once the rule is back at 0, so such a speed may not leave it stuck.
        Rule("b1", 200);
        game.Run(5);
        Rule("b1", 0);
        game.Run(4);
        Assert.True(walker.Node.Position.Z < 27);

        static float Pace(XZombieObject zombie) => MathF.Round(zombie.sdata_move_speed / zombie.sdata.move_speed, 3);
    }

    [Fact]
    public void A_soldier_turns_to_a_decoy_and_shoots_back_at_an_attacker_out_of_range()
    {
        var soldier = Soldier();
        var far = Dummy("zz1", soldier, 20);
        Arena.Wound(soldier, 1, by: far);
        game.Run(.1f);
        Assert.Equal(far, soldier.AI!.ShootObject);
        Hand.WaitUntil(() => soldier.AI.ShootObject == null, 15);   // he forgets only between two shots

        var walker = Dummy("zz1", soldier, 4);
        game.Run(1);
        Assert.Equal(walker, soldier.AI.ShootObject);
        var decoy = Dummy("zz9", soldier, 8);
        // Farther away than the walker and off the line to it, so lost hit points mean that the
        // soldier has turned to the decoy.
        decoy.Node.Position += new Vector3(3, 0, 0);
        game.Run(4);
        Assert.True(decoy.Hp < decoy.TotalHp);
    }

    /// <summary>
    /// The first flame always goes to the walker, so only the losses of the next four seconds are
    /// compared. With jiHuoObj set to the walker, it must go on losing more than the decoy.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_flamethrower_turns_to_a_decoy_after_his_flame_unless_the_player_has_called_his_fire(bool isCalled)
    {
        var soldier = Soldier("102");
        var walker = Dummy("zz1", soldier, 4);
        if (isCalled) Run.jiHuoObj = walker;
        var decoy = Dummy("zz9", soldier, 4);
        decoy.Node.Position += new Vector3(3, 0, 0);
        game.Run(2.5f);
        Assert.True(walker.Hp < walker.TotalHp);
        var (walkerHp, decoyHp) = (walker.Hp, decoy.Hp);
        game.Run(4);
        Assert.Equal(isCalled, walkerHp - walker.Hp > decoyHp - decoy.Hp);
    }

    /// <summary>
    /// The waits follow the fixed order: head on, head thrown, zombie dead, soldier hurt. With
    /// 100,000 hit points the zombie cannot have died from the soldier's shots.
    /// </summary>
    [Fact]
    public void The_headless_one_gets_its_head_after_climbing_out_and_dies_when_it_has_thrown_it()
    {
        var soldier = Toughen(Soldier());
        var zombie = Dummy("zz8", soldier, 6);
        var head = zombie.Node.Need<XZombieNoheadMonon>().head;
        Assert.False(head.Active);
        Hand.WaitUntil(() => head.Active, 3.5f);
        Hand.WaitUntil(() => !head.Active, 2);
        Hand.WaitUntil(zombie.IsDead, 2);
        Hand.WaitUntil(() => soldier.Hp < soldier.TotalHp, .5f);
        Assert.Empty(Run.badManS);
    }

    [Theory]
    [InlineData("zz1")]
    [InlineData("zz2")]
    [InlineData("zz3")]
    [InlineData("zz4")]
    [InlineData("zz5")]
    [InlineData("zz6")]
    [InlineData("zz7")]
    [InlineData("zz8")]
    [InlineData("zz9")]
    public void Every_kind_walks_up_and_hurts_a_soldier_and_the_base(string kind)
    {
        var soldier = Toughen(Soldier());
        var zombie = Toughen(Zombie(kind, z: 14));
        Hand.WaitUntil(() => soldier.Hp < soldier.TotalHp, 20);
        // Without the soldier nothing holds up or shoots the second zombie on its way to the base.
        // The first one goes as well, so the damage to the base comes from the new one.
        soldier.SimDead();
        zombie.SimDead();
        Zombie(kind, x: 5, z: 14);
        Hand.WaitUntil(() => Run.baseBuild!.Hp < Run.baseBuild.TotalHp, 30);
    }

    [Fact]
    public void Sand_makes_a_soldier_cough_and_a_snatcher_leaves_him_one_round()
    {
        var soldier = Toughen(Soldier());
        var snatcher = Zombie("zz7");
        // An attack of 1 hardly hurts, so what counts is the loss of ammunition.
        Arena.Hit(snatcher, soldier, atk: 1);
        Assert.Equal(1, soldier.zidanNum);
        snatcher.SimDead();
        Toughen(Zombie("zz4", z: 10));
        Hand.WaitUntil(() => soldier.debuff.Is(k_debuff_type_kesou));
    }

    /// <summary>
    /// Without a rule the hit takes 100. The first rule makes it 120, and the second brings it to
    /// 100 + 20 - 50 = 70; multiplying would give 60.
    /// </summary>
    [Theory]
    [InlineData("b2", "z1", k_zidan_type_normal)]
    [InlineData("b3", "z2", k_zidan_type_bomb)]
    [InlineData("b4", "z3", k_zidan_type_fire)]
    [InlineData("b5", "z8", k_zidan_type_chuantou)]
    public void The_weeks_rules_lower_and_raise_the_zombies_resistance(string weaker, string tougher, string type)
    {
        var (soldier, zombie) = (Soldier(), Toughen(Zombie("zz1")));
        // A critical hit would spoil the exact numbers.
        soldier.crit = 0;
        Rule(weaker, 20);
        Assert.Equal(120, Arena.Hit(soldier, zombie, type));
        Rule(tougher, 50);
        Assert.Equal(70, Arena.Hit(soldier, zombie, type));
    }

    [Fact]
    public void The_weeks_rules_blur_the_aim_and_let_zombies_feed_recover_and_stand_firm()
    {
        var (soldier, zombie) = (Soldier(), Toughen(Zombie("zz1")));
        game.Run(3.5f);
        float accuracy = soldier.sdata_accuracy;
        Rule("z7", 10);
        Assert.Equal(accuracy - .1f, soldier.sdata_accuracy, 4);

        Rule("z9", 1);
        zombie.AddDebuff(k_debuff_type_shiheng);
        Assert.False(zombie.debuff.Is(k_debuff_type_shiheng));

        Rule("z5", 30, 5, 1, 3);
        // This leaves 20,000 of 100,000. The expected 26,000 is what two gains of 3 percent of the
        // total make within 2.5 seconds.
        Arena.Wound(zombie, 80_000);
        game.Run(2.5f);
        Assert.InRange(zombie.Hp, 26_000, 26_002);

        Rule("z4", 10);
        // Taken just before the hit, so that the recovery from the rule above is not counted. The
        // gain is a tenth of the victim's total, although the attack is only 1.
        int before = zombie.Hp;
        Arena.Hit(zombie, soldier, atk: 1);
        Assert.InRange(zombie.Hp - before, soldier.TotalHp / 10, soldier.TotalHp / 10 + 1);
    }

    [Theory]
    [InlineData("i1", "b7")]
    [InlineData("i2", "b6")]
    public void An_air_strike_and_a_missile_hit_harder_in_their_week(string item, string rule)
    {
        Rule(rule, 900);
        var zombie = Toughen(Zombie("zz1", z: 15));
        zombie.SetRunSpeed(0);
        Staging.AimItem(item, 12.5f, 15);
        Hand.Release();
        Hand.WaitUntil(() => zombie.Hp < zombie.TotalHp, 6);
        // A rule of 900 adds nine times the damage, so ten times is due. Asking for nine leaves
        // some room, yet a plain hit falls far short.
        Assert.True(zombie.TotalHp - zombie.Hp >= 9 * Tables.GetSItemlvTable(item, Data.GetItem(item)!.lv)!.damage);
    }

    [Theory]
    [InlineData("i3", "b8")]
    [InlineData("i4", "b9")]
    public void Smoke_and_focus_fire_last_longer_in_their_week(string item, string rule)
    {
        Rule(rule, 100);
        var soldier = Soldier();
        var zombie = Dummy("zz1", soldier, 14);
        game.Run(3.5f);
        Staging.AimItem(item, zombie.Node.Position.X, zombie.Node.Position.Z);
        Hand.Release();
        Hand.WaitUntil(IsAffected, 6);
        // One and a half times the normal duration lies after the normal end and before the
        // doubled one. The short wait that follows allows for a moment between two effects.
        game.Run(1.5f * Tables.GetSItemlvTable(item, Data.GetItem(item)!.lv)!.item_time);
        Hand.WaitUntil(IsAffected, .5f);

        bool IsAffected() => zombie.debuff.Is(k_debuff_type_kesou) || soldier.AI!.ShootObject == zombie;
    }

    [Fact]
    public void No_supplies_bring_an_item_that_is_banned_here()
    {
        // With everything unlocked, only the ban can keep an item out. Sixty draws make it very
        // unlikely that an allowed one is missed. Only the drawn ids are sorted, so k_all_item_s
        // has to be in order itself.
        foreach (string id in XStaticIdS.k_all_item_s) Data.GetItem(id)!.isUnlocked = 1;
        for (int i = 0; i < 60; i++) Hud.ActionAddOneItemRandom(needAnim: true);
        Assert.Equal(XStaticIdS.k_all_item_s.Except(XShuZhi.k_corpse_fight_ban_items), Hud.item_ids.Keys.Order());
    }

    [Fact]
    public void Every_troop_that_may_come_fights_from_its_post()
    {
        foreach (string troop in Data.playerBingS!.playerbing_s.Except(XShuZhi.k_corpse_fight_ban_bings))
        {
            var soldier = Soldier(troop);
            var (post, zombie) = (soldier.Node.Position, Dummy("zz1", soldier, 4));
            Hand.WaitUntil(() => zombie.Hp < zombie.TotalHp);       // a first shot may miss
            Assert.Equal(post, soldier.Node.Position);
            zombie.SimDead();
            // Each soldier is removed before the next comes, so the next fights alone and the
            // count ends at zero.
            Arena.Kill(soldier);
        }
        Assert.Equal(0, Hud.cur_go_bing_num);
    }

    [Fact]
    public void A_marching_horde_makes_no_garbage()
    {
        // Four rows of nine, one of each kind per row: the last, i = 35, is a zz9 at x 20 and z
        // 36.
        for (int i = 0; i < 36; i++) Zombie($"zz{1 + i % 9}", x: 4 + 2 * (i % 9), z: 30 + i / 9 * 2);
        // By now all have climbed out, and what is allocated only once should be behind them. The
        // two measured seconds are 120 steps, so the limit is 100 bytes a step.
        game.Run(6);
        long before = GC.GetAllocatedBytesForCurrentThread();
        game.Run(2);
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 120, 0, 100);    // the HUD writes its clock and energy
    }

    /// <summary>
    /// Replaces the values of a rule that is already set; a value of 0 keeps the rule but takes
    /// away its effect.
    /// </summary>
    static void Rule(string id, params float[] values) => Record.cur_entry_s[id] = [.. values];
}
