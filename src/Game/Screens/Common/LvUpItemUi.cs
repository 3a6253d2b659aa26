namespace Convoy.Game;

/// <summary>Widgets of something opened or won. An opened thing has a picture for each kind, a won one a single one.</summary>
public sealed class LvUpItemUi : Component
{
    public Image icon, bing_icon, zaiju_icon, item_icon, slot_icon;

    /// <summary>All that is seen of it; it comes out in its turn.</summary>
    public Node award_go;

    public Text desc;
}
