namespace Convoy.Tests;

public sealed class DamagedSaveScreenTests
{
    /// <summary>Every eighth preview, to keep it short; <c>bench Stress saves</c> goes through all of them.</summary>
    [Fact]
    public void A_damaged_save_gets_through_the_screens_and_into_a_battle()
    {
        using var game = TestGame.Start();
        var save = new DamagedSave();
        var previews = PreviewCatalog.Names.Where((_, index) => index % 8 == 0).ToList();
        Assert.All(previews, preview => save.LeadThrough(preview, seed: previews.IndexOf(preview)));
        Assert.InRange(save.Unfinished.Count, 0, previews.Count / 3);
    }
}
