namespace Convoy.Game;

public sealed class BaseTrainUi : Component
{
    public Image icon;
    public Text lvText, titleText;
    public Button backBtn;

    // Choosing the size of a batch.
    public Node train;
    public Button addBtn, fallBtn, trainBtn;
    public Slider train_num_slider;
    public Text train_num_text, train_need_money, train_need_time;

    // A running batch. sp_down_time is the seconds that the advert removes.
    public Node speedUp;
    public Image sp_time_slider;
    public Text sp_time_text, sp_train_title, sp_down_time;
    public Button sp_btn;
}
