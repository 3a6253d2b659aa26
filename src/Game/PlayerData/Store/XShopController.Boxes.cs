namespace Convoy.Game;

// Boxes with troop fragments and with equipment: what is in them, their keys, and their advert openings.
public static partial class XShopController
{
    /// <param name="award">A reward string. The caller grants it.</param>
    public readonly record struct BoxAward(int ret, string award)
    {
        public static readonly BoxAward Refused = new(-1, "");
    }

    /// <summary>Fragments of unlocked troops. How many of each quality there are is set by the level that both boxes share.</summary>
    public static BoxAward actionGetBingBoxAward(string box_id)
    {
        if (box_id == "" || XDataMgr.instance is not { shop: { } shop, playerBingS: { } list }
            || Tables.GetShopBoxLvTable(shop.bing_box_lv) is not { } row) return BoxAward.Refused;
        var (counts, exp) = box_id switch
        {
            XStaticIdS.k_shop_bing_suipian_goods => (new[] { row.Common_Rare, row.Common_Epic, row.Common_Legend }, XShuZhi.k_shop_box_get_exp),
            XStaticIdS.k_shop_bing_suipian_goods2 => ([row.Advanced_Rare, row.Advanced_Epic, row.Advanced_Legend], XShuZhi.k_shop_box_get_exp2),
            _ => ([], 0),
        };
        string award = "";
        for (int i = 0; i < counts.Length; i++)
        {
            int quality = i + 1;
            award += actionGetBoxAward(counts[i],
                [.. list.playerbing_s.Where(id => IsUnlocked(id) && Tables.GetSbingzhongTable(id)?.quality == quality)]);
        }
        shop.bing_box_exp += exp;
        shop.Save();
        return new(0, XPlayerController.JoinRewardsStrs([award]));
    }

    /// <summary>That many fragments, each of a random troop, as a reward string whose entries are not merged yet.</summary>
    public static string actionGetBoxAward(int count, List<string> bing_ids)
    {
        string award = "";
        for (; count > 0 && bing_ids.Count > 0; count--)
            award += $"{XStaticTypeS.k_t_arms_piece},{bing_ids[XShaiZi.Range(0, bing_ids.Count)]},0,1|";
        return award;
    }

    /// <summary>One prize. At least every tenth one is of the box's best quality, if it is equipment.</summary>
    public static BoxAward actionGetEquipBoxAward(string box_id)
    {
        if (box_id == "" || XDataMgr.instance.shop is not { } shop) return BoxAward.Refused;
        int never = int.MaxValue;
        return box_id switch
        {
            XStaticIdS.k_shop_bing_equip_goods =>
                Open(shop, box_id, ref shop.equip_box_num, XShuZhi.k_shop_equip_box_quality_max_num, XShuZhi.k_shop_equip_box_quality),
            XStaticIdS.k_shop_bing_equip_goods2 =>
                Open(shop, box_id, ref shop.equip_box_num2, XShuZhi.k_shop_equip_box_quality_max_num2, XShuZhi.k_shop_equip_box_quality2),
            _ => Open(shop, box_id, ref never, never, 0),
        };
    }

    /// <param name="left">The pity counter. It restarts even when there is nothing good to draw.</param>
    static BoxAward Open(XShop shop, string box_id, ref int left, int every, int quality)
    {
        bool isSure = --left <= 0;
        if (isSure) left = every;
        var prizes = isSure ? DrawLotterys(box_id, k_only_quality, $"{quality}") : DrawLotterys(box_id, 0, "");
        if (prizes.Count == 0) return BoxAward.Refused;
        string award = prizes[XShaiZi.Range(0, prizes.Count)];
        if (Reward.Parse(award) is { Type: XStaticTypeS.k_t_equip, Id: var equip_id })
        {
            if (Tables.GetEquipTable(equip_id) is not { } equip) return BoxAward.Refused;
            if (equip.quality == quality) left = every;
        }
        shop.Save();
        return new(0, award);
    }

