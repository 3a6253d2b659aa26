namespace Convoy.Game;

/// <summary>Widgets of a troop button.</summary>
public sealed class BingZhongUi : Component
{
    /// <summary>Fills up during the cool-down.</summary>
    public Image cd_slider;

    /// <summary>Soldiers per press, the troop's name, and the cost.</summary>
    public Text bz_num_text, name_text, need_tili_text;

    public Image bz_img;

    /// <summary>The images that turn grey while a press would be refused.</summary>
    public Image[] bg_img;

    /// <summary>Flashes when a press is refused.</summary>
    public Node red_light;

    public Button click_btn;
}
