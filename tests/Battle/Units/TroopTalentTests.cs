/*
 * Proves the effect of a troop's talents with a table of scenes, each a function that builds its
 * units in the arena, lets something happen and returns one number. The test measures a scene
 * before and after learning the talent and compares both numbers with the table. Scenes create
 * their units through the arena's side setting, so the same function serves player and enemy. The
 * helpers at the end are the building blocks of the scenes. They hand back the unit of interest,
 * so that calls can be nested and read from the inside out.
 */
using System.Numerics;
using static Convoy.Tests.Arena;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Tests;

/// <summary>Each talent is measured in a small scene, once without it and once with it, on the player's side and on the enemy's.</summary>
public sealed class TroopTalentTests
{
    /// <summary>
    /// Values go to Learn as they are, and Without and With are the readings before and after it; a
    /// yes or no is read as 1 or 0. PlayerOnly leaves out the enemy's run, for instance where the
    /// scene reads the player's energy or items.
    /// </summary>
    sealed record Case(string Troop, int Index, float[] Values, double Without, double With,
        Func<Arena, float> Measure, bool PlayerOnly = false);

    /// <summary>
    /// The usual soldier has 1000 hit points and deals 100, so a value of 25 often shows as a
    /// quarter: a stagger of 1.33 seconds becomes .9975. Fractions of whole things are rounded up,
    /// so 6 projectiles become 8 and a clip of 10 becomes 13. Rows with the same reading twice mark
    /// where a talent must not act: troop 105 finishes off a foe with 250 hit points, but one with
    /// 251 only loses the usual 100.
    /// </summary>
    static readonly Case[] cases =
    [
        new("8", 1, [25], 1.33, .9975, a => After(a.Own("8"), own => Hit(a.Foe(), own, k_zidan_type_bomb)).Left(k_debuff_type_shiheng)),
        new("8", 2, [25], 2, 5, a => After(a.Own("8"), own => { own.zidanNum = 2; Kill(a.Foe(), own); Kill(a.Foe(), own); }).zidanNum),
        new("8", 3, [25], 100, 75, a => Hit(a.Foe(), a.Own("8"), k_zidan_type_fire)),
        new("8", 4, [25, 100], .5, .75, a => a.Own("8").sdata_accuracy),
        new("8", 4, [25, 100], 1, .5, a => a.Own("8").sdata_attack_cd),
        new("8", 4, [25, 100], 0, 1, a => Flag(a.Own("8").Node.Need<XFightTujiMono>().red_line.Active)),

        new("9", 1, [2], 5, 7, a => Ward(a, patients: 8, x: 0).Count(patient => patient.hp > 500)),
        new("9", 2, [50], 0, 1, a => Ward(a, patients: 1, x: 9).Count(patient => patient.hp > 500)),
        new("9", 3, [25], 500, 750, a => After(Wound(a.Own(x: 6), 500), _ => Kill(a.Own("9"))).hp),
        new("9", 3, [25], 500, 500, a => After(Wound(a.Foe(z: 2), 500), _ => Kill(a.Own("9"))).hp),
        new("9", 4, [50], 508, 512, a => Ward(a, patients: 1, x: 2)[0].hp),
        new("9", 5, [100], 508, 1000, a => Ward(a, patients: 1, x: 2)[0].hp),

        new("10", 1, [100], 0, 1, a => Flag(Splashed(a, "10", "10.2"))),
        new("10", 2, [1.5f], 2, 3.5, a => After(a.Foe(), foe => Hit(a.Own("10"), foe)).Left(k_debuff_type_zhimang)),
        new("10", 3, [50], 100, 150, a => Dealt(a, "10")),
        new("10", 4, [3], 2, 2 / 1.5, a => After(a.Own("10"), own => Fire(a, own, Wound(a.Foe(), 999))).sdata_loading_time),
        new("10", 5, [50], 1000, 950, a => After(a.Foe(z: 1), _ => { Kill(a.Own("10")); a.Run(1.5f); }).hp),

        new("21", 1, [3], 1, .8, a => After(a.Own(x: 4), _ => Kill(a.Own())).sdata_attack_cd),
        new("21", 1, [3], 1, 1, a => After(a.Own("8", x: 4), _ => Kill(a.Own())).sdata_attack_cd),
        new("21", 3, [25], 2, 1, a => After(a.Foe("8"), foe => Hit(a.Own(), foe)).sdata_move_speed),
        new("21", 3, [25], 100, 75, a => Dealt(a, "21")),
        new("21", 4, [50], 400, 100 + 150 + 200 + 200, a => Hits(a.Own(), a.Foe(), 4)),
        new("21", 5, [25], 100, 125, a => Dealt(a, "21")),

        new("22", 1, [25], 10, 13, a => a.Own("22").sdata_attack_distance),
        new("22", 2, [25], 10, 13, a => a.Own("22").zidanNum),
        new("22", 3, [75], 950, 925, a => After(Broad(a.Foe(z: 7)), _ => Fire(a, a.Own("22"), a.Foe(z: 5))).hp),
        new("22", 4, [100], 0, 1.33, a => After(a.Foe(), foe => Hit(a.Own("22"), foe)).Left(k_debuff_type_shiheng)),
        new("22", 5, [1], 0, 1, a => Flag(a.Started(a.Create("22", a.Side, withAi: true)).isStealth)),

        new("23", 1, [100], 0, 1, a => Flag(Splashed(a, "23", "23.2"))),
        new("23", 2, [100], 0, 1, a => Flag(NeverMissesABuilding(a)), PlayerOnly: true),
        new("23", 3, [2], 0, 2, a => After(a.Building("3"), bunker => Hit(a.Own("23"), bunker)).Left(k_debuff_type_xuruo)),
        new("23", 4, [100], 0, 1, a => After(a, _ => Fire(a, a.Own("23"), a.Foe(), removeTarget: true)).Count<XTrapZidanObject>()),
        new("23", 5, [25, 12.5f], 0, .25, a => Wound(a.Own("23"), 600).GetShootAtkAddPer()),

        new("101", 1, [50], 5, 6.5, RushSpeed),
        new("101", 2, [25], 100, 75, a => Hit(a.Foe(), a.Own("101"), k_zidan_type_chuantou)),
        new("101", 3, [25], 100, 150, a => Reloading(Wound(a.Own("101"), 100)).shield),
        new("101", 3, [25], 0, 0, a => Reloading(Wound(a.Own("101"), 200)).shield),
        new("101", 4, [100], 1.33, 0, a => After(a.Own("101"), own => own.AddDebuff(k_debuff_type_shiheng)).Left(k_debuff_type_shiheng)),
        new("101", 5, [.8f, .2f], 0, .4, a => SecondsInvulnerable(a, a.Own("101"), 2.2f)),

        new("102", 1, [50], 10, 15, a => a.Own("102").sdata_attack_distance),
        new("102", 2, [25], 0, .25, a => After(a.Own("102"), _ => a.Foe("102")).GetShootAtkAddPer()),
        new("102", 2, [25], 0, 0, a => After(a.Own("102"), _ => a.Foe()).GetShootAtkAddPer()),
        new("102", 3, [100, 9], 0, 1, a => Flag(Facing(a, "102", a.Foe(z: 3)).debuff.Is(k_debuff_type_kesou))),
        new("102", 4, [25, 1], 0, -25, a => BesideFlameVictim(a, .5f).GetOnHitKangXing(k_zidan_type_fire)),
        new("102", 4, [25, 1], 0, 0, a => BesideFlameVictim(a, 1.1f).GetOnHitKangXing(k_zidan_type_fire)),
        new("102", 5, [3], 0, 1, a => Flag(After(a.Foe(z: 3), foe => Fire(a, a.Own("102"), foe)).dot.Is(k_dot_type_burn_jiaotu))),

        new("103", 1, [25], 0, 25, a => EnergyFrom(a, () => ClearMine(a)), PlayerOnly: true),
        new("103", 2, [100], 0, 1, a => After(a.Hud, hud => { hud.item_ids["i2"] = 0; ClearMine(a); }).item_ids["i2"], PlayerOnly: true),
        new("103", 3, [25], 500, 750, a => ClearMine(a).hp, PlayerOnly: true),
        new("103", 4, [1], 2, 0, a => After(a.Own("103"), own => own.AddDebuff(k_debuff_type_zhimang)).Left(k_debuff_type_zhimang)),
        new("103", 4, [1], 0, 1, a => Flag(a.Own("103").Node.Name.StartsWith("saolei_bio"))),
        new("103", 5, [100, 1.5f], 0, 1.5, a => After(a.Foe(), foe => Hit(foe, a.Own("103"))).Left(k_debuff_type_mabi)),

        new("104", 1, [50], 0, 1, a => Followers(a, "104", 1, x: 8).Count(InAura)),
        new("104", 2, [2], 4, 6, a => Followers(a, "104", 7).Count(InAura)),
        new("104", 3, [25], 0, 25, a => EnergyFrom(a, () => Kill(a.Own("104"))), PlayerOnly: true),
        new("104", 5, [1], 0, 1, a => Lingers(a, "104")),

        new("105", 1, [100], 0, 1, a => Flag(AfterKills(a, "105", 1).isStealth)),
        new("105", 2, [2], 0, 2,
            a => After(a.Foe(), foe => Hit(After(a.Own("105"), own => own.NextSpAttack = true), foe)).Left(k_debuff_type_shiheng)),
        new("105", 3, [25], 150, 0, a => After(Wound(a.Foe(), 750), foe => Hit(a.Own("105"), foe)).hp),
        new("105", 3, [25], 151, 151, a => After(Wound(a.Foe(), 749), foe => Hit(a.Own("105"), foe)).hp),
        new("105", 4, [25, 12.5f, 25], 500, 525, a => After(Wound(a.Own("105"), 500), own => Hit(own, a.Foe())).hp),
        new("105", 4, [25, 12.5f, 25], 1000, 1250, a => AfterKills(a, "105", 3).TotalHp),
        new("105", 5, [12.5f, 25], 0, .125, a => AfterKills(a, "105", 1).GetShootAtkAddPer()),
        new("105", 5, [12.5f, 25], 0, .25, a => AfterKills(a, "105", 3).GetShootAtkAddPer()),

        new("106", 1, [50], 1, 6,
            a => After(a.Own(), own => { own.zidanNum = 1; a.Own("106", x: 9); Kill(a.Building("1"), own); }).zidanNum, true),
        new("106", 2, [1], 0, 1, a => Lingers(a, "106")),
        new("106", 3, [100], 0, 1.33, a => After(a.Foe(), foe => Hit(Followers(a, "106", 1)[0], foe)).Left(k_debuff_type_shiheng)),
        new("106", 5, [100, 50], 100, 250, a => Hit(Followers(a, "106", 1)[0], a.Foe())),

        new("107", 1, [25], 6, 8, a => Projectiles<XZidanObject>(a, "107", shotsBefore: 0)),
        new("107", 2, [25], 100, 75, a => Hit(a.Foe(), a.Own("107"))),
        new("107", 3, [100], 0, 1, a => After(Kill(Kill(a.Own("107"))), _ => a.Run(.9f)).hp),
        new("107", 3, [100], 0, 0, a => After(Kill(a.Own("107")), _ => a.Run(1.1f)).hp),
        new("107", 4, [2.2f], 500, 200, a => Hits(a.Foe("8"), a.Own("107"), 5)),
        new("107", 5, [3, 2], 6, 8, a => Projectiles<XZidanObject>(a, "107", shotsBefore: 3)),
        new("107", 5, [3, 2], 6, 6, a => Projectiles<XZidanObject>(a, "107", shotsBefore: 4)),

        new("108", 1, [100], 0, 1, a => Summoned(a, "108", () => Kill(a.Own("108")))),
        new("108", 1, [100], 0, 0, a => Summoned(a, "108", () => Kill(a.Started(a.Create("108", a.Side, counted: false))))),
        new("108", 2, [100], 0, 1, a => Flag(Scouted(a, x: 8).debuff.Is(k_debuff_type_baolu))),
        new("108", 3, [20], 130, 150, a => Hit(a.Own("108"), Exposed(a.Foe()))),
        new("108", 4, [50], 130, 115, a => Hit(a.Foe(), Exposed(a.Own("108")))),
        new("108", 5, [1], 0, 1, a => Flag(Scouted(a, x: 2).debuff.Is(k_debuff_type_xuruo))),

        new("109", 1, [25], 0, 250, a => After(a.Own(x: 4), _ => Kill(a.Own("109"))).shieldBilei),
        new("109", 2, [25], 1000, 975, a => After(a.Foe(), foe => Hit(foe, a.Own("109"))).hp),
        new("109", 2, [25], 1000, 1000, a => After(a.Foe(), foe => Hit(foe, a.Own("109"), k_zidan_type_fire)).hp),
        new("109", 3, [50, .5f, 12.5f, 25, 1], 500, 750, a => After(Wound(a.Own("109"), 500), _ => a.Run(1.2f)).hp),
        new("109", 3, [50, .5f, 12.5f, 25, 1], 0, .5, a => After(Wound(a.Own("109"), 500), _ => a.Run(1.2f)).GetShootAtkAddPer()),
        new("109", 4, [100, 12.5f], 0, 125, a => After(a.Own(x: 4), _ => a.Own("109")).shieldBilei),
        new("109", 5, [25], 0, .25, a => After(a.Own(), own => own.AddShieldBilei(1)).GetShootAtkAddPer()),

        new("110", 1, [1], 4, 5, a => Followers(a, "110", 7).Count(InAura)),
        new("110", 2, [50], 1150, 1230, a => Followers(a, "110", 1)[0].hp),
        new("110", 3, [1], 0, 1, a => Lingers(a, "110")),
        new("110", 4, [25], 100, 75, a => Hit(a.Foe(), Followers(a, "110", 1)[0])),
        new("110", 5, [50, 50], 1150, 1230, a => After(After(a, _ => Wound(a.Own("110", z: -2), 500)).Own(), _ => a.Run(.2f)).hp),

        new("111", 1, [1], .1, 0, a => After(a.Own("111"), own => own.AddDebuff(k_debuff_type_kesou)).Left(k_debuff_type_kesou)),
        new("111", 2, [1.5f], 3.5, 5, a => Wound(a.Own("111"), 750).norbuff.Get(k_normalbuff_type_kuangbao)!.time),
        new("111", 3, [25], 250, 500, a => After(Wound(a.Own("111"), 750), _ => a.Run(3.6f)).hp),
        new("111", 4, [25, 12.5f], 0, .25, a => Wound(a.Own("111"), 600).GetShootAtkAddPer()),
        new("111", 5, [50], 0, 1, a => Kill(Wound(a.Own("111"), 500)).hp),

        new("112", 1, [100], 100, 200, a => Hit(a.Own("112"), a.Foe())),
        new("112", 2, [50], 200, 250, a => Hit(After(a.Own("112"), own => own.crit = 1), a.Foe())),
        new("112", 3, [1], 200, 300, a => Hits(AfterKills(a, "112", 1), a.Foe(), 2)),
        new("112", 4, [2], 0, 2, a => After(a.Foe(), foe => Hit(After(a.Own("112"), own => own.crit = 1), foe)).Left(k_debuff_type_xuruo)),
        new("112", 5, [25], 100, 125, a => Hit(a.Own("112"), After(a.Foe(), foe => foe.AddDebuff(k_debuff_type_yazhi)))),
        new("112", 5, [25], 100, 100, a => Hit(a.Own("112"), After(a.Foe(), foe => foe.AddDebuff(k_debuff_type_jiansu_yedan)))),

        new("113", 1, [100], 3, 4, Bounces),
        new("113", 2, [100], 0, 1, a => Summoned(a, "102", () => Kill(a.Own("113")))),
        new("113", 3, [25], 600, 500, a => After(Ignited(a), foe => foe.AddHp(100, true)).hp),
        new("113", 3, [25], 0, .25, a => Ignited(a).GetShootAtkDecPer()),
        new("113", 4, [50], 100, 150, FirstBounceDamage),
        new("113", 5, [1, 50], 1, 2, a => Projectiles<XLiuDanLineZiDanObject>(a, "113", shotsBefore: 1)),

        new("114", 1, [25], 1000, 1250, a => Called(a).hp),
        new("114", 1, [25], 0, .25, a => Called(a).GetShootAtkAddPer()),
        new("114", 1, [25], 1000, 1000, a => a.Own().hp),
        new("114", 2, [100, 1.5f], 0, 2, a => Summoned(a, "21", () => a.Own("114"))),
        new("114", 3, [25], 1, 2, a => Summoned(a, "21", () => Wound(a.Own("114"), 500))),
        new("114", 4, [25], .5, .75, a => Called(a).sdata_accuracy),
        new("114", 4, [25], 1, .8, a => Called(a).sdata_attack_cd),
        new("114", 5, [25], 0, 1, a => Flag(Called(a) is { hp: 1250, sdata_accuracy: .75f } guard && guard.Node.Name.StartsWith("bu_sp"))),
    ];

