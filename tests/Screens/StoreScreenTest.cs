/*
 * Prepares the world for the store's tests and offers the actions they have in common. The
 * constructor enters a game, loads the late sample player and fixes his money, diamonds and box
 * keys, so that tests can state exact amounts. The helpers tap, scroll, watch an advert, close the
 * rewards or move the clock, and each but CloseRewards runs the game afterwards so that the
 * screens can react. Dispose ends the game.
 */
namespace Convoy.Tests;

/// <summary>A late player in the lobby, with the moves that the store's tests share.</summary>
public abstract class StoreScreenTest : IDisposable
{
    protected readonly TestGame game = TestGame.Enter();

    protected StoreScreenTest()
    {
        // The sample player comes first, because the amounts below must replace whatever he brings
        // along.
        SamplePlayer.Late.Enter();
        (Player.money, Player.diamond) = (50_000, 1000);
        Shop.bing_box_key = Shop.bing_box_key2 = Shop.equip_box_key = Shop.equip_box_key2 = 0;
    }

    public void Dispose() => game.Dispose();

    protected static XPlayer Player => XDataMgr.instance.player!;
    protected static XShop Shop => XDataMgr.instance.shop!;
    protected static StoreUi Store => XStoreUi.instance!.ui;
    protected static StoreAwardUi Dialog => XStoreAwardUi.self!.ui;
    /// <summary>
    /// Takes the last of the tips found, or null when there is none.
    /// </summary>
    protected static string? Toast => Scenes.FindAll<NewTipsUi>().LastOrDefault()?.tips_text.Content.Trim();

    protected void OpenStore() => Tap("tabs/store");

    protected void Tap(string name)
    {
        game.Tap(name);
        game.Run(.5f);
    }

    /// <summary>Scrolls a button into the middle of its list, and taps it there.</summary>
    protected void Tap(Button button)
    {
        // The content moves by the distance between the button and the middle of the screen: at
        // height 300 of 1920 it goes up by 660. A button outside a scroll view stays where it is.
        if (button.Node.GetAbove<ScrollView>() is { Content: { } content })
            content.AnchoredPosition += new System.Numerics.Vector2(0, Engine.Screen.Size.Y / 2 - button.Node.Position.Y);
        game.Run(1);
        // The place is read only after the list has had a second to settle; earlier, the press
        // could miss the button.
        var rect = button.Node.Need<UiRect>();
        Hand.Press(System.Numerics.Vector2.Transform(rect.Box.Middle, rect.ToScreen));
        Hand.Release();
        game.Run(.5f);
    }

    protected void WatchAdvert()
    {
        Tap("pay/adBtn");
        game.Run(20);
        Tap("closeBtn");
        game.Run(1);
    }

    protected void CloseRewards()
    {
        // The buttons of the reward pop-up become active only after it has shown its rewards. The
        // pop-up must already be open when this is called.
        Hand.WaitUntil(() => XGetAwardUi.self!.ui.btns.Active);
        Tap("back_btn");
    }

    protected void Skip(TimeSpan time)
    {
        Device.Now += time;
        game.Run(.5f);
    }
}
