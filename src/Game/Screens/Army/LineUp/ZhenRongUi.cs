namespace Convoy.Game;

/// <summary>Widgets of the line-up editor.</summary>
public sealed class ZhenRongUi : Component
{
    public Canvas canvas;
    public Node property_ui;

    /// <summary>Leaves the editor; closes the drawer.</summary>
    public Button shangzhen_back_btn, items_back_btn;

    /// <summary>Templates: a troop card, the vehicle's slot, and a vehicle card of the drawer.</summary>
    public Node bingzhong, zaiju_item_go, zaiju_item_pick_go;

    /// <summary>Parents of the slots.</summary>
    public Node shangzhen_trans, zaiju_trans;

    /// <summary>The drawer, and the parent of its cards.</summary>
    public Node all_item_go, all_item_trans;

    /// <summary>Says in the empty drawer when the first vehicle comes.</summary>
    public Text no_vehicle_text;

    /// <summary>The pop-up of a long press, and its arrows.</summary>
    public Node attr_info_go, attr_left_jiantou_trans, attr_right_jiantou_trans;
}
