using System.Globalization;

namespace Convoy.Game;

/// <summary>Prices in the store: whether the player can pay them, paying and refunding, and the reports that go with a purchase.</summary>
public static class StorePayment
{
    /// <summary>The reason that is reported for diamonds spent on cabinet goods and on event gifts.</summary>
    public const string k_cabinet_reason = "商店战地货柜";

    static readonly Colour enough = Colour.FromBytes(0xff, 0xff, 0xff), tooLittle = Colour.FromBytes(0xff, 0x7d, 0x6c);

    /// <summary>True for every kind of payment except money and diamonds.</summary>
    public static bool CanAfford(string kind, long price) => XDataMgr.instance.player is { } player && kind switch
    {
        XStaticTypeS.k_t_diamond => player.diamond >= price,
        XStaticTypeS.k_t_money => player.money >= price,
        _ => true,
    };

    /// <summary>Colours a price red while it is too high.</summary>
    public static void TintPrice(Text label, string kind, long price) => TintPrice(label, CanAfford(kind, price));
    public static void TintPrice(Text label, bool canAfford) => label.Colour = canAfford ? enough : tooLittle;

    /// <summary>False when the player has too little. A key payment is always one key, whatever the price.</summary>
    public static bool Charge(string kind, long price, StoreBox? box) => Change(kind, price, box, -1);
    public static void Refund(string kind, long price, StoreBox? box) => Change(kind, price, box, 1);

    public static void ShowShortage(string kind) => XNewTipsUi.Tip(XLanguage.GetText(kind switch
    {
        XStaticTypeS.k_t_diamond => XGameTexts.k_lack_diamond,
        XStaticTypeS.k_t_money => XGameTexts.k_lack_money,
        _ => XGameTexts.k_lack_key,
    }));

    /// <summary>Opens the confirm dialog for goods of the cabinet or of the event.</summary>
    public static void OfferGoods(string id, string kind, long price, string reward, Func<bool> grant)
    {
        string position = kind == XStaticTypeS.k_shop_ad_type ? XSdkHelper.k_position_refresh_cabinet_item : "";
        XStoreAward.Open(XStoreAwardUi.type_com, kind, price, reward, () =>
        {
            if (!grant()) return false;
            if (kind == XStaticTypeS.k_t_diamond) LogDiamonds(id, price, k_cabinet_reason);
            LogGoods(reward);
            return true;
        }, position, XSdkHelper.k_position_type_store, "", null);
    }

    public static void LogGoods(string reward) => XUIManager.AwardLog(reward, "商店购买奖励");

    public static void LogDiamonds(string goodsId, long price, string reason) =>
        XSdkHelper.Log_Diamond_change(goodsId, price, reason, XTime.DateTime.ToString(CultureInfo.InvariantCulture));

    static bool Change(string kind, long price, StoreBox? box, int sign) => kind switch
    {
        XStaticTypeS.k_t_diamond => price == 0 || XPlayerController.actionDiamond(sign * price, true) == 0,
        XStaticTypeS.k_t_money => price == 0 || XPlayerController.actionMoney(sign * price, true) == 0,
        XStaticTypeS.k_shop_key_type => box is not null && XShopController.actionAddBoxKey(box.Id, sign) == 0,
        _ => true,
    };
}
