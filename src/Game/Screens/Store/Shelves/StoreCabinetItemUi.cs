namespace Convoy.Game;

/// <summary>Widgets of goods with a price: a slot of the field cabinet, or a gift of the event, which has only button and price.</summary>
public sealed class StoreCabinetItemUi : Component
{
    public Image icon, frame;
    public Text numText, nametext;
    public Button btn;

    /// <summary>One mark for each way to pay.</summary>
    public Node adGo, diamondGo, freeGo, moneyGo, rmbGo;
    public Text diamondText, moneyText;

    /// <summary>The badge, all that turns grey once the goods are taken, and the stamp that says so.</summary>
    public Node rp, itemGo, doneGo;

    public void ShowPrice(string kind, long price)
    {
        adGo.Active = kind == XStaticTypeS.k_shop_ad_type;
        diamondGo.Active = kind == XStaticTypeS.k_t_diamond;
        freeGo.Active = kind == XStaticTypeS.k_shop_free_type;
        moneyGo.Active = kind == XStaticTypeS.k_t_money;
        rmbGo.Active = kind == XStaticTypeS.k_shop_rmb_type;
        diamondText.Content = moneyText.Content = XLanguage.LongToUnit(price, 2);
    }

    public void TintPrice(string kind, long price) => StorePayment.TintPrice(diamondGo.Active ? diamondText : moneyText, kind, price);
}
