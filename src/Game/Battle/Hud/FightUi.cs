namespace Convoy.Game;

/// <summary>Widgets of a battle HUD, whatever its mode.</summary>
public abstract class FightUi : Component
{
    /// <summary>Slides the whole HUD in and out.</summary>
    public Animator this_ani;

    /// <summary>Pauses the battle.</summary>
    public Button back_btn;

    public Text timer_text, level_text;

    /// <summary>The warnings of the last minute: a red edge around the screen, and a red box with the time.</summary>
    public Node red_light_go, timer_go;
    public Text red_timer_text;

    /// <summary>Parent and template of the cards that introduce new enemies.</summary>
    public Node newbing_trans, newbing_item;

    /// <summary>The battle energy.</summary>
    public Image tili_slider;
    public Text tili_text;

    /// <summary>The deployed soldiers against the troop cap.</summary>
    public Image bing_num_slider;
    public Text bingzhong_text;

    /// <summary>The icon of that count, and the animated ones that replace it when a soldier falls or is sent out.</summary>
    public Node bing_icon, dead_ani, add_ani;

    // Templates and parents of the buttons for troops, items and vehicle items.
    public Node bingzhong_pre, bingzhong_trans;
    public Node item_pre, item_trans;
    public Node zaiju_item, zaiju_trans;

    /// <summary>Holds the templates.</summary>
    public Node pre;

    /// <summary>Shown while no item is selected, and while one is.</summary>
    public Node other_box, cancel_box;

    public Image cancel_btn, cancel_img;

    /// <summary>The free-item widget.</summary>
    public Node item_award_go;
}
