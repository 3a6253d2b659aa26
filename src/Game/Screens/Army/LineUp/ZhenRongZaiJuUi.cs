namespace Convoy.Game;

/// <summary>Widgets of a vehicle card in the line-up: its slot, or a card of the drawer.</summary>
public sealed class ZhenRongZaiJuUi : Component
{
    public string sid = "";

    /// <summary>All that shows the vehicle.</summary>
    public Node zaiju_go;

    public Image frame, icon;
    public Text name_text, num_lv;

    /// <summary>The petrol that a battle costs, and its background tag.</summary>
    public Text num_youtong;
    public Node youtong_go;

    // As a slot.
    public Button btn;
    public Node null_go, lock_go, rp_go;
    public Text lock_text;

    /// <summary>The item that the vehicle brings into battle.</summary>
    public Image skill_icon;

    // In the drawer.
    public Image xIPoint, xIDrag;
    public Node light_go, shangzhen_go;
}
