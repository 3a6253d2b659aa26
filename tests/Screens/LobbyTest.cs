namespace Convoy.Tests;

/// <summary>The lobby over the camp, as a player meets it after the start. It has the game's own tables.</summary>
public abstract class LobbyTest : PlayerTest
{
    protected LobbyTest() => Device.Language = "zh";

    protected void Enter()
    {
        GameStart.Load();
        game.Run(2.5f);
        SamplePlayer.SkipSignIn();
    }

    protected void Enter(SamplePlayer player)
    {
        Enter();
        player.Enter();
    }

    /// <summary>Taps, and waits until what that opens can be used.</summary>
    protected void TapAndWait(string name)
    {
        game.Tap(name);
        game.Run(.5f);
    }

    protected void WatchAdvert()
    {
        game.Run(17);
        TapAndWait("closeBtn");
    }

    protected void GiveUpAdvert()
    {
        game.Run(2);
        game.Tap("closeBtn");
        TapAndWait("fangqiBtn");
    }

    protected static string TextOf(string name) => UiLocator.Find(name).Need<Text>().Content;

    protected static XPlayer Player => Data.player!;

    protected static XMainGame Flow => XMainGame.instance;

    /// <summary>The latest toast, or null when all have gone.</summary>
    protected static string? Toast() => Scenes.FindAll<NewTipsUi>().LastOrDefault()?.tips_text.Content.Trim();

    protected static void TurnOn(params string[] switches)
    {
        foreach (string name in switches) XTurnOn.instance.TurnOn(name, false);
    }

    protected static void LineUpVehicle()
    {
        var vehicle = new XZaiju { sid = "24", shangzhenPosIndex = 0 };
        Assert.Equal(0, Data.InsertShangzhenZaiju(vehicle));
    }
}
