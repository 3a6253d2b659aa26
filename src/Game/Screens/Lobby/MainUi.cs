namespace Convoy.Game;

/// <summary>Widgets of the lobby's frame. Lists go by the tabs: army, barracks, battle, activity, store.</summary>
public sealed class MainUi : Component
{
    /// <summary>The frame's root.</summary>
    public Node this_go;

    public Animator this_ani;
    public Toggle[] togS = [];
    public Image[] icons = [];

    // Badges; "lvup" is the arrow that a level can be paid.
    public Node rp_bing, rp_bing_lvup, rp_prop, rp_prop_lvup, rp_store, rp_junying;

    /// <summary>The number of troops that floats up, and where.</summary>
    public Node numItem, numtrans;
}
