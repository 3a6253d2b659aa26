namespace Convoy.Game;

/// <summary>Widgets of the chapter map. Car, cloud and effect lie in the scroll view's content and move with it.</summary>
public sealed class MapUiNew : Component
{
    public Button back_btn;
    public XScrollRect scrollRect;

    /// <summary>Has exactly three panels, from the bottom up.</summary>
    public Node chapters_parent;

    /// <summary>The car's position, its heading, and its image.</summary>
    public Node car_img, car_trans, obj_3d_car;

    public Node cloud_trans;

    /// <summary>The burst and the flash of a captured flag.</summary>
    public Node eff, eff_img;

    /// <summary>Name and description of the chapter in view.</summary>
    public Text title_text, desc_text;

    /// <summary>All that folds away when the map closes, and the backdrop.</summary>
    public Node panel, bg;
}
