/*
 * Builds a soldier with a hidden shield and an unrelated third model, then checks that painting
 * and showing work on the whole soldier tree and stop there.
 */
namespace Convoy.Tests;

public sealed class SolidModelTests
{
    [Fact]
    public void Changes_to_a_model_reach_its_hidden_parts_and_no_other_model()
    {
        using var game = TestGame.Start();
        var soldier = new Node("soldier");
        var body = soldier.Add<SolidModel>();
        var shield = new Node("shield", soldier) { Active = false }.Add<SolidModel>();
        var other = new Node("other").Add<SolidModel>();
        var shared = new Material(Material.Solid);
        foreach (var part in new[] { body, shield, other }) part.Material = shared;

        SolidModel.Paint(soldier, Colour.Black, Colour.Clear);
        // The three parts were handed one Material object, so White on the other model shows that
        // this write stays out of it.
        body.SetColour("_HColor", Colour.Black);
        Assert.Equal(Colour.Black, shield.Accent);
        Assert.Equal(Colour.Clear, other.Accent);
        Assert.Equal(Colour.White, other.Material!["_HColor"]);

        Assert.Equal([body, other], SolidModel.Shown.ToArray());
        SolidModel.Show(soldier, false);
        // Switching the shield on after the hiding must not bring it back into Shown.
        soldier.Find("shield")!.Active = true;
        Assert.Equal([other], SolidModel.Shown.ToArray());
        SolidModel.Show(soldier, true);
        Assert.Equal(3, SolidModel.Shown.Length);
    }
}
