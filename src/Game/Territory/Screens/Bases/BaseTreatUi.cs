namespace Convoy.Game;

public sealed class BaseTreatUi : Component
{
    public Text lvText, titleText;

    /// <summary>The wounded and the beds.</summary>
    public Text peopelText;

    /// <summary>Shown when nobody is wounded.</summary>
    public Node noneGo;

    public Node item_trans, item_go;
    public Button back_btn;

    // Choosing whom to treat.
    public Node train;
    public Button train_btn;
    public Text train_need_money, train_need_time;

    // A running treatment. sp_donw_cd is the seconds that the advert removes.
    public Node speedup;
    public Button sp_btn;
    public Text sp_donw_cd;
}
