namespace Convoy.Game;

public sealed class BaseTreatItemUi : Component
{
    public Image icon;
    public Text nameText, numText;

    // Choosing how many to treat.
    public Node trainGo;
    public Slider slider;
    public Button addBtn, decBtn;

    // The running treatment.
    public Node speedUpGo;
    public Image sp_slider;
    public Text sp_timeText;
}
