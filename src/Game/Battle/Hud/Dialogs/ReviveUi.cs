namespace Convoy.Game;

/// <summary>Widgets of the revive offer.</summary>
public sealed class ReviveUi : Component
{
    public Button no_btn, yes_btn;
    public Text desc_text;

    /// <summary>The time left to decide.</summary>
    public Image timer_slider;
    public Text timer_text;

    /// <summary>The picture of each kind of revive.</summary>
    public Node timer_go, car_go;

    public Animator num_ani;
}