    /// <summary>
    /// A troop comes up once however many rows it has, so a new row for a known troop needs no
    /// further change.
    /// </summary>
    public static TheoryData<string> Troops => [.. cases.Select(one => one.Troop).Distinct()];

    /// <summary>
    /// One test per troop. Its rows share an arena, and wrong readings are collected instead of
    /// stopping at the first, so that one run shows the whole extent of a broken talent.
    /// </summary>
    [Theory]
    [MemberData(nameof(Troops))]
    public void The_talents_of_a_troop_do_what_they_promise(string troop)
    {
        using var arena = new Arena();
        List<string> faults = [];
        foreach (var one in cases.Where(one => one.Troop == troop))
            foreach (bool side in one.PlayerOnly ? [true] : new[] { true, false })
            {
                // Has to be set before measuring, since Own and Foe in the scenes depend on it.
                arena.Side = side;
                // Without this the talent learned for the previous row or side would still act in
                // the reading "without".
                arena.Forget();
                Check(one, "without", one.Without);
                arena.Learn(troop, one.Index, one.Values);
                Check(one, "with", one.With);
            }
        Assert.True(faults.Count == 0, string.Join("\n", faults));

        void Check(Case one, string how, double expected)
        {
            // Units left from the previous reading would fight, stand in the way or be counted in
            // this one.
            arena.Clear();
            // Scenes that need a sure shot raise the accuracy in sdata, while others expect the
            // plain .5, so it is set back before any unit is created.
            Row(troop).accuracy = .5f;
            float found = one.Measure(arena);
            // The tolerance covers times that are only exact to a frame, and rounded expectations
            // such as 1.33.
            if (Math.Abs(found - expected) > .02)
                faults.Add($"{(arena.Side ? "player" : "enemy")} {how} talent {one.Index}: {found} instead of {expected}");
        }
    }

