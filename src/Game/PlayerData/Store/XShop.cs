namespace Convoy.Game;

/// <summary>What the store has on offer, has sold, and still owes.</summary>
public sealed partial class XShop
{
    public readonly OrderedMap<string, int> duihuan_money = [];     // exchanges: 1 once it was paid with diamonds
    public readonly OrderedMap<string, ShopCabinets> cabinets = []; // today's field cabinet by slot
    public readonly OrderedMap<int, int> chapter_award = [];        // chapter packs on offer, and how often each was bought
    public int bing_box_key, bing_box_key2, equip_box_key, equip_box_key2;
    public int bing_box_ad_count = 1, bing_box_ad_count2 = 1, equip_box_ad_count = 1, equip_box_ad_count2 = 1;    // opens for an advert left
    public int money_ad_timestamp, money_ad_timestamp2, money_ad_timestamp3;        // until when an exchange can't be had for an advert

    public void Create() => XDataMgr.instance.shop = this;

    public static XShop Load()
    {
        var record = new XShop();
        record.Create();
        return record;
    }

    public void Save() { }
}
