namespace Convoy.Tests;

/// <summary>What shots, hits, deaths and items show comes from a pool and goes back there by itself.</summary>
public sealed class EffectTests
{
    [Fact]
    public void Short_effects_end_when_nothing_of_them_flies_any_more()
    {
        using var game = TestGame.Start();
        foreach (string path in ShortEffects())
        {
            float seconds = Resources.Template(path)!.Need<ParticleSystemTime>().time;
            var effect = XTools.CloneEffect(path, false, null)!;
            Assert.InRange(seconds, .1f, 3);
            game.Run(seconds - .1f);
            Assert.True(effect != null, $"{path} ends too early");
            game.Run(.2f);
            Assert.True(effect == null, $"{path} does not end");

            var whole = Node.Clone(Resources.Template(path)!, null);
            game.Run(seconds);
            Assert.True(whole.GetAllBelow<Particles>().TrueForAll(one => one.Pieces.Length == 0), $"{path} is cut off");
            whole.DestroyNow();
        }
        Assert.Empty(game.Errors);
    }

    static IEnumerable<string> ShortEffects() =>
        XStaticMgr.instance.sattributeTable!.Rows.SelectMany(unit => new[] { unit.hit_eff, unit.shoot_eff, unit.dead_eff })
            .Concat([XGameConsts.k_liudan_atk_effect, XGameConsts.k_liudan_atk_effect_small, XGameConsts.k_hit_eff_yedan, XGameConsts.k_shoot_eff_yedan, "prefabs/item/missile_hit"])
            .Concat(XGameConsts.diaobao_gunfire_eff_name)
            .Where(path => path != "").Distinct();
}