    [Theory]
    [InlineData(false, 4, false)]
    [InlineData(false, 5, true)]
    [InlineData(true, 15, false)]
    public void An_enemy_has_a_talent_by_level_and_the_player_only_by_learning(bool isGood, int lv, bool active)
    {
        using var arena = new Arena();
        // The level is fixed here so that 4 and 5 fall on either side of it. For the player even
        // level 15 isn't enough, as he hasn't learned the talent.
        Tables.GetTalentTable("8", 2)!.unlock_lv = 5;
        Assert.Equal(active, XTalentTool.IsTalentActive("8", 2, isGood, lv));
        Assert.False(XTalentTool.IsTalentActive("no troop", 2, isGood, lv));
    }

    [Fact]
    public void Talent_values_are_rounded_in_the_player_s_favour()
    {
        using var arena = new Arena();
        // Nothing is learned yet, so the defaults apply: .25 comes back as it is, and 10 with a
        // tenth more gives 11.
        Assert.Equal((.25f, 11), (XTalentTool.GetTalentPer("8", 1, defaultPer: .25f), XTalentTool.GetTalentAddPer(10, "8", 1, defaultPer: .1f)));
        Assert.Null(XTalentTool.GetTalentValueS("8", 1));
        arena.Learn("8", 1, 15, 30, 3, 4, 5);
        // 10 and 15 percent more is 11.5, which gives 12. vIndex counts from 1, so 2 picks the 30:
        // 7 less 30 percent is 4.9, which gives 5.
        Assert.Equal((12, 5), (XTalentTool.GetTalentAddPer(10, "8", 1), XTalentTool.GetTalentDecPer(7, "8", 1, vIndex: 2)));
        // The fourth and fifth value can't be read this way; the first, 15, comes instead. Whoever
        // needs them must take the whole list, as the next line does.
        Assert.Equal([15, 30, 3, 15, 15], Enumerable.Range(1, 5).Select(index => XTalentTool.GetTalentValue("8", 1, vIndex: index)));
        Assert.Equal([15, 30, 3, 4, 5], XTalentTool.GetTalentValueS("8", 1)!);
    }

