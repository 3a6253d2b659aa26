/*
 * Checks equipment from the moment a piece is added until it is sold: its saved record, wearing,
 * levelling, refunds, sets and the values it adds to a troop. The constructor lays a small set of
 * tables whose numbers the expected results are worked out from, so changing a row there changes
 * sums in several tests. Add and Wear create pieces through the controller, and Earn pays in the
 * money and slot 1 tokens that levels cost.
 */
namespace Convoy.Tests;

public sealed class EquipTests : PlayerTest
{
    const string a = "21", b = "8";                                          // two troops

    public EquipTests()
    {
        // Troop a starts at level 3 and b at level 1, which puts them on either side of the level
        // that opens slot 4.
        Lay(new SBingZhongTable { id = a, type = 1, defaultlv = 3 }, new SBingZhongTable { id = b, type = 1, defaultlv = 1 });
        Lay(Kind("helmet", 1), Kind("vest", 2), Kind("boots", 3), Kind("gun", 4), Kind("cap", 1));
        Lay([.. Enumerable.Range(1, 4).Select(pos => new SEquipPosTable { id = pos, unlock_lv = pos == 4 ? 3 : 1 })]);
        // Only slot 1 gets level rows. The row of the current level holds the price of leaving it:
        // 100 money and 1 token at level 1, then 150 money and as many tokens as the level.
        Lay([.. Enumerable.Range(1, 14).Select(lv => new SEquipPosLvTable { id = $"1_{lv}", money = lv == 1 ? 100 : 150, pos_token = lv })]);
        // Keys read attribute, quality, level. Quality 2 matches what Kind gives its pieces, so a
        // main attribute is worth 10 at level 1 and 12.5 at level 2.
        Lay(new SEquipAttrLvTable { id = "1_2_1", attr_value = 10 }, new SEquipAttrLvTable { id = "1_2_2", attr_value = 12.5f });
        Lay([.. from attr in new[] { "1", "3" } from lv in new[] { 1, 2 } select new SEquipDeputyAttrLvTable { id = $"{attr}_2_{lv}", attr_value = lv }]);
        Begin();
    }

    static SEquipTable Kind(string id, int pos) =>
        new() { id = id, pos = pos, quality = 2, main_attr_id = "1", sp_attr_num = 2, unlock_pool = "1,3", sell_money = 7, sell_pos_token = 2 };

    /// <summary>
    /// Relies on the newest piece coming last in the dictionary. The level is set directly, so it
    /// costs nothing and draws no deputy attributes.
    /// </summary>
    static XEquip Add(string kind, int lv = 1)
    {
        Assert.Equal(0, XEquipController_zj.actionAddEquip(kind));
        var equip = Data.equip!.equips.Values.Last();
        equip.lv = lv;
        return equip;
    }

    static void Wear(string troop, params string[] kinds)
    {
        foreach (string kind in kinds)
        {
            var equip = Add(kind);
            Assert.Equal(0, XEquipController_zj.ShangZhenEquip(equip.id, troop, equip.GetPos()));
        }
    }

    static void Earn(long money, long tokens)
    {
        XPlayerController.actionMoney(money, true);
        XEquipController_zj.actionEquipPosToken(tokens, 1);
    }

    [Fact]
    public void The_record_holds_pieces_and_tokens()
    {
        XEquipController_zj.actionCreateEquip();
        Assert.Equal("0|1,2,3,4|0,0,0,0", Saved("equip"));
        Assert.Equal(-1, XEquipController_zj.actionAddEquip("none"));
        var helmet = Add("helmet", 5);
        (helmet.deputy_attrs["3"], helmet.deputy_attrs["1"]) = (1, 2);
        Wear(a, "vest");
        // Slot 9 does not exist, and further down slot 2 cannot pay 6 tokens out of 5. Both are
        // refused and change nothing, as the 0,5,0,0 at the end of the record shows.
        Assert.Equal(-1, XEquipController_zj.actionPosDaiBi(9, 5, true));
        Assert.Equal(0, XEquipController_zj.actionPosDaiBi(2, 5, true));
        Assert.Equal(-1, XEquipController_zj.actionEquipPosToken(-6, 2));

        Restart();
        // The restart loads new objects, so the vest is fetched again; the helmet is needed only
        // for its id.
        var vest = Data.equip!.equips.Values.Last();
        Assert.Equal($"2|{helmet.id}|helmet|5||3,1|1,2||1|{vest.id}|vest|1|21|||" + "|1|1,2,3,4|0,5,0,0", Saved("equip"));
        Assert.Equal([vest.id], Data.GetBing(a)!.equips.Values);
        Assert.Equal(32, vest.id.Length);
    }

