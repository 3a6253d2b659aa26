namespace Convoy.Game;

/// <summary>Widgets of the pause screen.</summary>
public sealed class PauseGameUi : Component
{
    public Button back_btn, quit_btn;

    /// <summary>The close button in the corner; it does the same as the back button.</summary>
    public Button close_btn;

    /// <summary>Parent and template of the perk icons.</summary>
    public Node award_trans, award_item;

    /// <summary>Shown while the player holds perks, and while he holds none.</summary>
    public Node hint_go, empty_go;

    /// <summary>Music, sound effects, camera shake.</summary>
    public Toggle bgm_tog, clip_tog, zhendong_tog;

    /// <summary>The knobs of the switches.</summary>
    public Image bgm_tog_img, clip_tog_img, zhendong_tog_img;
}
