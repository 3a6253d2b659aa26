using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text;

namespace Convoy.Tests;

public sealed partial class MonthTests
{
    static readonly string[] task_sets = ["daily", "weekly", "achievement"];

    readonly HashSet<string> once = [];
    readonly Counts done = new();

    sealed class Counts : Dictionary<string, int>
    {
        public new int this[string what] { get => this.GetValueOrDefault(what); set => base[what] = value; }
    }

    static string Today => XTime.DateYYYYMMDD;

    /// <summary>Weeks end on Monday.</summary>
    static int Week => (XTime.TimeStamp / XTime.one_day + 3) / 7;

    void Once(string what) => Assert.True(once.Add(what), $"a second time: {what}");

    /// <summary>The act must change money, diamonds and experience by what the rewards say. Only a supply box may hold more.</summary>
    static void Paid(string rewards, Action act)
    {
        var (money, diamond, exp) = (Player.money + Sum("金钱"), Player.diamond + Sum("钻石"), Player.exp + Sum("经验"));
        act();
        if (rewards.Contains("品质宝箱")) Assert.True(Player.money >= money && Player.diamond >= diamond && Player.exp >= exp);
        else Assert.Equal((money, diamond, exp), (Player.money, Player.diamond, Player.exp));

        long Sum(string type) => rewards.Split('|').Where(entry => entry.StartsWith(type + ",", StringComparison.Ordinal))
            .Sum(entry => long.Parse(entry[(entry.LastIndexOf(',') + 1)..], CultureInfo.InvariantCulture));
    }

    /// <summary>The acts must be refused and change nothing at all.</summary>
    static void Refused(params Func<int>[] acts)
    {
        string before = AllTexts();
        Assert.All(acts, act => Assert.NotEqual(0, act()));
        Assert.Equal(before, AllTexts());
    }

    static string AllTexts() => string.Join('\n', Records().Select(RecordText.Write));

    static IEnumerable<IRecordPart> Records()
    {
        foreach (var field in typeof(XDataMgr).GetFields())
            switch (field.GetValue(Data))
            {
                case null: throw new InvalidOperationException(field.Name + " is missing");
                case IRecordPart record: yield return record; break;
                case OrderedMap<string, XBing> troops: foreach (var troop in troops.Values) yield return troop; break;
                case OrderedMap<string, XItem> items: foreach (var item in items.Values) yield return item; break;
                case OrderedMap<string, XZaiju> vehicles: foreach (var vehicle in vehicles.Values) yield return vehicle; break;
            }
    }

