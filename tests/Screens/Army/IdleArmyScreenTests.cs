/*
 * Opens the army previews one at a time for a late player, lets the screen settle, then measures
 * one more stretch of play for bytes allocated on this thread and for values written to the
 * preferences. The store is wrapped in a counting decorator once the opening is over, so the cost
 * of opening a screen stays out of both figures.
 */
namespace Convoy.Tests;

/// <summary>The army's screens refresh in every frame, which must cost nothing while nothing changes.</summary>
public sealed class IdleArmyScreenTests : ArmyTest
{
    sealed class CountingPrefs(IPrefsStore store) : IPrefsStore
    {
        public int Writes { get; private set; }

        public bool Has(string key) => store.Has(key);
        public object? Get(string key) => store.Get(key);
        public void Delete(string key) => store.Delete(key);
        public void DeleteAll() => store.DeleteAll();
        public bool Flush() => store.Flush();

        public void Set(string key, object value)
        {
            // Counted before the inner store is called, so writing a value that has not changed
            // counts as well.
            Writes++;
            store.Set(key, value);
        }
    }

    [Theory]
    [InlineData(nameof(ArmyPreviews.ArmyWithFragments))]
    [InlineData(nameof(ArmyPreviews.TroopLevelUp))]
    [InlineData(nameof(ArmyPreviews.MeltEquipment))]
    [InlineData(nameof(ArmyPreviews.EquipmentReset))]
    [InlineData(nameof(ArmyPreviews.ArmyItems))]
    [InlineData(nameof(ArmyPreviews.ItemPage))]
    [InlineData(nameof(ArmyPreviews.ArmyVehicles))]
    [InlineData(nameof(ArmyPreviews.VehiclePage))]
    [InlineData(nameof(ArmyPreviews.LineUpTroopInfo))]
    [InlineData(nameof(ArmyPreviews.LineUpVehicles))]
    [InlineData(nameof(ArmyPreviews.BigTroopPage))]
    [InlineData(nameof(ArmyPreviews.BigItemPage))]
    public void An_open_screen_makes_no_garbage_and_saves_nothing(string preview)
    {
        SamplePlayer.Late.Enter();
        PreviewCatalog.Open(preview);
        XMainUi.self!.Enabled = false;                              // the lobby's own upkeep is not measured here
        if (XMainStartUi.instance != null) XMainStartUi.instance.Node.Active = false;
        game.Run(3);
        var saves = new CountingPrefs(Prefs.Store);
        Prefs.Store = saves;
        // Read after the wrapper has been built, because its own allocation would otherwise show
        // up in the difference.
        long before = GC.GetAllocatedBytesForCurrentThread();
        game.Run(1);
        Assert.Equal((0, 0), (GC.GetAllocatedBytesForCurrentThread() - before, saves.Writes));
    }
}
