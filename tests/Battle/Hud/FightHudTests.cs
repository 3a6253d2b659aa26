/*
 * Plays short battles in a simulated game and checks what the battle HUD shows and stores: energy,
 * timer, troop buttons, items, enemy cards and adverts. A test opens its own game, usually through
 * Fight, and using disposes of it at the end. It then writes the state it needs straight into Hud,
 * Perks or the chapter data, acts with the pointer, and lets time pass with Step or Run before it
 * asserts. State that the HUD reads on opening, such as equipment or a snapshot, has to be in
 * place before XMainFightUi.Open, so those tests enter the game without Fight.
 */
using System.Numerics;
using static Convoy.Tests.HudFixture;

namespace Convoy.Tests;

public sealed class FightHudTests
{
    /// <summary>
    /// A screen point over open ground, used as the place to drop items and to start camera drags.
    /// </summary>
    static readonly Vector2 field = new(540, 1100);

    [Theory]
    [InlineData(0, 8)]
    [InlineData(1, 10)]
    public void A_long_frame_grants_energy_once_and_drops_the_rest(int perkLevel, int grant)
    {
        using var game = Fight();
        if (perkLevel > 0) Perks.rouGeS[XStaticIdS.k_rouge_id_jinjizengyuan] = perkLevel;
        // Energy is emptied so that the first value other than 0 is exactly one grant. Waiting for
        // it also lines the test up with the start of a new interval.
        Hud.cur_game_tili = 0;
        Hand.WaitUntil(() => Hud.cur_game_tili != 0);
        Assert.Equal(grant, Hud.cur_game_tili);

        // Seven frames of 0.3 s make 2.1 s, in which just one more grant may arrive: 8 becomes 16,
        // or 10 becomes 20 with the perk. Time carried over from the long frames would show up
        // here as an extra grant.
        for (int i = 0; i < 7; i++) game.Step(.3f);
        Assert.Equal(2 * grant, Hud.cur_game_tili);

        // The stored energy may pass 1000, but the label stops there. The label is checked only
        // after a Step, because a frame has to pass before it shows the new value.
        Hud.AddTiLi(5000);
        Assert.True(Hud.cur_game_tili > 5000);
        game.Step();
        Assert.Equal("1000", Hud.ui.tili_text.Content);
    }

    [Fact]
    public void The_last_minute_warns_and_the_time_out_loses_at_normal_speed()
    {
        using var game = Fight();
        // With is_no_time set, a timer standing at 60 must not raise the warning. Once it is
        // cleared, 0.1 s is enough to drop below the minute.
        XGameDebug.instance.is_no_time = true;
        Hud.game_timer = 60;
        game.Step();
        Assert.False(Hud.ui.timer_go.Active);

        XGameDebug.instance.is_no_time = false;
        game.Run(.1f);
        Assert.True(Hud.ui.timer_go.Active && Hud.ui.red_light_go.Active);
        // About 59.9 s are left and the text says 59, so seconds are cut off, not rounded.
        Assert.Equal($"00{XLanguage.GetText("分")}59{XLanguage.GetText("秒")}", Hud.ui.red_timer_text.Content);

        // An item is held over the field when the time runs out, because a drag slows the game.
        // The final check would miss a forgotten slowdown if the battle ended without a drag.
        Hud.ActionAddItem("i2", 1);
        game.Run(.3f);
        game.Press("item_i2");
        game.Move(field);
        Hud.game_timer = 0;
        game.Run(1);
        Assert.NotNull(XJieSuanNewUi.self);
        Assert.Equal((false, 1f, false), (Hud.isItem, Time.Scale, Hud.ui.this_ani.Node.Active));
    }

