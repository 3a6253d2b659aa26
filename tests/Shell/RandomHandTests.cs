using System.Numerics;

namespace Convoy.Tests;

/// <summary>Somebody presses and drags all over the screen.</summary>
public sealed class RandomHandTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void No_press_leaves_the_game_dead_or_logs_an_error(int seed)
    {
        using var game = TestGame.Enter();
        Play(game, seed, () => { });
    }

    [Theory]
    [InlineData(1, nameof(ArmyPreviews.ArmyWithFragments))]
    [InlineData(2, nameof(ArmyPreviews.TroopEquipment))]
    [InlineData(3, nameof(ArmyPreviews.LineUpDrawer))]
    [InlineData(4, nameof(ArmyPreviews.BigTroopPage))]
    public void No_press_on_the_army_screens_overdraws_anything_or_melts_what_is_worn(int seed, string preview)
    {
        using var game = TestGame.Enter();
        SamplePlayer.Late.Enter();
        PreviewCatalog.Open(preview);
        XMainUi.self!.Node.Active = false;                          // keeps the hand from leaving by the lobby's tabs
        var data = XDataMgr.instance;
        Play(game, seed, () =>
        {
            Assert.True(data.player!.money >= 0 && data.player_shangzhen_bing_s.Count > 0);
            foreach (var troop in data.bing_s.Values)
            {
                Assert.True(troop.suipian >= 0);
                Assert.All(troop.equips.Values, uid => Assert.Equal(troop.sid, data.equip!.equips[uid].bing_id));
            }
        });
    }

    static void Play(TestGame game, int seed, Action checkAfterPress)
    {
        var dice = new Random(seed);
        Vector2 Anywhere() => new Vector2(dice.NextSingle(), dice.NextSingle()) * Engine.Screen.Size;
        for (int i = 0; i < 300; i++)
        {
            game.Move(Anywhere());
            Pointer.FeedButton(true);
            game.Step();
            if (dice.Next(4) == 0) game.Move(Anywhere());
            game.Release();
            game.Run(dice.Next(8) * .1f);
            Assert.True(game.Errors.Count == 0, $"press {i}: {string.Join('\n', game.Errors)}");
            checkAfterPress();
        }
        game.Run(5);
        Assert.NotNull(XTouch.GetEventSystem());
    }

    /// <summary>This hand aims at what can be pressed, so it gets deep into the screens, and now and then midnight passes.</summary>
    [Theory]
    [InlineData("new", 1)]
    [InlineData("late", 2)]
    [InlineData("late", 3)]
    public void Every_screen_of_the_lobby_has_a_way_out(string player, int seed)
    {
        using var game = TestGame.Enter();
        SamplePlayer.Named(player)!.Enter();
        var dice = new Random(seed);
        for (int i = 0; i < 400; i++)
        {
            PressAnything(game, dice);
            if (dice.Next(60) == 0) Device.Now += TimeSpan.FromHours(9);
        }
        for (int i = 0; i < 300 && XUIManager.IsAnyPopUpOn(); i++) PressAnything(game, dice);
        Assert.False(XUIManager.IsAnyPopUpOn(), "stuck in " + string.Join(", ", Scenes.FindAll<XDialog>().Select(dialog => dialog.Node.PathName)));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Every_zombie_ticket_that_is_spent_leads_to_a_run(int seed)
    {
        using var game = TestGame.Enter();
        SamplePlayer.Late.Enter();
        SampleZombieRun.OpenLobby();
        var (dice, record) = (new Random(seed), XDataMgr.instance.corpse!);
        HashSet<XGameZombie> runs = [];
        for (int i = 0; i < 500 || XZombieMatchUi.self != null && i < 1000; i++)
        {
            PressAnything(game, dice);
            if (XGameZombie.instance != null) runs.Add(XGameZombie.instance);
            else if (XZombieMainUi.self == null && XMainUi.self != null && XTouch.GetEventSystem() != null) XZombieMainUi.Open(null);
        }
        Assert.NotEmpty(runs);
        Assert.Equal(XShuZhi.k_corpse_def_ticket + XShuZhi.k_corpse_ad_ticket - runs.Count, record.ticket + record.ticket_ad);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Every_PvP_ticket_that_is_spent_ends_in_a_result(int seed)
    {
        using var game = TestGame.Enter();
        SamplePlayer.Late.Enter();
        var (dice, tickets) = (new Random(seed), XDataMgr.instance.player!.ticket);
        HashSet<Component> paid = [], results = [];
        bool InMatch() => XPvpMatchUi.self != null || SampleMatch.Match.isOnPvp;
        for (int i = 0; i < 3000 && (results.Count < 3 || InMatch()); i++)
        {
            if (!InMatch() && XPvpMainUi.self == null && !XUIManager.IsAnyPopUpOn())
            {
                XMainUi.Show(XMainUi.junying);
                XPvpMainUi.Open(null, null);
            }
            int before = tickets.GetCur();
            PressAnything(game, dice);
            if (tickets.GetCur() < before) paid.Add(Assert.IsType<XPvpMatchUi>(XPvpMatchUi.self));
            if (XPvpJieSuanUi.instance != null) results.Add(XPvpJieSuanUi.instance);
        }
        Assert.Equal((3, 3, false), (paid.Count, results.Count, InMatch()));
    }

    static void PressAnything(TestGame game, Random dice)
    {
        var points = Scenes.FindAll<Widget>().Select(Reach).OfType<Vector2>().ToList();
        if (XPvpRouGeUi.self != null)                               // its cards are no widgets
            points.AddRange(XPvpRouGeUi.self.ui.playerTrans.Children.Select(card => new Vector2(card.Position.X, card.Position.Y)));
        if (points.Count > 0)
        {
            game.Move(points[dice.Next(points.Count)]);
            for (int presses = dice.Next(5) == 0 ? 2 : 1; presses > 0; presses--)
            {
                Pointer.FeedButton(true);
                game.Step();
                game.Release();
            }
        }
        for (int steps = 1 + dice.Next(8); steps > 0; steps--) game.Step(.1f);
        Assert.True(game.Errors.Count == 0, string.Join('\n', game.Errors));
    }

    /// <summary>Where to press a widget; null when it is covered or would start a battle.</summary>
    static Vector2? Reach(Widget widget)
    {
        var middle = Vector2.Transform(widget.Rect.Box.Middle, widget.Rect.ToScreen);
        return widget.Node.Name != "star_btn" && XTools.GetFirstPickUiObject(middle)?.GetAbove<Widget>() == widget ? middle : null;
    }
}
