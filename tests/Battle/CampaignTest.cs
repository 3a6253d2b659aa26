namespace Convoy.Tests;

/// <summary>A started game for tests of the chapter battle.</summary>
public abstract class CampaignTest : IDisposable
{
    protected readonly MemoryPrefs saves = new();
    protected TestGame game;

    protected CampaignTest() => game = TestGame.Enter(saves);

    protected static XGame Battle => XGame.instance!;
    protected static XMainFightUi Hud => XMainFightUi.instance!;

    public void Dispose() => game.Dispose();
}
