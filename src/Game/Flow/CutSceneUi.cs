namespace Convoy.Game;

/// <summary>Widgets of the cut-scene screen: one layer for each way in which it covers or shows the picture.</summary>
public sealed class CutSceneUi : Component
{
    public Node out_circle_bg, out_fade_black_bg;

    /// <summary>The black that fades, out and in.</summary>
    public Image enter_img, out_fade_black_img;

    // The veil, the ring that closes in on something, and the black at its end.
    public Image out_circle_img, circle_img, circle_mask;
}
