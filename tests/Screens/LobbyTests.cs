/*
 * Tests the frame of the lobby: its tabs, the start button, the entries on the battle tab and the
 * layout with everything open. XMainUi is the frame, and the static instances of the screens tell
 * which tab is showing: null means closed. Some tests press through Hand at a point looked up
 * earlier, to hit a place after its button has begun to move away. Others set the player's data
 * directly and let the game run so that the screen takes it over.
 */
namespace Convoy.Tests;

public sealed class LobbyTests : LobbyTest
{
    [Fact]
    public void A_tab_that_is_not_open_yet_says_why_and_leaves_the_player_where_he_is()
    {
        Enter();
        var tab = XMainStartUi.instance;
        foreach (var (name, answer) in new[] { ("store", "通关4-3后解锁"), ("events", "通关34-2后解锁"), ("barracks", "通关4-3后解锁") })
        {
            game.Tap($"tabs/{name}");
            Assert.Equal(answer, Toast());
            // The toggle must stay on the battle tab, or the bar would show another tab than the
            // screen above it.
            Assert.True(UiLocator.Find("tabs/battle").Get<Toggle>()!.On);
        }
        // Asking for the store in code is refused as well: the battle tab remains the same object
        // and is not built again.
        XMainUi.Show(XMainUi.store);
        Assert.True(XMainStartUi.instance == tab);
        game.Run(2);
        game.Tap("star_btn");
    }

    [Fact]
    public void Each_tab_has_one_screen_and_the_battle_tab_is_usable_at_once()
    {
        Enter();
        TurnOn(XGameConsts.k_turn_on_junying);
        game.Tap("tabs/barracks");
        game.Run(.5f);
        Assert.True(XMainStartUi.instance == null && XJunYingUi.self != null);
        game.Tap("tabs/battle");
        var tab = XMainStartUi.instance;
        // A tap on the tab that is already open must keep its screen, which the comparison with
        // the stored instance proves.
        game.Tap("tabs/battle");
        Assert.True(tab != null && XMainStartUi.instance == tab && XJunYingUi.self == null);
        // Throws if something covers the start button, and no further frame has run since the tap,
        // so this checks that it is usable at once.
        UiLocator.PressPoint("star_btn");

        TurnOn(XGameConsts.k_turn_on_activity);
        game.Tap("tabs/events");
        game.Step();
        Assert.True(XMainStartUi.instance == null);
    }

    [Fact]
    public void The_icon_of_the_barracks_has_colours_once_their_stage_is_passed()
    {
        Enter();
        // The boundary lies at 4-3: 4-2 is still grey and 4-3 has colours. The row 5-1 shows that
        // the chapter counts before the stage, since its stage number is lower than 3.
        foreach (var (chapter, stage, grey) in new[] { (3, 4, true), (4, 2, true), (4, 3, false), (5, 1, false) })
        {
            (Data.playerChapter!.chapter, Data.playerChapter.stage) = (chapter, stage);
            game.Step();
            Assert.Equal(grey, UiLocator.Find("barracks/icon").Get<Image>()!.Material is not null);
        }
    }

    /// <summary>
    /// A vehicle costs 5 petrol: 10 leaves 5, and 5 is just enough. With 4 the start is refused,
    /// for which -1 stands in the last column. Without a vehicle a start needs no petrol.
    /// </summary>
    [Theory]
    [InlineData(true, 10, 5)]
    [InlineData(true, 5, 0)]
    [InlineData(true, 4, -1)]
    [InlineData(false, 0, 0)]
    public void A_start_is_taken_once_and_a_vehicle_costs_petrol(bool vehicle, int petrol, int left)
    {
        Enter();
        if (vehicle) LineUpVehicle();
        Data.player!.qiyou = petrol;
        // Found before the first tap, because the button may no longer be reachable once the lobby
        // slides out.
        var start = UiLocator.PressPoint("star_btn");
        game.Tap("star_btn");
        if (left < 0) Assert.Equal("汽油不足", Toast());
        // A second press on the same place must not charge again; otherwise the first row would
        // end at 0 instead of 5.
        Hand.Press(start);
        Hand.Release();
        game.Run(.5f);
        Assert.Equal(left < 0 ? petrol : left, Data.player.qiyou);
        // After a refusal the lobby is still there; after a start at least one of the two screens
        // has gone.
        Assert.Equal(left < 0, XMainStartUi.instance != null && XMainUi.self != null);
    }

