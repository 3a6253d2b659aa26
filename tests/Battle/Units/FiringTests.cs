/*
 * Follows a shot from the trigger to its result: the rounds in the clip, the scatter, the damage
 * and the limit on its sound. Shoot starts a shot that lands only while the arena runs on, so
 * things that happen in between can be tested. One test leaves the units to their own AI and just
 * waits for the kill, while the sound test needs no arena and starts a bare game.
 */
using static Convoy.Game.XStaticTypeS;
using static Convoy.Tests.Arena;

namespace Convoy.Tests;

public sealed class FiringTests
{
    [Fact]
    public void A_clip_empties_and_is_reloaded_but_a_berserker_needs_no_rounds()
    {
        using var arena = new Arena();
        var own = arena.Own("111");
        bool Shoot() => own.Shoot(true, own.mn.fire_point, Middle + System.Numerics.Vector3.UnitZ * 9, 0);
        own.zidanNum = 1;
        Assert.True(Shoot());
        own.AddZidanNum();
        // Both parts must be false: the reload does not begin during the last shot, and no further
        // shot can be triggered.
        Assert.False(own.isAddZidanNum || Shoot());                 // the last shot is not over
        arena.Run(1.1f);
        Assert.False(Shoot());
        own.AddZidanNum();
        // A second call during a reload must not disturb it. The checks below place the end
        // between 1.9 and 2.1 seconds, with a full clip of 10.
        own.AddZidanNum(3);
        arena.Run(1.9f);
        Assert.Equal((0, "reload"), (own.zidanNum, own.anim.State));
        arena.Run(.2f);
        // He has 200 of 1000 points left and turns berserk, so the shot below leaves the clip at
        // 10.
        Wound(own, 800);
        Assert.True(Shoot());
        Assert.Equal(10, own.zidanNum);
    }

    [Theory]
    [InlineData(false, 120)]
    [InlineData(true, 0)]
    public void A_shot_keeps_the_bonus_it_was_triggered_with_and_a_dead_unit_never_fires(bool dies, int dealt)
    {
        using var arena = new Arena();
        arena.Learn("21", 5, 20);
        var (own, foe) = (arena.Own(), arena.Foe());
        // Full accuracy rules out a miss, which would look like the case of the dead shooter.
        own.sdata.accuracy = 1;
        own.Shoot(true, own.mn.fire_point, foe.myTargetV3, XStaticEnum.k_obj_type_person);
        // Comes after the trigger, so it must not weaken this shot: 100 and the talent's 20
        // percent still make 120. The check allows one point more for rounding up.
        own.AddDebuff(k_debuff_type_xuruo, 5);
        if (dies) Kill(own);
        arena.Run(1);
        Assert.InRange(Life - foe.hp - dealt, 0, 1);
    }

    [Theory]
    [InlineData(.2f)]
    [InlineData(.5f)]
    [InlineData(.8f)]
    public void The_scatter_radius_makes_about_that_share_of_the_shots_hit(float accuracy)
    {
        float radius = XAccuracyTool.GetSansheRadius(.5f, 1.8f, accuracy);
        // A grid of points within radius 100 stands for evenly scattered shots. Scaled to the real
        // radius, a point hits if it lies within half the target's width of .5 and half its height
        // of 1.8.
        var disc =
            (from i in Enumerable.Range(-100, 201) from j in Enumerable.Range(-100, 201) where i * i + j * j <= 10000 select (i, j)).ToList();
        float hits = disc.Count(point => Math.Abs(point.i * radius / 100) <= .25f && Math.Abs(point.j * radius / 100) <= .9f);
        Assert.Equal(accuracy, hits / disc.Count, .1f);
        // For a blast, the share is a ratio of two circle areas, so it goes with the square: an
        // accuracy of .2 needs a radius of about 4.47. Fire, below, goes with the plain ratio and
        // needs 5.
        Assert.Equal(accuracy, MathF.Pow(2 / XAccuracyTool.GetSansheRadiusAoe(.5f, 1.5f, accuracy), 2), .001f);
        Assert.Equal(accuracy, 1 / XAccuracyTool.GetSansheRadiusFire(.5f, 1.5f, accuracy), .001f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(15)]
    public void Every_troop_finds_and_kills_an_enemy_by_himself_on_either_side(int lv)
    {
        using var arena = new Arena(plain: false);
        foreach (var talent in Tables.talentTable!.Rows.Where(_ => lv > 1)) arena.Learn(talent.bz_id, talent.index);
        Assert.All(Tables.GetAllBingZhong().SelectMany(troop => new[] { (troop.id, true), (troop.id, false) }), one =>
        {
            arena.Clear();
            // Set before the victim is made, because his place ahead of the shooter, 14 or -14,
            // depends on it.
            arena.Side = one.Item2;
            var victim = Wound(arena.Foe(z: arena.Side ? 14 : -14), 60);
            arena.Create(one.id, arena.Side, lv: lv, withAi: true);
            // Stops as soon as the victim is dead; 30 seconds are the limit for finding, aiming
            // and killing.
            for (int second = 0; second < 30 && !victim.IsDead(); second++) arena.Run(1);
            Assert.True(victim.IsDead());
        });
    }

    [Fact]
    public void A_sound_plays_twice_at_once_and_its_places_are_free_again_after_its_end_or_a_scene_load()
    {
        using var game = TestGame.Start();
        const string sound = "XSounds/dead_0";
        for (int round = 0; round < 3; round++)
        {
            for (int i = 0; i < 3; i++) XSoundSLimit.instance.Play(sound);
            // The third call finds both places taken and adds no voice. PlayNoDestroy draws on the
            // same two places and returns null.
            Assert.Equal(2, Scenes.FindAll<XSound>().Count(voice => !voice.IsPause()));
            Assert.Null(XSoundSLimit.instance.PlayNoDestroy(sound));
            // In this round the places are freed by the scene load alone, as .1 seconds are too
            // short for the sounds to end. The next round would find too few voices otherwise.
            if (round == 1) Scenes.Load("empty");
            game.Run(round == 1 ? .1f : 3);
        }
        var loops = new[] { XSoundSLimit.instance.PlayNoDestroy(sound), XSoundSLimit.instance.PlayNoDestroy(sound) };
        game.Run(3);
        // Unlike the sounds above, these keep their places after 3 seconds, until Destroy gives
        // one back.
        Assert.Null(XSoundSLimit.instance.PlayNoDestroy(sound));
        XSoundSLimit.instance.Destroy(loops[0], sound);
        Assert.NotNull(XSoundSLimit.instance.PlayNoDestroy(sound));
    }
}