    [Fact]
    public void A_piece_is_worn_by_one_troop_and_a_slot_holds_one_piece()
    {
        var gun = Add("gun");
        Assert.Equal(-1, XEquipController_zj.ShangZhenEquip(gun.id, b, 4));  // the slot opens at level 3
        Assert.Equal(-1, XEquipController_zj.ShangZhenEquip("none", a, 4));

        var (helmet, cap) = (Add("helmet"), Add("cap"));
        XEquipController_zj.ShangZhenEquip(helmet.id, a, 1);
        Assert.Equal(10, XBingController.GetBingAllEquipAddValue(a, "1", true));
        // Putting the helmet on b takes it off a, and its value goes with it.
        XEquipController_zj.ShangZhenEquip(helmet.id, b, 1);
        Assert.Empty(Data.GetBing(a)!.equips);
        Assert.Equal(0, XBingController.GetBingAllEquipAddValue(a, "1", true));

        // Cap and helmet share slot 1, so the cap pushes the helmet out and leaves it with no
        // wearer.
        XEquipController_zj.ShangZhenEquip(cap.id, b, 1);
        Assert.Equal(("", b, cap.id), (helmet.bing_id, cap.bing_id, Data.GetBing(b)!.equips[1]));
        Assert.Equal(0, XEquipController_zj.XieZhenEquip(cap.id, 1));
        Assert.Equal("", cap.bing_id);
        Assert.Empty(Data.GetBing(b)!.equips);
    }

    [Fact]
    public void A_level_takes_money_and_tokens_and_every_fifth_a_deputy_attribute()
    {
        var helmet = Add("helmet", 4);
        // The second number tells what is short: 1 for money, then 2 for tokens once there is
        // money.
        Assert.Equal(new(-1, 1), XEquipController_zj.EquipLvUp(helmet.id));
        XPlayerController.actionMoney(10000, true);
        Assert.Equal(new(-1, 2), XEquipController_zj.EquipLvUp(helmet.id));
        Earn(50, 1000);
        Assert.Equal(new(0, 0), XEquipController_zj.EquipLvUp(helmet.id));
        // Leaving level 4 costs 150 money and 4 tokens: 10,050 - 150 = 9,900 and 1,000 - 4 = 996.
        Assert.Equal((5, 9900, 996), (helmet.lv, Data.player!.money, Data.equip!.equips_pos_token[1]));
        Assert.Equal(1, Assert.Single(helmet.deputy_attrs).Value);

        XEquipController_zj.EquipLvUp(helmet.id);
        Assert.Equal(1, helmet.deputy_attrs.Values.Sum());
        // More tries than there are levels left, so the piece stops at 15. Levels 5, 10 and 15
        // each gave one deputy level, hence the sum of 3.
        for (int i = 0; i < 20; i++) XEquipController_zj.EquipLvUp(helmet.id);
        Assert.Equal(15, helmet.lv);                                         // the last row is that of level 14
        Assert.Equal(3, helmet.deputy_attrs.Values.Sum());
    }

    [Fact]
    public void Of_three_draws_two_unlock_a_deputy_attribute_and_one_raises_one()
    {
        int unlocked = 0;
        for (int i = 0; i < 3000; i++)
        {
            // The piece starts with one of its two deputy attributes, so a count of 2 means an
            // unlock and 1 means a raise. About 2,000 unlocks are expected with a spread near 26,
            // so the range allows almost four spreads either way.
            var equip = new XEquip { lv = 10, deputy_attrs = { ["3"] = 1 } };
            unlocked += XEquipController_zj.LvUpDeputyAttrs(equip, Kind("helmet", 1))!.Count - 1;
        }
        Assert.InRange(unlocked, 1900, 2100);
        // Both attributes stand at 2, the last level that has a row, so nothing is left to unlock
        // or raise.
        var full = new XEquip { lv = 10, deputy_attrs = { ["1"] = 2, ["3"] = 2 } };
        Assert.Null(XEquipController_zj.LvUpDeputyAttrs(full, Kind("helmet", 1)));
    }