    [Fact]
    public void A_troop_button_pays_counts_and_cools_down()
    {
        using var game = Fight();
        var rifles = Hud.TroopButtons[0];
        int energy = Hud.cur_game_tili;
        // The second tap falls into the cool-down and must neither pay nor deploy. One paid press
        // brings the two soldiers of "2/10".
        game.Tap("troop_21");
        game.Tap("troop_21");
        // Energy keeps growing while the taps are played, so the balance may lie above the exact
        // price by up to one grant. A second payment would push the difference below 0.
        Assert.InRange(Hud.cur_game_tili - (energy - rifles.cur_sBing.tili), 0, XShuZhi.k_tili_add_num);
        Assert.Equal("2/10", Hud.ui.bingzhong_text.Content);
        // The icon carries a material only while the button cools down, and loses it when IsReady
        // returns.
        Assert.NotNull(rifles.ui.bz_img.Material);

        game.Run(rifles.cur_sBing.car_cd);
        Assert.True(rifles.IsReady);
        Assert.Null(rifles.ui.bz_img.Material);
        Assert.Equal(2, XGame.instance!.goodManS.Count);
    }

    /// <summary>
    /// A squad is two soldiers and the limit is ten. From 8 it fits exactly; from 9 it would make
    /// 11, so the whole press is refused instead of sending one soldier. In the last row 60 energy
    /// does not cover the price of 65.
    /// </summary>
    [Theory]
    [InlineData(500, 8, 10)]
    [InlineData(500, 9, 9)]
    [InlineData(60, 0, 0)]
    public void A_press_needs_energy_and_room_for_the_whole_squad(int energy, int deployed, int afterwards)
    {
        using var game = Fight();
        (Hud.cur_game_tili, Hud.cur_go_bing_num) = (energy, deployed);
        game.Tap("troop_21");
        Assert.Equal(afterwards, Hud.cur_go_bing_num);
        // The red light must be on exactly when the press was refused, that is, when the count has
        // not moved.
        Assert.Equal(afterwards == deployed, Hud.TroopButtons[0].ui.red_light.Active);
    }

    /// <summary>
    /// Set 3 lowers the price: 65 less 15 % is 55.25, shown as 55, and the cool-down stays at 4 s.
    /// Set 1 keeps the price and divides the cool-down: 4 / 1.16 is about 3.45 s.
    /// </summary>
    [Theory]
    [InlineData("3", 55, 4)]                                        // 15 % off 65
    [InlineData("1", 65, 4 / 1.16f)]
    public void A_full_equipment_set_lowers_the_cost_or_the_cool_down(string set, int cost, float seconds)
    {
        using var game = TestGame.Enter();
        Previews.SamplePlayer.Max.Enter();
        // The set counts when all four positions are filled, so one piece goes into each. The
        // piece's id joins position and set, as in e13 for position 1 of set 3.
        for (int pos = 1; pos <= 4; pos++)
        {
            string uid = XDataMgr.instance.equip!.equips.First(piece => piece.Value.equip_id == $"e{pos}{set}").Key;
            Assert.Equal(0, XEquipController_zj.ShangZhenEquip(uid, "21", pos));
        }
        XMainFightUi.Open();
        game.Step();
        Assert.Equal(cost, Hud.TroopButtons[0].cur_sBing_tili);
        Assert.Equal(seconds, Hud.TroopButtons[0].cur_sBing_car_cd, .001f);
    }

    /// <summary>
    /// With 8 of 10 deployed there is room for the plain squad of two only. With 7 there is room
    /// for three, and both sizes must turn up, so the perk adds its soldier on some presses and not
    /// on others.
    /// </summary>
    [Theory]
    [InlineData(8, "2")]
    [InlineData(7, "2 3")]
    public void A_perk_adds_a_soldier_only_where_the_squad_leaves_room(int deployed, string squads)
    {
        using var game = Fight(1, 2);
        Perks.rouGeS[XStaticIdS.k_rouge_id_tujibudui] = 3;
        var button = Hud.TroopButtons.First(troop => troop.cur_sBing.id == XStaticIdS.k_obj_id_tuji_man);
        SortedSet<int> seen = [];
        // The callback given to Begin only records the squad size, which makes the number of
        // soldiers per press visible. The set is sorted, so the joined text does not depend on
        // which size came first.
        button.Begin(button.cur_sBing, (count, _) => seen.Add(count));
        Hud.cur_go_bing_num = deployed;
        for (int press = 0; press < 12; press++)
        {
            Previews.Hand.WaitUntil(() => button.IsReady);
            button.ClickGoBtn();
        }
        Assert.Equal(squads, string.Join(' ', seen));
    }

