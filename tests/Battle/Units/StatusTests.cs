/*
 * Covers the temporary states of a unit: debuffs, buffs, damage over time and the auras of support
 * troops. The first tests drive the managers directly and pass them time by Update, with callbacks
 * that write into a list. The later ones use an arena, where units act on each other as it runs.
 * Aura tests need a short run after a change, because membership is only refreshed as time passes.
 */
using static Convoy.Game.XStaticTypeS;
using static Convoy.Tests.Arena;

namespace Convoy.Tests;

public sealed class StatusTests
{
    readonly List<string> calls = [];

    XDebuffMgr Debuffs() => new(type => calls.Add("+" + type), type => calls.Add("-" + type));

    [Fact]
    public void Only_the_most_important_debuff_is_current_but_all_of_them_act()
    {
        var debuffs = Debuffs();
        debuffs.Add(k_debuff_type_jiansu_yedan, 5);
        debuffs.Add(k_debuff_type_mabi, .2f);
        debuffs.Add(k_debuff_type_zhimang, 2);
        // Both slowing values are returned side by side, while an attribute that no active debuff
        // touches gives null.
        Assert.Equal([.5f, .33f], debuffs.GetAttr(k_attr_type_yisu));
        Assert.Null(debuffs.GetAttr(k_attr_type_gongsu));
        // This uses up the .2 seconds of the paralysis, and only then does the next debuff become
        // current.
        debuffs.Update(.2f);
        debuffs.Update(2);
        Assert.Equal(["+麻痹", "-麻痹", "+致盲", "-致盲"], calls);
        // The debuff with 5 seconds is still running. It was never announced, as a more important
        // one was current, yet its .5 counts.
        Assert.Equal(.5f, debuffs.Sum(k_attr_type_yisu));
    }

    [Theory]
    [InlineData(k_debuff_type_shiheng, 3, .5f)]
    [InlineData(k_debuff_type_zhimang, 3, 3)]
    [InlineData(k_debuff_type_zhimang, .25f, .5f)]
    public void A_second_debuff_keeps_the_longer_time_but_never_renews_a_stagger(string type, float second, float left)
    {
        var debuffs = Debuffs();
        debuffs.Add(type, 1);
        debuffs.Update(.5f);
        // Half a second of the first debuff is left here. A stagger keeps that .5 even against 3
        // new seconds; a blinding takes the 3, but not a shorter .25.
        debuffs.Add(type, second);
        Assert.Equal(left, debuffs.Get(type)!.time);
    }

    [Fact]
    public void A_buff_that_has_been_current_never_comes_back()
    {
        var buffs = new XNormalbuffMgr(null, null);
        buffs.Add(k_normalbuff_type_kuangbao, 2);
        buffs.Add(k_normalbuff_type_cunhuo, 1);
        // Both buffs run out here, but only the first had been current. The second waited behind
        // it all the time, so it alone is accepted again.
        buffs.Update(2);
        buffs.Add(k_normalbuff_type_kuangbao, 2);
        buffs.Add(k_normalbuff_type_cunhuo, 1);
        Assert.Equal([k_normalbuff_type_cunhuo], buffs.buffS.Select(buff => buff.type));
    }

    [Fact]
    public void A_fire_keeps_its_first_strength_and_ticks_once_an_update()
    {
        var dots = new XDotMgr(calls.Add, null, (type, damage) => calls.Add($"{type} {damage}"));
        dots.Add(k_dot_type_burn_a, 1, 2, 5, .5f);
        // Two intervals of .5 fit into 1.25 seconds, yet only one tick comes. The rest of .75 is
        // kept in passTime, so the next tick is already due.
        dots.Update(1.25f);
        dots.Add(k_dot_type_burn_a, 3, 4, 50, 9);                   // must not tick, although a tick is overdue
        Assert.Equal(["burn_a 5"], calls);
        // The second Add only lengthens the time to 4. Level 1, damage 5 and the time already
        // passed stay as they were.
        Assert.True(dots.Get(k_dot_type_burn_a) is { lv: 1, damage: 5, time: 4, passTime: .75f });
    }

