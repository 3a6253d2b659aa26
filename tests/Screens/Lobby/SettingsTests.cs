/*
 * Covers the settings dialog with its switches and gift codes, and the level screen with its next
 * rewards. Redeem is the shared path for codes: it opens the settings if needed, then the code
 * dialog, and types the code. The tests then look at the player's data, the toast and the open
 * dialogs.
 */
namespace Convoy.Tests;

public sealed class SettingsTests : LobbyTest
{
    /// <summary>
    /// Works with the settings open or closed, so a test can call it twice in a row. The newline
    /// confirms the input, as no button is pressed afterwards.
    /// </summary>
    void Redeem(string code)
    {
        if (XSettingUi.self == null) TapAndWait("set_btn");
        TapAndWait("duihuanma_btn");
        game.Tap("inputField");
        Pointer.FeedText(code + "\n");
        game.Run(1);
    }

    [Fact]
    public void A_switch_works_at_once_and_is_remembered()
    {
        Enter();
        TapAndWait("set_btn");
        game.Tap("sound/switch");
        game.Tap("music/switch");
        // Closing and opening again makes the dialog build its toggles from the remembered values
        // and not from the taps.
        TapAndWait("dialog/close");
        TapAndWait("set_btn");
        var ui = XSettingUi.self!.ui;
        // The two values run in opposite directions: isOn is false and ban is 1 when the switch is
        // off.
        Assert.Equal((false, 1), (XSound.isOn, XMusic.ban));
        Assert.Equal((false, false, true), (ui.clip_tog.On, ui.bgm_tog.On, ui.zhendong_tog.On));
        // The knob of a switch stands left of the centre for off and right of it for on.
        Assert.True(ui.clip_tog_img.Node.LocalPosition.X < 0 && ui.zhendong_tog_img.Node.LocalPosition.X > 0);
    }

    [Fact]
    public void A_gift_code_is_only_used_up_together_with_its_reward()
    {
        Enter();
        Player.diamond = 0;
        Redeem("CONVOY");
        // While the award dialog is open neither the diamonds nor the used code are booked.
        // Closing it brings the 50 diamonds, and a second try adds nothing.
        Assert.Equal((0, 0), (Player.diamond, Player.cdkeyids.Count));
        TapAndWait("get_award_ui/btns/back_btn");
        Assert.Equal(50, Player.diamond);

        Redeem("CONVOY");
        Assert.Equal((50, "这个兑换码已经用过"), (Player.diamond, Toast()));
    }

    [Theory]
    [InlineData("", "请输入兑换码")]
    [InlineData("CONVOI", "兑换码不正确")]
    [InlineData("OLD", "兑换码已过期")]
    public void A_bad_code_is_explained_and_the_way_back_leads_to_the_settings(string code, string toast)
    {
        Enter();
        // The expiry time equals the present second, which tests the boundary: a code is already
        // expired at that moment.
        Lay(new SCdkeyTable { id = "OLD", type = 1, over_time = XTime.TimeStamp, reward = "钻石,0,0,1" });
        Redeem(code);
        Assert.Equal(toast, Toast());
        // The first close leaves the code dialog and the second the settings beneath it.
        TapAndWait("dialog/close");
        TapAndWait("dialog/close");
        Assert.False(XUIManager.IsAnyPopUpOn());
    }

    [Fact]
    public void The_level_screen_names_and_pictures_the_next_rewards_until_there_is_no_next_level()
    {
        Enter();
        XMainPlayerInfoUi.Open(null);
        game.Run(.5f);
        var items = Scenes.FindAll<MainPlayerInfoItemUi>();
        Assert.Equal(["金钱", "钻石", "高级天赋石"], items.Select(item => item.desc_text.Content));
        Assert.DoesNotContain(items, item => item.icon.Sprite is null);

        // The highest level in the table has no following row, so after one step the bar reads MAX
        // and the reward items are gone.
        Player.lv = XStaticMgr.instance.lvTable!.Rows.Max(row => row.lv);
        game.Step();
        Assert.Equal("MAX", TextOf("exp_slider_text"));
        Assert.Empty(Scenes.FindAll<MainPlayerInfoItemUi>());
    }
}
