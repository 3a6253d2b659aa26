namespace Convoy.Game;

/// <summary>Widgets of the player's level screen.</summary>
public sealed class MainPlayerInfoUi : Component
{
    public Text lv_title_text, lv_text;

    // The progress to the next level, as text, a ring and a bar.
    public Text exp_slider_text;
    public Image slider_yuan;
    public Slider slider_fang;

    // What the next level brings, or that there is none.
    public Node next_go, no_next_go;
    public Text next_title, no_title;
    public Node award_item, award_trans;

    public Button back_btn, setting_btn;
}
