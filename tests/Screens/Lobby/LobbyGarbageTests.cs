/*
 * Fails when the typical frame of an open lobby screen allocates managed memory, measured on the
 * test's own thread around each game step.
 */
namespace Convoy.Tests;

public sealed class LobbyGarbageTests : LobbyTest
{
    /// <summary>The median, because badges and clocks may work things out a few times a second.</summary>
    [Theory]
    [InlineData(nameof(LobbyPreviews.Barracks))]
    [InlineData(nameof(LobbyPreviews.PlayerInfo))]
    [InlineData(nameof(LobbyPreviews.BuyTicket))]
    [InlineData(nameof(DailyPreviews.Tasks))]
    [InlineData(nameof(DailyPreviews.Patrol))]
    [InlineData(nameof(ChapterMapPreviews.ChapterMap))]
    public void An_ordinary_frame_of_an_open_screen_allocates_nothing(string preview)
    {
        Enter(SamplePlayer.Late);
        PreviewCatalog.Open(preview);
        // These two seconds keep the cost of opening the screen out of the samples.
        game.Run(2);
        var bytes = new long[60];
        for (int i = 0; i < bytes.Length; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            game.Step();
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(bytes);
        // Of 60 sorted samples, index 30 is zero only if at least 31 frames allocated nothing, so
        // up to 29 busy frames are tolerated.
        Assert.Equal(0, bytes[bytes.Length / 2]);
    }
}