    [Fact]
    public void No_tab_opens_while_the_frame_slides_out_for_a_battle()
    {
        Enter();
        var army = UiLocator.PressPoint("tabs/army");
        game.Tap("star_btn");
        // The frame still exists at this moment, so the press lands while it is sliding, and the
        // army screen must not open.
        Hand.Press(army);
        Hand.Release();
        Assert.True(XMainUi.self != null && XArmyUi.self == null);
    }

    /// <summary>With all entries open and the longest numbers: nothing covers a button, and no text is wider than its place.</summary>
    [Theory]
    [InlineData("zh", "99.9万亿")]
    [InlineData("en", "99.99T")]
    public void Every_button_can_be_reached(string language, string money)
    {
        Device.Language = language;
        Enter();
        TurnOn(XGameConsts.k_turn_on_shop, XGameConsts.k_turn_on_patrol, XGameConsts.k_turn_on_7ri_qiandao, XGameConsts.k_turn_on_task,
            XGameConsts.k_turn_on_action_gift);
        XTouch.RegCheckBan(_ => false);                             // holds back the pop-up queue
        LineUpVehicle();
        (Data.player!.money, Data.player.lv, Data.player.qiyou) = (99_999_999_999_999, 100, 3);
        // One second past the full patrol time, so the patrol entry appears in its finished state.
        Data.patrol!.start_timestamp = XTime.TimeStamp - XShuZhi.k_patrol_time_max - 1;
        (Data.playerChapter!.chapter, Data.playerChapter.stage) = (6, 2);
        game.Run(1.1f);
        // The amount is just below 100 trillion and must be cut off, not rounded: 99.9 or 99.99,
        // depending on the language, and not 100.
        Assert.Equal(money, UiLocator.Find("moneyGo/label").Get<Text>()!.Content);

        // PreferredSize belongs to the nominal font size, so it is scaled to the size really
        // drawn; a text that shrinks to fit passes. One unit is allowed for rounding.
        foreach (var text in Scenes.FindAll<Text>())
            Assert.True(text.PreferredSize.X * text.DrawnSize / text.Size <= text.Rect.Width + 1, $"'{text.Content}' does not fit into {text.Node.PathName}");
        foreach (var button in Scenes.FindAll<Button>())
        {
            UiLocator.PressPoint(button.Node.PathName);             // throws when something covers it
            Assert.True(button.HasHandler, button.Node.PathName);
        }
    }

    [Fact]
    public void An_expired_gift_has_no_button_and_does_not_hide_a_fresh_one()
    {
        Enter(SamplePlayer.Late);
        // The late player starts with two running gifts, which the jump of two days lets expire.
        Assert.Equal(2, Scenes.FindAll<MainShopPopupItem>().Count(button => button.Node.Active));
        Device.Now += TimeSpan.FromDays(2);
        XPlayerController.actionOnSinginOpened();
        game.Run(1.1f);
        Assert.DoesNotContain(Scenes.FindAll<MainShopPopupItem>(), button => button.Node.Active);

        XShopController.actionAddGift("gift_hunt");
        // Takes the new gift out of the pop-up queue, so that the store screen at the end can only
        // come from the click on its button.
        Data.shop!.shop_popup_gifts.Clear();
        game.Run(1.1f);
        var fresh = Assert.Single(Scenes.FindAll<MainShopPopupItem>(), button => button.Node.Active);
        // A gift runs for 24 hours, and a little over a second has passed, hence 23h59m.
        Assert.StartsWith("23h59m", fresh.timeText.Content);
        fresh.btn.Click();
        game.Run(1);
        Assert.NotNull(XStoreLimitTimeUi.self);
    }
}
