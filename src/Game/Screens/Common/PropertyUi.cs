namespace Convoy.Game;

/// <summary>Widgets of the bar with the player's resources. A screen's own bar may lack some of them.</summary>
public sealed class PropertyUi : Component
{
    /// <summary>Opens the settings.</summary>
    public Button lvBtn;

    // Petrol, and the bubble that shows when it is refilled.
    public Node qiyouGo, qiyyouDescGo;
    public Text qiyouText, qiyouDescText;
    public Image qiyouSlider;
    public Button qiyouBtn, qiyyouDescBtn;

    public Node moneyGo, diamondGo, talentGo;
    public Text moneyText, diamondText, talentText;
    public Button moneyBtn, diamondBtn;

    /// <summary>The kind of talent stone.</summary>
    public Image talentiocn;

    // Where currencies fly to.
    public Node air_money, air_diamond, air_qiyou, air_danyao;

    // On the territory map: who leads, how strong his troops are, and templates of the numbers by which that changes.
    public Node bingGo, numtrans;
    public Image playerIcon;
    public Text nameText, bingText, desc_Text, desc_air_Text;
    public Node bing_btn;
    public Node red_num, bule_num;

    // Stamina, and the time to its next point.
    public Node tiliGo;
    public Text tiliText, restoreText;
    public Button tilibtn;
}
