/*
 * Checks the effects a battle shows: each short one must end by itself at the time its template
 * states, without cutting off its particles, and each asset path held in a constant must lead to a
 * template. The paths come from two sources, the unit table and the constants of XGameConsts read
 * by reflection, so a new entry is tested without a change here. An effect meant to stay has to be
 * added to lasting, or it counts as short.
 */
using System.Reflection;

namespace Convoy.Tests;

/// <summary>What shots, hits, deaths and items show comes from a pool and goes back there by itself.</summary>
public sealed class EffectTests
{
    /// <summary>These stay until their unit or their holder ends them.</summary>
    static readonly string[] lasting =
    [
        XGameConsts.k_yiliao_light, XGameConsts.k_blue_light, XGameConsts.k_effects_shield_bilei_effect, XGameConsts.k_effects_shield_wusa_effect,
        XGameConsts.k_event_kongtou_redsmoke, XGameConsts.k_event_laotopu_diaoluo, XGameConsts.k_fangkongpao_quan, XGameConsts.k_beidian_eff,
    ];

    [Fact]
    public void Short_effects_end_when_their_last_particle_is_gone()
    {
        using var game = TestGame.Start();
        foreach (string path in ShortEffects())
        {
            float seconds = Resources.Template(path)!.Need<ParticleSystemTime>().time;
            var effect = XTools.CloneEffect(path, false, null)!;
            Assert.InRange(seconds, .1f, 3);
            // The effect is looked at .1 s before and .1 s after its stated end: one of 1.5 s must
            // live at 1.4 and be gone at 1.6.
            game.Run(seconds - .1f);
            Assert.True(effect != null, $"{path} ends too early");
            game.Run(.2f);
            Assert.True(effect == null, $"{path} does not end");

            foreach (var part in Resources.Template(path)!.GetAllBelow<Particles>(inactiveToo: true))
            {
                // A part with a rate emits until its duration is over; one without is counted from
                // its delay alone. Delay .1, duration .5 and life up to .8 give 1.4 s, or .9 s
                // without a rate. One frame must remain after that.
                float lastParticleDies = part.Delay + (part.Rate > 0 ? part.Duration : 0) + part.Life.Y;
                Assert.True(!part.Loop && lastParticleDies <= seconds - 1f / Time.TargetFrameRate, $"{path} cuts off {part.Node.Name}");
            }
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Empty paths belong to units without such an effect and are dropped. The gunfire names are
    /// added by hand because a list is no constant and NamedInCode can't find it.
    /// </summary>
    static IEnumerable<string> ShortEffects() =>
        XStaticMgr.instance.sattributeTable!.Rows.SelectMany(unit => new[] { unit.hit_eff, unit.shoot_eff, unit.dead_eff })
            .Concat(NamedInCode("prefabs/effects/").Except(lasting)).Concat(XGameConsts.diaobao_gunfire_eff_name).Append("prefabs/item/missile_hit")
            .Where(path => path != "").Distinct();

    [Fact]
    public void Every_asset_that_the_code_names_exists()
    {
        using var game = TestGame.Start();
        var paths = NamedInCode("prefabs/effects/").Concat(NamedInCode("prefabs/item/")).Concat(NamedInCode("prefabs/zidan/")).ToList();
        // The check of all paths would also pass on an empty list, for example after the folders
        // were renamed.
        Assert.NotEmpty(paths);
        Assert.All(paths, path => Assert.True(Resources.Template(path) != null, path));
    }

    /// <summary>
    /// IsLiteral keeps const fields only, so a path in a static readonly field is not found.
    /// Constants that are not strings fall out at OfType.
    /// </summary>
    static IEnumerable<string> NamedInCode(string folder) =>
        typeof(XGameConsts).GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral)
            .Select(field => field.GetRawConstantValue()).OfType<string>().Where(path => path.StartsWith(folder, StringComparison.Ordinal));
}
