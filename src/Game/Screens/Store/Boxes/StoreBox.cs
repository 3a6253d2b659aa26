namespace Convoy.Game;

/// <summary>What sets the store's four boxes apart.</summary>
/// <param name="Number">1 to 4.</param>
/// <param name="Kind">Its name for the confirm dialog.</param>
/// <param name="KeyReason">The reason reported for a spent key; empty for a box whose spending is not reported.</param>
public sealed record StoreBox(int Number, string Id, string Kind, string AdPosition, string KeyReason, string DiamondReason)
{
    static readonly StoreBox[] all =
    [
        new(1, XStaticIdS.k_shop_bing_suipian_goods, XStoreAwardUi.type_bing_suipian, XSdkHelper.k_position_suipian_box,
            "商城 钥匙开兵种宝箱", "商城 钻石开兵种宝箱"),
        new(2, XStaticIdS.k_shop_bing_suipian_goods2, XStoreAwardUi.type_bing_suipian2, XSdkHelper.k_position_suipian_box2,
            "商城 钥匙开兵种宝箱2", "商城 钻石开兵种宝箱"),
        new(3, XStaticIdS.k_shop_bing_equip_goods, XStoreAwardUi.type_equip, XSdkHelper.k_position_equip_box,
            "商城 钥匙开装备宝箱", "商城 钻石开装备宝箱"),
        new(4, XStaticIdS.k_shop_bing_equip_goods2, XStoreAwardUi.type_equip2, XSdkHelper.k_position_equip_box2, "", ""),
    ];

    /// <summary>Holds troop fragments, and not equipment.</summary>
    public bool HasTroops => Number <= 2;
    public bool IsAdvanced => Number % 2 == 0;

    /// <summary>The advanced equipment box is never sold for diamonds.</summary>
    public bool IsKeyOnly => IsAdvanced && !HasTroops;

    /// <summary>The closed box; "_open" after this path is the open one.</summary>
    public string Picture => "icons/store/" + Id;

    public static StoreBox? OfId(string id) => Array.Find(all, box => box.Id == id);
    public static StoreBox? OfKind(string kind) => Array.Find(all, box => box.Kind == kind);

    /// <summary>Keys, adverts left, when the next advert comes, and the openings until the best quality is certain.</summary>
    public (int Keys, int Adverts, int AdvertStamp, int Guarantee) State(XShop shop) => Number switch
    {
        1 => (shop.bing_box_key, shop.bing_box_ad_count, shop.shop_bing_box_times_timestamp, 0),
        2 => (shop.bing_box_key2, shop.bing_box_ad_count2, shop.shop_bing_box_times_timestamp2, 0),
        3 => (shop.equip_box_key, shop.equip_box_ad_count, shop.shop_equip_box_times_timestamp, shop.equip_box_num),
        _ => (shop.equip_box_key2, shop.equip_box_ad_count2, shop.shop_equip_box_times_timestamp2, shop.equip_box_num2),
    };

    /// <summary>How many fragments of each quality the box holds at a level, as a reward string. Empty for an equipment box.</summary>
    public string Preview(int level)
    {
        if (!HasTroops || XStaticMgr.instance.GetShopBoxLvTable(level) is not { } row) return "";
        Reward[] fragments =
        [
            new(XStaticTypeS.k_t_bingzhong_supian_rare, Id, "0", IsAdvanced ? row.Advanced_Rare : row.Common_Rare),
            new(XStaticTypeS.k_t_bingzhong_supian_epic, Id, "0", IsAdvanced ? row.Advanced_Epic : row.Common_Epic),
            new(XStaticTypeS.k_t_bingzhong_supian_legend, Id, "0", IsAdvanced ? row.Advanced_Legend : row.Common_Legend),
        ];
        return Reward.Join(fragments.Where(entry => entry.Count > 0));
    }

    /// <summary>Draws the level of the troop boxes. Returns the experience that the next level needs, or null at the top.</summary>
    public static long? ShowLevel(XShop shop, Text level, Image bar)
    {
        long? needed = XStaticMgr.instance.GetShopBoxLvTable(shop.bing_box_lv + 1)?.exp;
        level.Content = ArmyTexts.ShortLevel(shop.bing_box_lv);
        bar.Fill = shop.bing_box_exp / (float?)needed ?? 1;
        return needed;
    }
}
