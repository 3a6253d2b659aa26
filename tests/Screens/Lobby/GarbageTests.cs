/*
 * Logs the bytes that one frame of each preview allocates, asserting nothing: after 8 seconds it
 * measures 240 steps, and sorting them puts the median at index 120 and the maximum last.
 */
namespace Convoy.Tests;

public sealed class GarbageTests : LobbyTest
{
    [Theory]
    [InlineData("BattleTab")] [InlineData("Barracks")] [InlineData("Tasks")] [InlineData("Patrol")] [InlineData("SignIn")]
    [InlineData("ChapterMap")] [InlineData("PlayerInfo")] [InlineData("BuyTicket")] [InlineData("FixedChapterMap")]
    public void Measure(string preview)
    {
        Enter(SamplePlayer.Late);
        PreviewCatalog.Open(preview);
        game.Run(8);
        var bytes = new long[240];
        for (int i = 0; i < bytes.Length; i++) { long b = GC.GetAllocatedBytesForCurrentThread(); game.Step(); bytes[i] = GC.GetAllocatedBytesForCurrentThread() - b; }
        Array.Sort(bytes);
        // The folder has to exist, as AppendAllText creates only the file, and results of repeated
        // runs pile up.
        File.AppendAllText("/tmp/shots/lobby/garbage.txt", $"{preview} median {bytes[120]} mean {bytes.Average():0} max {bytes[^1]}\n");
    }
}
