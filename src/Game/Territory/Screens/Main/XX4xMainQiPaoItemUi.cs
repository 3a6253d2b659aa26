using System.Numerics;

namespace Convoy.Game;

/// <summary>Points at the player's main city or at a march's target while that is out of view. A tap takes the camera there.</summary>
public sealed class XX4xMainQiPaoItemUi : Component
{
    const float k_move_seconds = 1;

    X4xMainQiPaoItemUi ui;
    X4xMainUi parentui;
    XGame4X map;

    /// <summary>The target's world position.</summary>
    Vector3 pos;

    /// <summary>Null for the bubble of the main city.</summary>
    public X4XJourney? March { get; private set; }

    public void Init(X4xMainUi parentui, XGame4X map, X4XJourney? march)
    {
        (this.parentui, this.map, March) = (parentui, map, march);
        ui = Node.Need<X4xMainQiPaoItemUi>();
        XTouch.OnClick(ui.btn, MoveCamera);
        ui.main.Active = march is null;
        ui.def.Active = march is X4XMarch;
        ui.find.Active = march is X4XMarchOutpost;
    }

    public void Refresh()
    {
        (pos, var anchor) = March switch
        {
            null => (map.GetPlayerMainCityPos(), map.GetRegionUiPos(XStaticIdS.k_4x_country_player)),
            X4XMarch => (map.GetRegionPos(March.to), map.GetRegionUiPos(March.to)),
            _ => (map.mn.x4xview.OutpostPos(March.to), map.GetOutpostUiPos(March.to)),
        };
        ui.arrive.Active = March is X4XMarch { HasArrived: true };
        ui.battle.Active = ui.arrive.Active && X4XController.actionRegionState(March!.to).state == X4XController.k_region_enemy;
        ui.cliam.Active = March is X4XMarchOutpost { HasArrived: true };

        var camera = map.mn.camera_4x;
        ui.go.Active = camera.WorldToViewport(pos) is not { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: > 0 };
        if (!ui.go.Active) return;
        var point = Node.Parent!.PointToLocal(camera.WorldToScreen(pos));
        Node.LocalPosition = new Vector3(
            Math.Clamp(point.X, parentui.left_up.LocalPosition.X, parentui.right_up.LocalPosition.X),
            Math.Clamp(point.Y, parentui.right_down.LocalPosition.Y, parentui.right_up.LocalPosition.Y), 0);
        var way = anchor - ui.way.Position.AsVector2();
        ui.way.LocalEuler = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)));
    }

    /// <summary>The bubble hides during the move. A camera that is busy refuses the move, and would never call back.</summary>
    void MoveCamera()
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        var control = map.mn.camera_4x.Node.Need<XCameraControlTo2D>();
        if (control.isEaseMove) return;
        control.MoveToPos(pos.X, pos.Y, pos.Z, () => Node.Active = true, k_move_seconds);
        Node.Active = !control.isEaseMove;
    }
}