    void CheckRules()
    {
        var (shop, talent, equip) = (Data.shop!, Data.talent!, Data.equip!);
        long[] balances =
        [
            Player.money, Player.diamond, Player.exp, Player.qiyou, Player.danyao.GetCur(), Player.ticket.GetCur(), Player.ticket2.GetCur(),
            Player.tili.GetCur(),
            Data.playerItemS!.suipian, .. Data.bing_s.Values.Select(bing => (long)bing.suipian), .. Data.zaiju_s.Values.Select(zaiju => zaiju.suipian),
            talent.talent_stone, talent.talent_stone2, talent.talent_stone3, .. equip.equips_pos_token.Values,
            shop.bing_box_key, shop.bing_box_key2, shop.equip_box_key, shop.equip_box_key2, shop.bing_box_exp, Data.pvp!.point,
            Data.corpse!.ticket, Data.corpse.ticket_ad,
        ];
        Assert.All(balances, balance => Assert.True(balance >= 0));

        // Whatever the records name is there.
        var at = Data.playerChapter!;
        Assert.NotNull(Tables.GetSectionTable(at.chapter, at.stage, at.section));
        Assert.All(Data.bing_s.Values, bing => Assert.NotNull(Tables.GetSBingZhonglvTable(bing.sid, bing.lv)));
        Assert.All(Data.item_s.Values.Where(item => item.lv > 1), item => Assert.NotNull(Tables.GetSItemlvTable(item.sid, item.lv)));
        Assert.All(Data.zaiju_s.Values, zaiju => Assert.NotNull(Tables.GetZaiJuLv(zaiju.sid, zaiju.lv)));
        Assert.All(equip.equips.Values, piece => Assert.NotNull(Tables.GetEquipTable(piece.equip_id)));
        Assert.All(talent.unlock_talent_ids, id => Assert.NotNull(Tables.GetTalentTable(id)));
        Assert.All(shop.cabinets.Values, cabinet => Assert.NotNull(Tables.GetShopCabinetGoodsTable(cabinet.cabinetsid)));
        Assert.All(shop.shopGifts.Values, gift => Assert.NotNull(Tables.GetPurchasesTable(gift.id)));
        Assert.All(task_sets, tag => Assert.All(XTaskManager.instance.get_randsome_states(tag)!.Keys, id => Assert.Equal(tag, Tables.GetTask(id)!.tag)));

        // What is in two records agrees.
        Assert.InRange(Data.player_shangzhen_bing_s.Count, 1, Data.playerBingS!.shangzhen_bing_count);
        Assert.All(Data.player_shangzhen_bing_s, entry =>
            Assert.Equal((1, 1, entry.Key), (entry.Value.isActivated, entry.Value.isShangZhen, entry.Value.shangzhenPosIndex)));
        Assert.Equal(Data.player_shangzhen_bing_s.Count, Data.bing_s.Values.Count(bing => bing.isShangZhen == 1));
        var worn = Data.bing_s.Values.SelectMany(bing => bing.equips.Select(entry => (entry.Value, bing.sid, entry.Key))).Order();
        Assert.Equal(worn, equip.equips.Values.Where(piece => piece.bing_id != "").Select(piece => (piece.id, piece.bing_id, piece.GetPos())).Order());
        Assert.Equal(talent.unlock_talent_ids.Order(),
            Data.bing_s.Values.SelectMany(bing => bing.activedTalents.Select(index => $"{bing.sid}_{index}")).Order());
        Assert.All(shop.shop_popup_gifts, uid => Assert.Contains(uid, shop.shopGifts.Keys));

        // Nobody gets ahead of what he has earned.
        Assert.True(Player.exp >= (Tables.GetLvTable(Player.lv)?.exp ?? 0));
        Assert.True(Player.signin_next_id - 1 <= (Device.Now - first_day).Days + 1);
        Assert.True(Player is { add_money_num: <= XShuZhi.k_add_money_num, bq_money_num: <= XShuZhi.k_bq_money_num });
        Assert.InRange(Data.patrol!.start_timestamp, 0, XTime.TimeStamp);
    }

    /// <summary>The game is opened again in the same second: it must know all that it knew, and save the very texts that it has read.</summary>
    void CheckSaves()
    {
        var before = Texts();
        string memory = Memory();
        Open(Device.Now);
        Assert.Equal(memory, Memory());
        Close();
        var after = Texts();
        Assert.Equal(before.Keys.Order(), after.Keys.Order());
        Assert.All(before, entry => Assert.Equal((entry.Key, entry.Value), (entry.Key, after[entry.Key])));
    }

    static Dictionary<string, string> Texts() =>
        XGameConsts.k_pp_key_all.Split(',').Where(key => key != XGameConsts.k_key_save_dt).Distinct()
            .ToDictionary(key => key, key => Prefs.GetText($"{XPlayer.id}_{key}"));

    /// <summary>All fields of all records, whether they are saved or not.</summary>
    static string Memory()
    {
        var text = new StringBuilder();
        foreach (var record in Records()) Add(record);
        return text.ToString();

        void Add(object? value)
        {
            if (value is null or IConvertible) text.Append(Convert.ToString(value, CultureInfo.InvariantCulture)).Append(' ');
            else if (value is IEnumerable list) foreach (object? item in list) Add(item);
            else
                foreach (var field in value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
                {
                    if (field.Name is nameof(XShop.money_ad_timestamp2) or nameof(XShop.money_ad_timestamp3)) continue;        // last for this run only
                    text.Append(field.Name).Append('=');
                    Add(field.GetValue(value));
                    text.AppendLine();
                }
        }
    }

    void CheckTheMonthWasFull()
    {
        string[] everything =
        [
            "stage", "level", "patrol", "daily", "weekly", "achievement", "event gift", "pvp", "season", "zombie", "zombie week", "box",
            "box level", "cabinet", "exchange", "gift pack", "melt",
            .. Tables.GetTaskList(false, "achievement").Select(task => $"achievements of chain {task.chain_id}").Distinct(),
        ];
        Assert.Equal([], everything.Where(what => done[what] == 0));
        Assert.True(Data.playerChapter!.chapter > 2 && Player.lv > 5);
    }
}