    /// <summary>
    /// The subject is an argument and so exists before the step runs, which fixes the order in
    /// which a scene creates its units. Returning it lets the caller read what the step did to it.
    /// </summary>
    static T After<T>(T subject, Action<T> step)
    {
        step(subject);
        return subject;
    }

    static float Flag(bool on) => on ? 1 : 0;
    /// <summary>
    /// The hits fall one after another on the same target, so a bonus that builds up shows in the
    /// sum: 100, 150, 200 and 200 for talent 4 of troop 21.
    /// </summary>
    static int Hits(XBaseObject from, XBaseObject to, int count) => Enumerable.Range(0, count).Sum(_ => Hit(from, to));
    /// <summary>
    /// Looks for any of the auras that follow their owner, so the same check serves all the
    /// leaders.
    /// </summary>
    static bool InAura(XBaseObject unit) => k_circle_follow_owner.Any(unit.IsCircle);
    static XFightObject Exposed(XFightObject unit) => After(unit, _ => unit.AddDebuff(k_debuff_type_baolu));
    /// <summary>
    /// The clip is emptied first to make it a real reload. For troop 101 a shield with 100 left
    /// then grows to 150, while a broken one stays at 0.
    /// </summary>
    static XFightObject Reloading(XFightObject unit) => After(unit, _ => { unit.zidanNum = 0; unit.AddZidanNum(); });
    /// <summary>
    /// Not being counted is what marks a soldier as called in; an ordinary one gets nothing from
    /// the commander's talents, as a row of the table checks.
    /// </summary>
    static XFightObject Called(Arena a) => a.Started(a.Create("21", a.Side, counted: false));

