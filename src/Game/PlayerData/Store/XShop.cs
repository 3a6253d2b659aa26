namespace Convoy.Game;

/// <summary>What the store has on offer, has sold, and still owes. Times are in seconds; 0 is never.</summary>
public sealed class XShop : IRecordPart
{
    public const int k_uid_length = 32;

    public int shop_times_timestamp = XTime.TimeStamp;              // when the day's goods were generated

    // Exchanges for money, and products that bring diamonds: 1 once the first one, which counts double, was paid for.
    public readonly OrderedMap<string, int> duihuan_money = [], rmb_diamond = [];
    public int money_ad_timestamp, money_ad_timestamp2, money_ad_timestamp3;    // end of the cool-down for exchanging with an advert

    public readonly OrderedMap<string, ShopCabinets> cabinets = []; // today's field cabinet by slot
    public int cabinet_refresh_ad_count, cabinet_refresh_diamond_count;         // refreshes used today

    public readonly OrderedMap<int, int> chapter_award = [];        // chapter packs on offer by chapter, and how often each was taken
    public int chapter_idx;                                         // index of the one that the store shows
    public readonly List<int> buy_chapters = [];                    // chapters whose pack is used up

    // Boxes with troop fragments, which have a level in common, and boxes with equipment. The second ones are the better ones.
    public int bing_box_lv = 1;
    public long bing_box_exp;                                       // towards the next level
    public int bing_box_key, bing_box_key2, equip_box_key, equip_box_key2;
    // Advert openings left.
    public int bing_box_ad_count = XShuZhi.k_shop_bing_box_ad_count, bing_box_ad_count2 = XShuZhi.k_shop_bing_box_ad_count;
    public int equip_box_ad_count = XShuZhi.k_shop_equip_box_ad_count, equip_box_ad_count2 = XShuZhi.k_shop_equip_box_ad_count;
    public int shop_bing_box_times_timestamp, shop_bing_box_times_timestamp2;   // when the next advert opening is available
    public int shop_equip_box_times_timestamp, shop_equip_box_times_timestamp2;
    public int equip_box_num = XShuZhi.k_shop_equip_box_quality_max_num;        // pity counter: openings until a guaranteed good one
    public int equip_box_num2 = XShuZhi.k_shop_equip_box_quality_max_num2;

    public readonly OrderedMap<string, ShopGift> shopGifts = [];    // packs on offer by uid
    public readonly List<string> shop_popup_gifts = [];             // packs whose pop-up is still due, oldest first
    public readonly OrderedMap<int, string> chapter_gift_award = [];            // the pack offered by each chapter
    public readonly OrderedMap<string, string> stage_gift_award = [];           // the same for stages: "3_2"
    public int islogin;                                             // 1 since the first visit; no pack expires before it

    int bing_box_num;                                               // kept in the save format, but unused

    public void Create()
    {
        CreateDuihuanMoney();
        CreateCabinets();
        CreateRMBDiamond();
        XDataMgr.instance.shop = this;
    }

    public void CreateDuihuanMoney()
    {
        duihuan_money.Clear();
        foreach (var goods in XStaticMgr.instance.GetAllShopTypeTable(XStaticTypeS.k_shop_duihuan_money_type)) duihuan_money[goods.id] = 0;
    }

    public void CreateRMBDiamond()
    {
        rmb_diamond.Clear();
        foreach (var product in XStaticMgr.instance.GetAllSPurchasesTypeTables(XStaticTypeS.k_shop_duihuan_diamond_type)) rmb_diamond[product.id] = 0;
    }

    /// <summary>Refills the cabinet.</summary>
    public void CreateCabinets()
    {
        cabinets.Clear();
        foreach (string goods in XShopController.actionRandCabinets())
        {
            var slot = new ShopCabinets { cabinetsid = goods };
            cabinets[slot.id] = slot;
        }
    }

    public static XShop Load()
    {
        var record = new XShop();
        record.Create();
        if (RecordText.Stored(XGameConsts.k_pp_key_shop) is { Length: > 0 } fields)
            Load_v_0_0_2(fields, RecordText.Read(fields, 0, record.Goods), record);
        return record;
    }

    /// <summary>Reads the gift packs into a new record. A save older than format 0.0.2 has none.</summary>
    /// <returns>The position after them.</returns>
    public static int Load_v_0_0_2(string[] fields, int at, XShop record) => RecordText.Read(fields, at, record.Gifts);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_shop, this);

    public void Fields(RecordText text)
    {
        Goods(text);
        Gifts(text);
    }

    void Goods(RecordText text)
    {
        text.Field(ref shop_times_timestamp);
        text.Field(ref shop_bing_box_times_timestamp);
        text.Field(ref shop_bing_box_times_timestamp2);
        text.Field(ref shop_equip_box_times_timestamp);
        text.Field(ref shop_equip_box_times_timestamp2);
        text.Field(duihuan_money);
        text.Parts(cabinets, slot => slot.id);
        text.Field(rmb_diamond);
        text.Field(chapter_award);
        text.Field(buy_chapters);
        text.Field(ref chapter_idx, 0, Math.Max(0, chapter_award.Count - 1));
        text.Level(ref bing_box_lv, XStaticMgr.instance.GetShopBoxLvTable);
        text.Amount(ref bing_box_exp);
        text.Field(ref bing_box_num);
        text.Amount(ref bing_box_key);
        text.Amount(ref bing_box_key2);
        text.Field(ref bing_box_ad_count);
        text.Field(ref bing_box_ad_count2);
        text.Field(ref equip_box_num);
        text.Field(ref equip_box_num2);
        text.Amount(ref equip_box_key);
        text.Amount(ref equip_box_key2);
        text.Field(ref equip_box_ad_count);
        text.Field(ref equip_box_ad_count2);
        text.Amount(ref cabinet_refresh_ad_count);
        text.Amount(ref cabinet_refresh_diamond_count);
        text.Field(ref money_ad_timestamp);
    }

    void Gifts(RecordText text)
    {
        if (!text.HasTail) return;
        text.Parts(shopGifts, gift => gift.uid);
        text.Field(chapter_gift_award);
        text.Field(stage_gift_award);
        text.Field(ref islogin);
        text.Field(shop_popup_gifts);

        // A pop-up for a pack that is gone would close at once and come back for ever.
        if (text.IsReading) shop_popup_gifts.RemoveAll(uid => !shopGifts.ContainsKey(uid));
    }
}
