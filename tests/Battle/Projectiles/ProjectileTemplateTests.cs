/*
 * Holds the projectile table against the templates it names, so that a wrong collider is found
 * here and not as a projectile that misses in battle. No projectile is launched; the started game
 * just supplies the tables and resources.
 */
namespace Convoy.Tests;

/// <summary>Projectiles find their victims with the trigger of their template.</summary>
public sealed class ProjectileTemplateTests
{
    [Fact]
    public void A_projectile_has_a_trigger_and_a_blast_reaches_as_far_as_its_row_says()
    {
        using var game = TestGame.Start();
        foreach (var row in XStaticMgr.instance.zidanS!.Rows.Where(row => row.id != XStaticIdS.k_liuan_yichan_zidan_id))      // that one only ticks
        {
            var colliders = Resources.Template(row.zidan_res)!.GetAllBelow<Collider>(inactiveToo: true);
            // The list pattern matches exactly one collider, and only if it is a trigger. Inactive
            // nodes count too, so a hidden second collider fails as well, and the index below has
            // an element to read.
            Assert.True(colliders is [{ IsTrigger: true }], $"{row.zidan_res} needs one trigger");
            // Rows without a blast time or a radius have no reach to compare.
            if (row.bomb_time > 0 && row.zidan_radius > 0)
                Assert.True(colliders[0] is SphereCollider blast
                    && blast.Radius == row.zidan_radius, $"{row.zidan_res} does not reach {row.zidan_radius} units");
        }
    }

    [Theory]
    [InlineData("gun")]
    [InlineData("heavy")]
    [InlineData("sniper")]
    [InlineData("107")]
    [InlineData("bite")]
    [InlineData("i1")]
    public void A_bullet_has_a_box_that_can_be_stretched_along_its_flight(string id)
    {
        using var game = TestGame.Start();
        Assert.True(Resources.Template(XStaticMgr.instance.GetZiDan(id)!.zidan_res)!.Get<BoxCollider>() != null);
    }
}