    [Fact]
    public void A_unit_that_burns_to_death_dies_once_and_loses_its_flames()
    {
        using var arena = new Arena();
        // He has 5 hit points left, so either of the two fires kills him with its first tick of
        // 10.
        var foe = Wound(arena.Foe(), Life - 5);
        arena.Hud.cur_game_tili = 0;
        foe.AddDot(k_dot_type_burn, 1, 3, 10, .5f);
        foe.AddDot(k_dot_type_burn_jiaotu, 1, 3, 10, .5f);
        Assert.NotNull(foe.Node.Find("burn"));
        arena.Run(.6f);
        // Both fires are due at the same moment. A reward of 20 rather than 40 shows that the
        // second one didn't kill him again.
        Assert.Equal((true, 20), (foe.IsDead(), arena.Hud.cur_game_tili));
        Assert.Null(foe.Node.Find("burn"));

        // Full resistance keeps out two kinds of fire, but the third, burn_jiaotu, ignores it.
        Row("8").kangxing_dot_burn = 100;
        var fireproof = arena.Foe("8");
        foreach (string type in new[] { k_dot_type_burn, k_dot_type_burn_a, k_dot_type_burn_jiaotu }) fireproof.AddDot(type, 1);
        Assert.Equal([k_dot_type_burn_jiaotu], fireproof.dot.dotS.Select(dot => dot.type));
    }

    [Fact]
    public void Paralysis_hides_the_model_until_it_ends_or_he_dies_and_then_the_next_icon_shows()
    {
        using var arena = new Arena();
        var foe = arena.Foe();
        var body = foe.anim.FindPart("chest")!.Need<SolidModel>();
        foe.AddDebuff(k_debuff_type_mabi);
        foe.AddDebuff(k_debuff_type_zhimang);
        // The blinding is already active but has no icon yet, because the paralysis is the current
        // debuff.
        Assert.Equal((false, null), (body.Enabled, foe.debuffUI));
        arena.Run(.3f);
        Assert.Equal((true, true), (body.Enabled, foe.debuffUI!.debuff_zhimang.Active));
        // Even with -1 as the last argument the paralysis gets .02 seconds rather than none or a
        // negative time.
        foe.AddDebuff(k_debuff_type_mabi, 0, -1);
        Assert.Equal(.02f, foe.Left(k_debuff_type_mabi));
        // He dies while paralysed, so the end of the debuff can't bring back the model; death has
        // to do it.
        Kill(foe);
        Assert.Equal((true, false), (body.Enabled, foe.Node.Find("beidian")!.Active));
    }

    [Fact]
    public void An_aura_takes_the_strongest_and_never_stacks()
    {
        using var arena = new Arena();
        // With room for two, the aura has to choose among four men with attacks of 10, 0, 30 and
        // 20.
        Tables.GetCircleTable(k_circle_damage_accuracy)!.num = 2;
        XFightObject[] men =
            [.. new[] { 10, 0, 30, 20 }.Select((atk, i) => { var man = arena.Own(x: i - 2, z: 1); man.atk = atk; return man; })];
        var first = arena.Own("104");
        Assert.Equal([0, 0, .1f, .1f], Bonuses());
        Kill(men[2]);
        // The place of the dead man goes to the next strongest, the one with 10, and the corpse
        // loses its bonus.
        Assert.Equal([.1f, 0, 0, .1f], Bonuses());
        var second = arena.Own("104", z: -1);
        Assert.Equal([.1f, 0, 0, .1f], Bonuses());
        // The second aura takes nobody while the first still holds the same men, which is why the
        // bonus stays at .1.
        Assert.Empty(second.MyCircle!.xFightObjects);
        // Moved 20 away, the first aura lets go of its men and the second takes over both.
        first.Node.Position += new System.Numerics.Vector3(0, 0, 20);
        Assert.Equal([.1f, 0, 0, .1f], Bonuses());
        Assert.Equal(2, second.MyCircle.xFightObjects.Count);

        IEnumerable<float> Bonuses()
        {
            arena.Run(.2f);
            return [.. men.Select(man => man.GetShootAtkAddPer())];
        }
    }

