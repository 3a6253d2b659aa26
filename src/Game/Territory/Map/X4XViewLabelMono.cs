using System.Numerics;

namespace Convoy.Game;

/// <summary>What the labels of regions and outposts share: a tap opens a pop-up with a march button.</summary>
public abstract class X4XViewLabelMono : Component
{
    /// <summary>The pop-up stays this far inside the screen, clear of the resource bar and the lobby's tabs.</summary>
    static readonly Vector2 k_margin = new(16, 200);

    /// <summary>The pointer stays this far from the pop-up's sides, clear of its round corners.</summary>
    const float k_pointer_margin = 56;

    public Node btn;
    public Node country_ui;

    /// <summary>On the pop-up's lower edge; shows which label the pop-up belongs to.</summary>
    public Node pointer;

    public Button country_ui_btn;
    public Text country_tili_text;

    /// <summary>A press on these objects, or on their children, leaves the pop-up open.</summary>
    public Node[] country_uis = [];

    Vector3 popupOffset;

    /// <summary>Call once, on a new label.</summary>
    public void Bind(Action onTap)
    {
        var tap = btn.Add<XIPointCom>();
        (tap.ispress, tap.target_timer, tap.PointClick) = (true, float.PositiveInfinity, onTap);
        country_ui.Add<XIPointCom>().Input_down_cb = () =>
        {
            if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_click_scree_info)) return;
            if (!XTools.IsPointerOn(country_uis)) country_ui.Active = false;
        };
        country_tili_text.Content = $"{XShuZhi.k_4x_map_deploy_tili}";
        popupOffset = country_ui.LocalPosition;
    }

    public void MoveTo(Vector3 screenPoint)
    {
        if (Node.Position != screenPoint) Node.Position = screenPoint;
        if (!country_ui.Active) return;
        var half = country_ui.Need<UiRect>().Size / 2;
        var wanted = screenPoint + popupOffset;
        var placed = Vector3.Clamp(wanted, new(half + k_margin, 0), new(Screen.Size - half - k_margin, 0));
        country_ui.Position = placed;
        float reach = half.X - k_pointer_margin;
        pointer.LocalPosition = pointer.LocalPosition with { X = Math.Clamp(wanted.X - placed.X, -reach, reach) };
        pointer.Active = placed.Y >= wanted.Y;                      // pushed down, the pop-up covers its label
    }
}