    /// <summary>Somebody whom a shot through the man before him can't miss, although it strays a little.</summary>
    static XFightObject Broad(XFightObject unit) => After(unit, _ => unit.Node.LocalScale = new Vector3(2));

    static XFightObject AfterKills(Arena a, string troop, int kills) => After(a.Own(troop), own =>
    {
        // Each kill needs a fresh foe, and passing the soldier as the killer credits it to him.
        for (int i = 0; i < kills; i++) Kill(a.Foe(), own);
    });

    /// <summary>One sure shot, and the time for it to land.</summary>
    static void Fire(Arena a, XFightObject own, XBaseObject target, bool removeTarget = false)
    {
        own.sdata.accuracy = 1;
        // The shot starts from the fire point, which turns with the soldier.
        own.Node.LookAt(target.Node.Position);
        // A refused shot must fail here; otherwise it would look like a talent without effect.
        Assert.True(own.Shoot(own.isGood, own.mn.fire_point, target.myTargetV3, target.sdata.type));
        // With the target gone the projectile meets nobody there and flies on, which the scenes
        // for traps and bounces need.
        if (removeTarget) target.Node.DestroyNow();
        a.Run(2.5f);
    }

    /// <summary>
    /// The damage is read from the lost hit points once the projectile has landed, so it includes
    /// whatever happens on the way and on impact. The victim must have the full Life at the start.
    /// </summary>
    static int Dealt(Arena a, string troop) => Life - After(a.Foe("8"), foe => Fire(a, a.Own(troop), foe)).hp;

