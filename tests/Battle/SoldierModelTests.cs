/*
 * Clones the model of each troop in the unit table, plus two named ones, and checks the height of
 * its capsule and the place and direction of its muzzle while it shoots. The clone is unturned at
 * the origin, so world Z is his forward and world Y his height.
 */
namespace Convoy.Tests;

/// <summary>What the battle asks of the model of each troop, whatever he wears and carries.</summary>
public sealed class SoldierModelTests
{
    [Fact]
    public void Every_troop_can_be_hit_and_aims_ahead_of_himself()
    {
        using var game = TestGame.Start();
        string[] models =
        [
            .. XStaticMgr.instance.sattributeTable!.Rows.Select(unit => unit.res).Where(path => path.StartsWith("prefabs/Soldiers/")),
            XGameConsts.k_solider_res_saolei_bio, XGameConsts.k_solider_res_bu_sp,
        ];
        Assert.All(models, path =>
        {
            var soldier = Node.Clone(Resources.Template(path)!, null);
            Assert.Equal(1.6f, soldier.Need<CharacterCapsule>().Bounds.Size.Y, 2);
            var animator = soldier.GetBelow<Animator>()!;
            animator.Play("shoot");
            // The muzzle moves with the animation, so the pose needs some time before it is
            // measured.
            game.Run(seconds: .3f);

            var fire = animator.FindPart("fire_point")!;
            // A Z of .98 allows the muzzle to point about 11 degrees off.
            Assert.True(fire.Forward.Z > .98f, $"he shoots towards {fire.Forward}");
            Assert.InRange(fire.Position.Y, .7f, 1.2f);
            Assert.InRange(fire.Position.Z, .6f, 1.4f);             // past his shield and his hands
            soldier.DestroyNow();
        });
        Assert.Empty(game.Errors);
    }
}
