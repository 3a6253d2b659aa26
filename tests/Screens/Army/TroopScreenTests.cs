/*
 * Covers the troop list and a troop's page: card order, recruiting, raising, specialities and
 * talents. Tests usually prepare the player's data, open a page and read its rows back. The last
 * test ties the page to the battle: it records the numbers shown for the troops in the line-up,
 * starts a fight and demands the same texts from the units there.
 */
namespace Convoy.Tests;

/// <summary>The list of troops, a troop's page, recruiting and talents.</summary>
public sealed class TroopScreenTests : ArmyTest
{
    [Fact]
    public void Cards_are_sorted_by_group_and_keep_their_places_during_a_visit()
    {
        foreach (string id in new[] { grenadier, medic, "8", "22", "110", "103" }) XBingController.actionUnlock(id);
        foreach (string id in new[] { grenadier, medic, "8" }) XBingController.actionActivate(id, isForce: true);
        XBingController.actionShangZhen(grenadier);
        (Data.GetBing(rifleman)!.lv, Data.GetBing(medic)!.lv, Data.GetBing("103")!.suipian) = (3, 2, 10);
        ArmyPreviews.Army();
        string[] Cards() => [.. Page.bing_item_trans.GetAllBelow<ItemCardBingZhongUi>().Select(card => card.id).Take(9)];

        // Recruited troops come first, with the grenadier from the line-up in front. Then 103,
        // which has its ten fragments, leads 110 and 22, which are unlocked but not recruited. The
        // test leaves riotGuard and 23 locked, so they come last.
        string[] order = [grenadier, rifleman, medic, "8", "103", "110", "22", riotGuard, "23"];
        Assert.Equal(order, Cards());
        Data.GetBing(grenadier)!.lv = 9;
        game.Run(.3f);
        Assert.Equal(order, Cards());
    }

    [Fact]
    public void A_troop_is_recruited_revealed_and_raised_from_its_card()
    {
        XBingController.actionUnlock(medic);
        // Fragments and money cover one recruit and one raise: 10 go on the recruit, the level 2
        // row takes the rest, and 7 money must remain at the end.
        var (troop, next) = (Data.GetBing(medic)!, Tables.GetSBingZhonglvTable(medic, 2)!);
        (troop.suipian, Data.player!.money) = (10 + next.suipian, next.money + 7);
        ArmyPreviews.Army();
        Tap("troop_9/actions/hechengBtn", "back_btn");
        Assert.Equal((1, next.suipian), (troop.isActivated, troop.suipian));
        Assert.Empty(Rows(XBingZhongHeChengUi.self!.Node));         // too early to leave

        game.Run(1.6f);
        Assert.Equal(10, Rows(XBingZhongHeChengUi.self.Node).Length);
        Tap("back_btn", "troop_9/actions/below_top/lvupBtn");
        Assert.Equal(["Hit", "Damage", "Healing"], Rows(XComLvUpUi.self!.Node).Select(row => row.Split(' ')[0]));
        Tap("ok_btn");
        Assert.Equal((2, 0, 7), (troop.lv, troop.suipian, Data.player.money));
        Assert.Equal("Lv. 2\nMedic", TextOf("troop_9/btn/foot/lv_text"));
    }

    [Theory]
    [InlineData(0, 0, 1, "locked")]
    [InlineData(1, 0, 1, "recruit")]
    [InlineData(1, 1, 1, "raise")]
    [InlineData(1, 1, 15, "unlocked/top_level")]
    public void The_page_offers_one_thing_for_each_state(int isUnlocked, int isActivated, int lv, string shown)
    {
        // The flags are written directly, so each state is reached without meeting its conditions
        // in play.
        var troop = Data.GetBing(medic)!;
        (troop.isUnlocked, troop.isActivated, troop.lv) = (isUnlocked, isActivated, lv);
        OpenTroop(medic);
        Assert.Equal([shown], new[] { "locked", "recruit", "raise", "unlocked/top_level" }.Where(Shows));
        Assert.Equal(10, Rows(Page.attr_trans).Length);
    }

    [Fact]
    public void A_page_shows_nothing_of_the_troop_before_and_its_halves_stay_in_reach()
    {
        OpenTroop(riotGuard);
        Assert.Equal(2, Page.kangxing_trans.GetAllBelow<ItemBingZhongKangXingUi>().Count);
        // Goes round the other tabs before opening the rifleman, who has no resistances, so the
        // two rows of riotGuard must be gone by then.
        Tap("equip_tog", "item_tog", "bing_tog", "troop_21/btn", "attrs_tog");
        Assert.Empty(Page.kangxing_trans.GetAllBelow<ItemBingZhongKangXingUi>());

        // Leaves the page with its equipment half open. The next visit must start on the
        // attributes and still be able to switch.
        Tap("equip_tog", "showcase/back", "troop_21/btn");
        Assert.True(Page.attr_go.Active);
        Tap("equip_tog");
        Assert.True(Page.equip_go.Active);
    }