    /// <summary>Whether a blast reaches somebody who stands a little outside its usual radius.</summary>
    static bool Splashed(Arena a, string troop, string blast)
    {
        // The radius comes from the table, so the bystander stays exactly 1 outside it when the
        // balance changes. Only a larger blast can reach him.
        float radius = Tables.GetZiDan(blast)!.zidan_radius;
        var bystander = a.Foe(x: radius + 1);
        var own = a.Own(troop);
        // The projectile is created directly, without a shot by the soldier, so neither his
        // accuracy nor his reload has a say. He is passed along as its owner, through whom the
        // talent can be found.
        var shot = new Shot(own.isGood, own.mn.fire_point.Position, Middle + new Vector3(0, 0, 6), Damage, 0, own);
        if (troop == "10") XLiuDanLineZiDanObject.Create(troop, shot, default, col_bomb: true);
        else XHuoJianLineZiDanObject.Create(troop, shot);
        a.Run(2);
        return bystander.hp < Life;
    }

    static bool NeverMissesABuilding(Arena a)
    {
        var (own, target) = (a.Own("23"), a.Building("1", z: 9));
        // At this accuracy four hits in a row are next to impossible without the talent. That
        // keeps the reading "without" at 0 although chance is involved.
        own.sdata.accuracy = .01f;
        // All stops at the first miss, so four rounds are only played when the shots hit.
        return Enumerable.Range(0, 4).All(_ =>
        {
            int before = target.hp;
            own.Shoot(true, own.mn.fire_point, target.myTargetV3, target.sdata.type);
            a.Run(2);
            return target.hp < before;
        });
    }