    /// <summary>Uses up the box's advert opening. The next one comes after half a day or a whole one.</summary>
    /// <param name="box">1 and 2 for troops, 3 and 4 for equipment. Any other changes nothing, and is not refused.</param>
    public static int actionUseBoxAd(int box) => XDataMgr.instance.shop is not { } shop ? -1 : box switch
    {
        1 => UseAd(shop, ref shop.bing_box_ad_count, ref shop.shop_bing_box_times_timestamp, XShuZhi.k_shop_bing_box_refresh_time),
        2 => UseAd(shop, ref shop.bing_box_ad_count2, ref shop.shop_bing_box_times_timestamp2, XShuZhi.k_shop_bing_box_refresh_time2),
        3 => UseAd(shop, ref shop.equip_box_ad_count, ref shop.shop_equip_box_times_timestamp, XShuZhi.k_shop_equip_box_refresh_time),
        4 => UseAd(shop, ref shop.equip_box_ad_count2, ref shop.shop_equip_box_times_timestamp2, XShuZhi.k_shop_equip_box_refresh_time2),
        _ => Done(shop),
    };

    static int UseAd(XShop shop, ref int left, ref int until, int seconds)
    {
        if (left <= 0) return -1;
        if (--left == 0) until = XTime.TimeStamp + seconds;
        return Done(shop);
    }

    /// <param name="count">Negative to use them.</param>
    public static int actionAddBoxKey(string box_id, int count) => box_id switch
    {
        XStaticIdS.k_shop_bing_suipian_goods or XStaticIdS.k_shop_bing_suipian_goods2 => actionBingBoxKey(count, box_id),
        XStaticIdS.k_shop_bing_equip_goods or XStaticIdS.k_shop_bing_equip_goods2 => actionEquipBoxKey(count, box_id),
        _ => -1,
    };

    /// <summary>An id that is not a troop box changes nothing, and is not refused.</summary>
    public static int actionBingBoxKey(int count, string box_id) => count == 0 || XDataMgr.instance.shop is not { } shop ? -1 : box_id switch
    {
        XStaticIdS.k_shop_bing_suipian_goods => AddKeys(shop, ref shop.bing_box_key, count),
        XStaticIdS.k_shop_bing_suipian_goods2 => AddKeys(shop, ref shop.bing_box_key2, count),
        _ => Done(shop),
    };

    /// <summary>An id that is not an equipment box changes nothing, and is not refused.</summary>
    public static int actionEquipBoxKey(int count, string box_id) => count == 0 || XDataMgr.instance.shop is not { } shop ? -1 : box_id switch
    {
        XStaticIdS.k_shop_bing_equip_goods => AddKeys(shop, ref shop.equip_box_key, count),
        XStaticIdS.k_shop_bing_equip_goods2 => AddKeys(shop, ref shop.equip_box_key2, count),
        _ => Done(shop),
    };

    static int AddKeys(XShop shop, ref int keys, int count)
    {
        if (!Balance.CanChange(keys, count)) return -1;
        keys += count;
        return Done(shop);
    }

    public static int actionAddBingBoxExp(long exp)
    {
        if (XDataMgr.instance.shop is not { } shop || !Balance.CanChange(shop.bing_box_exp, exp)) return -1;
        shop.bing_box_exp += exp;
        return Done(shop);
    }

    /// <summary>One level up when it is earned. The open store calls it in every frame; whatever saves the store next saves it.</summary>
    public static int actionUpdateBingBoxLvUp()
    {
        if (XDataMgr.instance.shop is not { } shop || Tables.GetShopBoxLvTable(shop.bing_box_lv) is null
            || Tables.GetShopBoxLvTable(shop.bing_box_lv + 1) is not { } next || shop.bing_box_exp < next.exp) return -1;
        shop.bing_box_exp -= next.exp;
        shop.bing_box_lv++;
        return 0;
    }

    static bool IsUnlocked(string bing_id) => XDataMgr.instance.GetBing(bing_id) is { isUnlocked: 1 };
}