    [Fact]
    public void A_supply_aura_enlarges_the_clip_and_speeds_the_reload()
    {
        using var arena = new Arena();
        var man = arena.Own(x: 1);
        arena.Own("106");
        arena.Run(.2f);
        // The reload is divided by 1.15, which makes about 1.74 seconds of 2, and the clip grows
        // from 10 to 12.
        Assert.Equal((12, 2 / 1.15f), (man.sdata_bullet_num, man.sdata_loading_time));
    }

    [Theory]
    [InlineData(0, Life)]
    [InlineData(1100, 1)]
    public void A_surgeon_s_aura_takes_back_what_it_lent_even_when_its_bonus_has_grown(int wound, int left)
    {
        using var arena = new Arena();
        // Talent 5 makes the surgeon's bonus grow with his own wounds, so at his death it would be
        // larger than the 150 that he lent.
        arena.Learn("110", 5, 50, 100);
        arena.Learn("23", 5, 10, 10);
        var (man, surgeon) = (arena.Own("23", x: 1), arena.Own("110"));
        arena.Run(.2f);
        man.AddDebuff(k_debuff_type_zhimang);
        Assert.Equal((1150, false, 0), (man.hp, man.IsAnyDebuff(), man.GetShootAtkAddPer()));      // no penalty for negative wounds
        // The wound of 1100 leaves 50 of 1150 hit points. Taking back 150 would kill him, so he
        // stays at 1; without a wound he returns to 1000.
        Wound(man, wound);
        Kill(surgeon);
        Assert.Equal(left, man.hp);
    }

    [Fact]
    public void An_aura_that_is_destroyed_with_the_map_leaves_nothing_on_the_survivors()
    {
        using var arena = new Arena();
        // The aura outlives its owner by 60 seconds, so it is still there when it gets destroyed.
        arena.Learn("110", 3, 60);
        var (man, surgeon) = (arena.Own(x: 1), arena.Own("110"));
        arena.Run(.2f);
        // The reference is taken while the surgeon lives, since it is needed after his death.
        var aura = surgeon.MyCircle!;
        Kill(surgeon);
        Assert.True(man.IsCircle(k_circle_junyi));
        // Destroying the aura must undo its effects just as running out does, or the man would
        // keep hit points that nobody takes back.
        aura.Node.DestroyNow();
        Assert.Equal((false, Life), (man.IsCircle(k_circle_junyi), man.hp));
    }

    [Fact]
    public void A_medic_heals_the_five_with_the_fewest_hit_points_and_rests_between_sections()
    {
        using var arena = new Arena();
        int[] before = [600, 500, 600, 600, 400, 600, 600];
        XFightObject[] men = [.. before.Select((hp, i) => Wound(arena.Own(x: i - 3, z: 1), Life - hp))];
        var medic = Wound(arena.Own("9"), 900);
        arena.Run(1.1f);
        arena.Battle.isOver = true;
        arena.Run(2);
        // One round gives 8 to the two weakest and to the first three of those with 600. The medic
        // has the fewest of all but doesn't treat himself, and nothing more comes once the battle
        // is over.
        Assert.Equal([608, 508, 608, 608, 408, 600, 600, 100], men.Append(medic).Select(man => man.hp));
    }

    [Fact]
    public void The_traits_store_registers_a_unit_once()
    {
        using var arena = new Arena();
        var (traits, man) = (new XTeXingMgr(), Wound(arena.Own(), 500));
        traits.AddBujiFight(man, new XBujiData { add_danjia_per = .25f, add_zhuangdan_per = .5f });
        // This empty data would erase the bonus if it replaced the first entry. The clip of 10
        // with a quarter more still gives 13.
        traits.AddBujiFight(man, new XBujiData());
        Assert.Equal((13, .5f), (traits.AddFightDanJiaJi(10, man), traits.AddFightZhuangDanBuJi(2, man)));
        traits.RemoveBujiFight(man);
        // A unit that isn't registered gets the values passed in back unchanged.
        Assert.Equal((10, 2f), (traits.AddFightDanJiaJi(10, man), traits.AddFightZhuangDanBuJi(2, man)));
        traits.AddJunYiFight(man, .25f);
        Assert.Equal(Life, man.hp);
        traits.RemoveJunYiFight(man);
        Assert.Equal(1, man.hp);
    }
}