    [Fact]
    public void Melting_and_resetting_give_back_four_fifths_of_the_levels()
    {
        var (low, high, worn) = (Add("helmet"), Add("helmet", 3), Add("helmet", 3));
        Assert.Equal(new(0, 7, 2, 1), XEquipController_zj.SellEquip(low.id));
        // Levels 1 and 2 cost 250 money and 3 tokens. Four fifths are 200 and 2.4, the latter
        // rounded up to 3; with the piece's own 7 and 2 that makes 207 and 5.
        Assert.Equal(new(0, 207, 5, 1), XEquipController_zj.SellEquip(high.id));     // of 250 money and 3 tokens
        Assert.Equal(-1, XEquipController_zj.SellEquip(high.id).ret);
        Assert.Equal([worn.id], XRedPoint.instance.red_bing_equip);

        XEquipController_zj.ShangZhenEquip(worn.id, a, 1);
        worn.deputy_attrs["1"] = 2;
        Assert.Equal(0, XEquipController_zj.RestEquip(worn.id));
        Assert.Equal((1, 0, a, 0), (worn.lv, worn.isreset, worn.bing_id, worn.deputy_attrs.Count));
        // The sales brought 7 + 207 money and 2 + 5 tokens, and the reset adds 200 and 3 without
        // the sale price, as the piece is kept.
        Assert.Equal((414, 10), (Data.player!.money, Data.equip!.equips_pos_token[1]));
        Assert.Equal((0, 0), (XEquipController_zj.ResetEquipMoney(worn.id), XEquipController_zj.ResetEquipDaiBi(worn.id)));
    }

    [Fact]
    public void Sets_add_by_the_number_of_pieces_worn()
    {
        Lay(new SEquipSuitTable { id = "s", equip_ids = "helmet,vest,boots,gun", num = "2,3,4", entrys = "e2,e3,e4" });
        Lay(Entry("e2", "", "命中加成", "5"), Entry("e3", "e2", "命中加成", "7.5"), Entry("e4", "e3", "命中加成", "20"));
        Wear(a, "helmet", "vest", "boots");
        var beside = XEquipController_zj.AvtiveEquipSuitEntrys(a, isReplace: false);
        Assert.Equal("s;e2,e3;e2,e3,e4", string.Join(';', new[] { beside.suit_ids, beside.active_entrys, beside.entrys }.Select(ids => string.Join(',', ids))));
        // e3 names e2 as its predecessor, so with isReplace only the highest entry reached stays
        // active. That is why the value below is 7.5 and not 12.5.
        Assert.Equal(["e3"], XEquipController_zj.AvtiveEquipSuitEntrys(a, isReplace: true).active_entrys);

        Assert.Equal(new(0, 7.5f), XBingController.GetBingEquipSuitAttrValue(a, "命中加成", true));
        Assert.Equal(new(0, 0), XBingController.GetBingEquipSuitAttrValue(a, "射速加成", true));
        Assert.Equal(-1, XBingController.GetBingEquipSuitAttrValue(a, "命中加成", false).ret);

        Assert.Equal(["e2", "e3"], XEquipController_zj.AvtiveEquipSuitEntrys(a, false, "helmet").active_entrys);
        Assert.Empty(XEquipController_zj.AvtiveEquipSuitEntrys(a, false, "gun").active_entrys);      // not worn: it counts alone
        Assert.Equal(7.5f, XEquipController_zj.AvtivePvpEquipSuitEntrys([.. Data.equip!.equips.Values])["命中加成"]);

        static SEquipEntryTable Entry(string id, string before, string key, string value) =>
            new() { id = id, pre_entry_ids = before, attrs_key = key, attrs_value = value };
    }

    [Fact]
    public void Worn_pieces_raise_the_values_of_their_troop_only()
    {
        Wear(a, "helmet", "vest");
        var vest = Data.equip!.equips.Values.Last();
        (vest.lv, vest.deputy_attrs["1"], vest.deputy_attrs["3"]) = (2, 2, 1);
        // The helmet at level 1 gives 10 and the vest at level 2 gives 12.5.
        Assert.Equal(22.5f, XBingController.GetBingAllEquipAddValue(a, "1", true));
        Assert.Equal(0, XBingController.GetBingAllEquipAddValue(a, "1", false));
        Assert.Equal(2, XBingController.GetBingAllEquipDeputyAttrValue(a, "1", true));
        // Main 22.5 and deputy 2 make 24.5 percent: 101 x 1.245 = 125.7, which becomes 126. Troop
        // b wears nothing and keeps 101.
        Assert.Equal(126, XBingController.GetBingEquipAddPer(101, a, "1"));          // 24.5 percent, rounded up
        Assert.Equal(101, XBingController.GetBingEquipAddPer(101, b, "1"));
        Assert.Equal(1.01f, XBingController.GetBingEquipAddToPer(1f, a, "3"));
        Assert.Equal("1,3|2,1", XStrDict.WriteKv(XBingController.GetBingAllEquipDeputyAttrValueS(a)));
    }
}