    static int Projectiles<T>(Arena a, string troop, int shotsBefore) where T : Component
    {
        // Setting the count of earlier shots reaches a talent that acts on a certain shot without
        // firing the others: with 3 before it troop 107 sends out 8 projectiles, with 4 the usual
        // 6.
        var own = After(a.Own(troop), own => own.shootCount = shotsBefore);
        own.Shoot(own.isGood, own.mn.fire_point, Middle + new Vector3(0, 1, 9), 0);
        // The shot doesn't leave within the call, so frames are stepped until it is counted.
        // Counting right after that finds the projectiles still in flight; the limit of 60 frames
        // ends the loop if no shot comes.
        for (int frame = 0; frame < 60 && own.shootCount == shotsBefore; frame++) a.Game.Step();
        return a.Count<T>();
    }

    static float Bounces(Arena a)
    {
        Projectiles<XLiuDanLineZiDanObject>(a, "113", 0);
        int blasts = 0;
        // Blasts vanish again, so only increases from one frame to the next are added up: the
        // counts 0, 1, 1, 0, 1 make 2 blasts.
        for (int frame = 0, before = 0; frame < 300; frame++, a.Game.Step())
        {
            int now = a.Count<XZidanAoeObject>();
            blasts += Math.Max(0, now - before);
            before = now;
        }
        return blasts;
    }

    /// <summary>Soldiers at half their hit points, after a medic's first round.</summary>
    static XFightObject[] Ward(Arena a, int patients, float x) =>
        After(Squad(a, patients, x).Select(patient => Wound(patient, 500)).ToArray(), _ => { a.Own("9"); a.Run(1.1f); });

    /// <summary>
    /// The squad is created before its leader, an order that Lingers relies on. The .2 seconds give
    /// the aura time to take its men in.
    /// </summary>
    static XFightObject[] Followers(Arena a, string leader, int count, float x = 1) =>
        After(Squad(a, count, x), _ => { a.Own(leader); a.Run(.2f); });
    /// <summary>
    /// Rows of three behind one another: with x 1 the fifth soldier, i = 4, stands at x 2 and z -2.
    /// </summary>
    static XFightObject[] Squad(Arena a, int count, float x) => [.. Enumerable.Range(0, count).Select(i => a.Own("8", x + i % 3, -1 - i / 3))];

    /// <summary>1 when the aura is still there half a second after its owner's death, and gone after a second.</summary>
    static float Lingers(Arena a, string leader)
    {
        var follower = Followers(a, leader, 1)[0];
        // The leader was created last and so is the last in the list; if anything were created
        // after him, this would kill the wrong one.
        Kill(a.Battle.Soldiers(a.Side)[^1]);
        a.Run(.5f);
        bool stayed = InAura(follower);
        a.Run(.7f);
        // Only an aura that is there at .5 seconds and gone at 1.2 gives 1. One that ends at once
        // gives 0 - 0, and one that never ends gives 1 - 1.
        return Flag(stayed) - Flag(InAura(follower));
    }

