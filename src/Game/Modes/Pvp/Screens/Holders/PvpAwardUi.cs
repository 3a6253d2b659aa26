namespace Convoy.Game;

/// <summary>Widgets of the awards of the PvP ranks.</summary>
public sealed class PvpAwardUi : Component
{
    public Button backBtn;

    /// <summary>Where currencies take off.</summary>
    public Node getBtn;

    public Node item, itemTrans;
    public ScrollView scrollrect;
    public UiRect content_rt, viewport_rt;
}
