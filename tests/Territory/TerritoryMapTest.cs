namespace Convoy.Tests;

/// <summary>A late player in the lobby, with the shipped map at hand.</summary>
public abstract class TerritoryMapTest : IDisposable
{
    protected readonly TestGame game = TestGame.Enter();

    protected TerritoryMapTest() => SamplePlayer.Late.Enter();

    protected static X4X Record => XDataMgr.instance.x4x!;
    protected static XPlayer Player => XDataMgr.instance.player!;
    protected static XGame4X Map => XGame.instance!.x4x;
    protected static X4XView View => Map.mn.x4xview;

    public void Dispose() => game.Dispose();

    /// <summary>Taps each object in turn, and lets what it opens settle.</summary>
    protected void Tap(params string[] names)
    {
        foreach (string name in names)
        {
            game.Tap(name);
            game.Run(.5f);
        }
    }

    /// <summary>Moves the clock, and runs a few frames.</summary>
    protected void Skip(double seconds)
    {
        Device.Now = Device.Now.AddSeconds(seconds);
        game.Run(.5f);
    }

    protected void WatchAdvert()
    {
        game.Run(20);
        Tap("closeBtn");
    }

    protected static bool IsVisible(string name) => Node.FindActive(name) != null;
}
