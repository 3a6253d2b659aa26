namespace Convoy.Game;

/// <summary>Widgets of the store's confirm dialog.</summary>
public sealed class StoreAwardUi : Component
{
    /// <summary>The back button.</summary>
    public Button btn;

    /// <summary>The template of a reward cell, and the cells' parent.</summary>
    public Node item, trans;

    /// <summary>Panels: the list of rewards, an equipment box, a troop box.</summary>
    public Node com_Go, equipGo, bingGo;
    public Text equiptext, equip_quality_text, bing_lv, bing_slider_text;
    public Image bing_slider, box_icon;

    /// <summary>The description of the goods, when there is only one kind.</summary>
    public Text goodsName, goodsDesc;

    public Text diamondText, moneyText, keyText;
    public Button adBtn, freeBtn, diamondBtn, moneyBtn, rmpBtn, keyBtn;

    /// <summary>A key for each box; the common title, then one for each box.</summary>
    public Node[] keys = [], titles = [];

    public Node timeGo;
    public Text timeText;
}