    /// <summary>
    /// The neighbour exists before the other foe is killed, so the effect of that death can reach
    /// him. Read after .5 seconds he is weaker against fire, after 1.1 no longer.
    /// </summary>
    static XFightObject BesideFlameVictim(Arena a, float seconds) => After(a.Foe(x: 1), _ => { Kill(a.Foe(), a.Own("102")); a.Run(seconds); });
    /// <summary>
    /// At half his hit points there is room for a heal, so a talent that spoils healing becomes
    /// visible.
    /// </summary>
    static XFightObject Ignited(Arena a) => After(Wound(a.Foe(), 500), foe => foe.AddDot(k_dot_type_burn_a, 1));

    /// <summary>
    /// Counts the frames in which the unit can't be hurt, at 60 a second. Over 2.2 seconds the
    /// expected .4 is two spells of .2.
    /// </summary>
    static float SecondsInvulnerable(Arena a, XFightObject unit, float seconds) =>
        Enumerable.Range(0, (int)(seconds * 60)).Count(_ => a.Started(unit).isWudi) / 60f;

    static float RushSpeed(Arena a)
    {
        // The comrade's place is mirrored for the enemy, so that both sides play the same scene.
        // The runner needs his AI, as nothing here orders him to move.
        a.Own(z: a.Side ? 8 : -8);
        return After(a.Create("101", a.Side, withAi: true), _ => a.Run(.5f)).GetRunSpeed();
    }

    /// <summary>An enemy <paramref name="x"/> beside the one that a scout shoots at.</summary>
    static XFightObject Scouted(Arena a, float x)
    {
        // This foe is the one that gets shot at, so whatever reaches the second one comes from the
        // talent and not from a hit.
        a.Foe();
        return Facing(a, "108", a.Foe(x: x));
    }

    /// <summary>The enemy after a soldier of that troop has had time to open fire by himself.</summary>
    static XFightObject Facing(Arena a, string troop, XFightObject foe) =>
        After(foe, _ => { a.Create(troop, a.Side, withAi: true); a.Run(1.5f); });

    static float FirstBounceDamage(Arena a)
    {
        Level("113").dot_id = "";
        Tables.GetZiDan("113.2")!.zidan_radius = 0;                 // the scatter grows with it, and the bounce would double that
        // He stands far behind the target, so that the first blast spares him and the lost hit
        // points come from the bounce alone.
        var behind = a.Foe(z: 11);
        Fire(a, a.Own("113"), a.Foe(), removeTarget: true);
        return Life - behind.hp;
    }

    static XFightObject ClearMine(Arena a)
    {
        (Row("201").dead_tili, a.Hud.cur_game_tili) = (0, 0);
        var mine = a.Building("201", z: 5);
        // The wound leaves room for the healing of talent 3, from 500 to 750. The sapper finds and
        // clears the mine by his own AI, within the 6 seconds below.
        var sapper = Wound(a.Started(a.Create("103", true, withAi: true)), 500);
        a.Run(6);
        // Several rows expect 0 or no change without the talent, which a mine that was never
        // cleared would give as well.
        Assert.True(mine == null);
        return sapper;
    }

    /// <summary>
    /// The stock is emptied first, so the result is what the step brought in. A step may empty it
    /// once more, as ClearMine does.
    /// </summary>
    static int EnergyFrom(Arena a, Action step) => After(a.Hud, hud => { hud.cur_game_tili = 0; step(); }).cur_game_tili;

    static int Summoned(Arena a, string troop, Action step)
    {
        if (!a.Side) a.Building("1", z: 25);
        step();
        a.Run(2.5f);
        // Soldiers placed by a scene are normally counted ones, so asking for uncounted ones finds
        // only those that a talent brought in. The run before it gives them time to appear.
        return a.Battle.Soldiers(a.Side).Count(unit => unit is XFightObject { isCountBingNum: false } && unit.Is(troop));
    }
}