    [Theory]
    [InlineData("111", true, "Rage lasts: 3.5s")]
    [InlineData("109", true, "Enemy damage: -20%|Enemy fire rate: -20%")]
    [InlineData("109", false, "Enemy damage: 20%|Enemy fire rate: 20%")]
    [InlineData(rifleman, true, "")]
    public void Specialities_list_their_numbers(string id, bool hasMinusSigns, string lines) =>
        Assert.Equal(lines, string.Join('|', TroopTraits.Of(Tables.GetSbingzhongTable(id)!, 1, hasMinusSigns).Lines));

    [Fact]
    public void The_speciality_opens_with_its_numbers_filled_in_until_the_next_press()
    {
        OpenTroop("111");
        Tap("about", "about");
        Assert.StartsWith("Below 25% hit points he rages for 3.5 s", TextOf("trait"));
        // The press lands on a tab and not on the speciality's own button, and still has to close
        // the panel.
        Tap("attrs_tog");
        Assert.False(Page.bingzhong_jiacheng_go.Active);
    }

    [Fact]
    public void A_talent_is_learned_for_its_stones_and_then_keeps_no_lock()
    {
        Data.GetBing(rifleman)!.lv = 6;
        Data.talent!.talent_stone = 3;
        OpenTroop(rifleman);
        Assert.True(Shows("talent_21_3/btn/lockGo") && !Shows("talent_21_3/unlock"));
        Tap("talent_21_1/btn");
        Assert.Contains("for 4 s", TextOf("talent_21_1/descGo/bg/descdesc"));

        // The first talent takes 2 of the 3 stones, so the second is refused and the last stone
        // stays.
        Tap("talent_21_1/unlock", "talent_21_2/unlock");
        Assert.Equal("Not enough talent stones", Toast());
        Assert.Equal([1], Data.GetBing(rifleman)!.activedTalents);
        Assert.Equal(1, Data.talent.talent_stone);
        Assert.Equal([false, true], Page.talentTrans.GetAllBelow<ArmyBingEquipTalentUi>().Take(2).Select(row => row.lockGo2.Active));
    }

    [Fact]
    public void The_numbers_on_a_page_are_those_that_the_troop_fights_with()
    {
        SamplePlayer.Late.Enter();
        string[] troops = [.. Data.player_shangzhen_bing_s.Values.Select(troop => troop.sid)];
        Dictionary<string, string[]> pages = [];
        for (int i = 0; i < troops.Length; i++)
        {
            // For i = 0 this gives e12, e23, e34 and e41: four positions and four different last
            // digits, at levels 4 to 7.
            for (int pos = 1; pos <= 4; pos++)                      // one piece of each set: a page does not count set bonuses
                Wear(troops[i], Give($"e{pos}{(i + pos) % 4 + 1}", lv: 3 + pos)).deputy_attrs[$"{pos}"] = 1;
            OpenTroop(troops[i]);
            // The texts are copied now, because the page shows another troop on the next pass.
            pages[troops[i]] = [.. Page.attr_trans.GetAllBelow<ItemAttrUi>().Take(10).Select(row => row.num_text.Content)];
        }

        XMainUi.Show(XMainUi.guanka);
        game.Run(1);
        SampleBattle.Start();
        XGame.instance!.rouGe.ClearRouge();                         // a page does not count the perks of a battle
        Assert.Equal(4, pages.Count);
        foreach (var button in XMainGame.instance.MainFightUi!.TroopButtons)
        {
            string id = button.cur_sBing.id;
            // Staged at the level of the player's own troop, since the page shows the numbers for
            // that level.
            var unit = Staging.Soldier(id, isGood: true, 12, 60, Data.GetBing(id)!.lv);
            game.Step();
            // The entries follow the order of the page's rows and repeat their formats. The
            // cooldown is turned into a rate, so .5 s reads "2.00/s", and an accuracy of .85 reads
            // "85%".
            string[] fought =
            [
                ArmyTexts.Amount(unit.TotalHp), $"{button.cur_sBing_tili}", $"{button.cur_sBing_num}", ArmyTexts.Amount(unit.Atk),
                $"{1 / unit.sdata_attack_cd:F2}/s", $"{unit.sdata_bullet_num}", $"{unit.sdata_loading_time:G7}",
                $"{button.cur_sBing_car_cd:0.##}", $"{unit.sdata_accuracy * 100:0.##}%", $"{unit.sdata_attack_distance}",
            ];
            // Removing the page makes a second button for the same troop fail here, and a troop
            // without a button is left over for the final check.
            Assert.True(pages.Remove(id, out var page));
            Assert.Equal(fought, page);
        }
        Assert.Empty(pages);
    }
}
