namespace Convoy.Tests;

/// <summary>A started game for tests of the chapter battle. Any logged error fails the test.</summary>
public abstract class CampaignTest : IDisposable
{
    protected readonly MemoryPrefs saves = new();
    protected TestGame game;

    protected CampaignTest() => game = TestGame.Enter(saves);

    protected static XGame Battle => XGame.instance!;
    protected static XMainFightUi Hud => XMainFightUi.instance!;

    public void Dispose()
    {
        string[] errors = [.. game.Errors];
        game.Dispose();
        Assert.Empty(errors);
    }
}