    [Fact]
    public void A_pick_that_opens_during_a_drag_ends_it_and_keeps_the_game_stopped()
    {
        using var game = Fight();
        Hud.ActionAddItem("i2", 1);
        game.Run(.3f);
        game.Press("item_i2");
        game.Move(field);
        // The pick stops the game while the drag still has it slowed. Ending the drag must not put
        // the speed back to 1, and the release that follows must not fire the item.
        XRouGeUi.Open(1, 1, "7,1", 0, null, isevent: true);
        game.Release();
        game.Run(.5f);
        Assert.Equal((false, 0f), (Hud.isItem, Time.Scale));
        game.Tap("shouxia_btn");
        Assert.Equal(1, Hud.item_ids["i2"]);
    }

    [Fact]
    public void A_dragged_item_slows_the_game_and_is_spent_only_on_the_field()
    {
        using var game = Fight();
        Hud.ActionAddItem("i2", 2);
        game.Run(.3f);
        game.Press("item_i2");
        game.Move(field);
        // Half speed belongs to the drag. Letting go over the cancel button restores it and leaves
        // both items in stock.
        Assert.Equal(.5f, Time.Scale);
        game.Move(UiLocator.PressPoint("cancel_btn"));
        game.Release();
        Assert.Equal((2, 1f, false), (Hud.item_ids["i2"], Time.Scale, Hud.isItem));

        Previews.Hand.Drag("item_i2", field);
        Assert.Equal(1, Hud.item_ids["i2"]);
        Previews.Hand.Drag("item_i2", field);
        Assert.Equal(1, Hud.item_ids["i2"]);                        // still cooling down

        Previews.Hand.WaitUntil(() => !Hud.ItemButtons[0].iscd);
        // A tap without movement selects the item at full speed; the next press on the field then
        // uses it. Spending the last one removes its entry and its button, so a count of 0 is not
        // kept.
        game.Tap("item_i2");
        Assert.Equal((true, 1f), (Hud.isItem, Time.Scale));
        Previews.Hand.Press(field);
        Previews.Hand.Release();
        Assert.Empty(Hud.item_ids);
        Assert.Empty(Hud.ItemButtons);
    }

    [Fact]
    public void An_item_drawn_in_the_frame_that_decides_a_section_is_not_fired_by_the_next_drag_of_the_camera()
    {
        using var game = Fight();
        Hud.ActionAddItem("i2", 1);
        game.Run(.3f);
        game.Press("item_i2");
        // The base falls while the finger is already on the item, so the drag begins in the same
        // frame in which the section is decided.
        XGame.instance!.baseBuild!.SimDead();
        game.Move(field);
        game.Release();
        Previews.Hand.WaitUntil(() => XGame.instance.isOver);
        // The automatic player carries the game into the next section. Only there could a leftover
        // selection react to the pointer.
        new Previews.AutoPlayer().PlayUntil(() => !XGame.instance.isOver);
        int stock = Hud.item_ids["i2"];                             // the perks may have brought more
        // This drag starts on open ground and should do no more than move the camera. A selection
        // left over from before would be fired by its release and lower the stock.
        Previews.Hand.Drag(field, field + new Vector2(0, 200));
        Assert.Equal(stock, Hud.item_ids.Get("i2", 0));
    }

    [Fact]
    public void Selecting_a_second_item_fires_that_one()
    {
        using var game = Fight();
        Hud.ActionAddItem("i2", 1);
        Hud.ActionAddItem("i3", 1);
        game.Run(.3f);
        game.Tap("item_i2");
        game.Tap("item_i3");
        game.Step();
        Assert.True(Node.FindActive("aim_i2") == null && Node.FindActive("aim_i3") != null);
    }

