namespace Convoy.Game;

/// <summary>Widgets of the top-up pop-up and of the ticket purchase. Rows and titles start hidden.</summary>
public sealed class GetZiYanUi : Component
{
    // A row for each resource, and its amount.
    public Node money_go, qiyou_go, danyao_go, zuasnhi_go, ticket_go, tili_go;
    public Text money_text, qiyou_text, danyao_text, zuanshi_text, ticket_text, tili_text;

    // A title for each resource; "wuzi" is supplies in general.
    public Node wuzi_title, danyao_title, qiyou_title, money_title, zuanshi_title, ticket_title, tili_title;

    // Why the resource is needed.
    public Node desc_go;
    public Text desc_text;

    /// <summary>Top-ups left today, and the tickets that the player has.</summary>
    public Text free_num_text, cur_num_text;

    /// <summary>Watch an advert; the second button is for tickets.</summary>
    public Button get_ziyuan, get_ziyuan2;

    // Buy a ticket, and its price.
    public Button zichan_get;
    public Text zichan_get_text;

    /// <summary>Take a vehicle out of the line-up instead.</summary>
    public Button xiaxiaBtn;

    public Button back_btn;
}
