namespace Convoy.Game;

/// <summary>Widgets of the cut-scene screen: one layer for each kind of transition.</summary>
public sealed class CutSceneUi : Component
{
    public Node out_circle_bg, out_fade_black_bg;

    /// <summary>The black images of the two fades.</summary>
    public Image enter_img, out_fade_black_img;

    // The iris transition: the shade, the circle that closes on the target, and the black at its end.
    public Image out_circle_img, circle_img, circle_mask;
}