    [Fact]
    public void The_assault_vehicle_brings_its_item_and_takes_it_along_when_it_falls()
    {
        using var game = Fight(3, 1);
        var button = Hud.ItemButtons[0];
        // The vehicle's item does not come from the test: it arrives with five pieces and sits
        // under zaiju_trans.
        Assert.Equal(("i5", 5, Hud.ui.zaiju_trans), (button.id, button.CuItemNum, button.Node.Parent));
        // Fight leaves is_wudi on, so it is cleared before the vehicle is made to fall.
        XGameDebug.instance.is_wudi = false;
        XGame.instance!.secondCar!.SimDead();
        game.Run(.1f);
        Assert.False(button.Node.Active);
    }

    [Fact]
    public void A_resumed_stage_takes_energy_items_and_count_from_its_snapshot()
    {
        using var game = TestGame.Enter();
        var campaign = XDataMgr.instance.playerChapter!;
        campaign.section = 3;
        campaign.fightSaveData.tili = 450;
        campaign.fightSaveData.items["i2"] = 2;
        // Only the true entries count as deployed, so these three give 2.
        campaign.fightSaveData.save_count_bing_nums.AddRange([true, false, true]);
        Perks.rouGeS[XStaticIdS.k_rouge_id_item_zhiyuan_soeed] = 1;
        XMainFightUi.Open();
        game.Step();
        Assert.Equal((450, 2), (Hud.cur_game_tili, Hud.cur_go_bing_num));
        Assert.Equal(("i2", 2), (Assert.Single(Hud.ItemButtons).id, Hud.ItemButtons[0].CuItemNum));
        Assert.Equal(8.5f, Hud.xfightItemAwardUi.fight_radomn_item_dt, .001f);

        // The HUD keeps its own stock: an item gained during the fight leaves the snapshot at 2.
        Hud.ActionAddItem("i2", 1);
        Assert.Equal(2, campaign.fightSaveData.items["i2"]);
    }

    [Fact]
    public void New_enemy_cards_follow_the_section_and_explain_themselves()
    {
        using var game = Fight();
        Assert.Equal(2, Hud.ui.newbing_trans.ChildCount);
        // The name fits both cards, and the tap reaches the second one, which is why Child(1) is
        // checked.
        game.Tap("newbing_item/btn");
        Assert.True(Hud.ui.newbing_trans.Child(1)!.Need<SmallItemUi>().descGo.Active);

        // The section is changed in the data alone; the HUD has to notice it within one frame.
        XDataMgr.instance.playerChapter!.section = 2;
        game.Step();
        Assert.Equal(0, Hud.ui.newbing_trans.ChildCount);
        Assert.EndsWith("2/3", Hud.ui.level_text.Content);
    }

    [Theory]
    [InlineData(2, 1, 0)]
    [InlineData(2, 2, 1)]
    public void Free_items_come_from_stage_2_2_on(int chapter, int stage, int gained)
    {
        using var game = Fight(chapter, stage);
        int before = Hud.item_ids.Values.Sum();
        // The interval is 10 s, so 11 s hold one free item and not two. The sum over all ids is
        // compared because the test does not fix which item arrives.
        game.Run(11);
        Assert.Equal(before + gained, Hud.item_ids.Values.Sum());

        // Each call takes 20 % off what is left: 10 becomes 8, then 6.4. Adding the two up to 40 %
        // would give 6.
        Hud.SetItemAwardTime(20);
        Hud.SetItemAwardTime(20);
        Assert.Equal(6.4f, Hud.xfightItemAwardUi.fight_radomn_item_dt, .001f);
    }

    [Fact]
    public void One_watched_advert_a_section_brings_the_offered_item()
    {
        using var game = Fight(2, 2);
        var offer = Hud.xfightItemAwardUi;
        // The id is noted before the adverts, so that the stock is compared for the item that was
        // on offer at the tap.
        string id = offer.item_id;
        int before = Hud.item_ids.Get(id, 0);
        game.Tap("item_btn");
        game.Advert(watched: false);
        Assert.Equal((before, true), (Hud.item_ids.Get(id, 0), offer.IsCanUseAd()));

        game.Tap("item_btn");
        game.Advert(watched: true);
        Assert.Equal((before + 1, false), (Hud.item_ids.Get(id, 0), offer.IsCanUseAd()));
        // A new section makes the offer available again after it was used up.
        Hud.ResetSection();
        Assert.True(offer.IsCanUseAd());
    }
}
