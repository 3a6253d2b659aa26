using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>
/// The field's side of using an item: the marker, the enemy's anti-aircraft guns and the start of the effect. The HUD
/// carries this component, owns the stock, and decides when a drag begins and ends.
/// </summary>
public sealed class XItemGame : Component
{
    /// <summary>The screen width for which the edges that pan the camera are given.</summary>
    const float k_design_width = 1080;

    static readonly List<XBuildObject> guns = [];

    /// <summary>The item that was dragged last.</summary>
    SItemTable? drag_item_table;

    XItemObject? itemObject_a;
    XItemObjectMono? itemObject_a_mn;

    public static XItemGame? instance { get; private set; }

    /// <summary>Whether releasing now may use the item.</summary>
    public bool isCanAtk { get; private set; }

    public bool IsCanAtk => isCanAtk;

    static XCameraControl? cameraControl => BattleController.CameraControl;

    // Ids of the delayed calls that end them.
    int iT_jiHuo, iT_tuJiCarJiHuo;

    protected override void Awake() => instance = this;

    protected override void Update()
    {
        if (!XMainGame.instance.GameIsOverOrIng)
        {
            ClampDistance();
            MoveOutScreen();
        }
        else if (XMainGame.instance.GameIsOver)
        {
            ClearJiHuoTarget();
            ClearTuJiCarJiHuoTarget();
        }
    }

    /// <summary>Starts a drag.</summary>
    public void CreateItemQuadA(SItemTable cur_item)
    {
        if (itemObject_a != null) return;
        drag_item_table = cur_item;
        if (XTools.Clone(cur_item.res3d_a) is not { } marker) return;
        itemObject_a = cur_item.id == k_obj_id_item_army ? marker.Add<XItemObjectArmy>() : marker.Add<XItemObject>();
        itemObject_a_mn = marker.Get<XItemObjectMono>();
        if (cameraControl != null) cameraControl.isBanMove = true;
    }

    public void ShowItem(bool isshow) => itemObject_a.Alive()?.ShowItem(isshow);

    /// <summary>Whether the marker is on the field.</summary>
    public bool IsUseItem() => itemObject_a != null && itemObject_a.isInit && itemObject_a.IsShow();

    /// <summary>For each frame of a drag: the anti-aircraft guns follow an aircraft's marker.</summary>
    public void SetInputDragPos()
    {
        if (IsUseItem() && drag_item_table?.can_die == 1) SetItemDragPos(itemObject_a!.Node.Position);
        else ClearItemDragPos();
    }

    /// <summary>For the release of an aircraft item.</summary>
    /// <returns>Whether it is shot down.</returns>
    public bool SetInputUpPos() => itemObject_a == null || SetItemUpPos(itemObject_a.Node.Position);

    /// <summary>Shows the end of the aircraft that was shot down.</summary>
    public void SetItemDie()
    {
        if (drag_item_table is not null && itemObject_a != null) SetItemDie(itemObject_a.Node.Position, drag_item_table.id);
    }

    /// <summary>Uses the item where the marker is.</summary>
    /// <returns>False when it cannot be used there; the player keeps it.</returns>
    public bool CreateItemQuadB()
    {
        if (drag_item_table is not { id: var id } || itemObject_a == null) return false;
        if (k_zaiju_item_ids.Contains(id) && XMapFinder.game.Alive()?.GetTuJiCar() == null) return false;     // its vehicle is lost
        var point = itemObject_a.Node.Position;
        switch (id)
        {
            case k_obj_id_item_jihuo: return XItemJiHuo.Create(point, id);
            case k_obj_id_zaiju_item_jihuo: return XItemZaiJuJiHuo.Create(point, id);
            case k_obj_id_item_army: return XItemArmy.Create(point, id);
            case k_obj_id_item_tank_jihuo: return XItemTankJiHuo.Create(point, id);
            case k_obj_id_item_plane: XItemPlane.Create(point, id); break;
            case k_obj_id_item_daodan: XItemDaodan.Create(point, id); break;
            case k_obj_id_item_yanwudan: XItemYanwudan.Create(point, id); break;
        }
        return true;
    }

    /// <summary>Ends a drag, whatever became of the item.</summary>
    public void CloseItem()
    {
        if (cameraControl != null && !XMainGame.instance.GameIsOverOrIng) cameraControl.isBanMove = false;
        itemObject_a.Alive()?.Node.DestroyNow();
        (itemObject_a, itemObject_a_mn) = (null, null);
        ClearItemDragPos();
    }

    static void SetItemDie(Vector3 pos, string item_id)
    {
        if (XStaticMgr.instance.GetSitemTable(item_id) is not { } row) return;
        if (item_id == k_obj_id_item_army) XItemArmy.CreateDie(pos, item_id);
        else if (XTools.CloneEffect(row.res3d_die, is_hide: false, null) is { } wreck) wreck.Position = pos;
    }

    static void SetItemDragPos(Vector3 pos)
    {
        var nearest = XMapFinder.GetNearestFangKongPao(pos, XShuZhi.k_fangkongpao_fanwei);
        foreach (var building in XMapFinder.GetAllBuildS(k_obj_id_fangkongpao, guns))
            if (building.Alive() is XFangKongPaoObject gun) gun.SetFangKongTarget(pos, isTarget: gun == nearest);
    }

    static void ClearItemDragPos()
    {
        foreach (var building in XMapFinder.GetAllBuildS(k_obj_id_fangkongpao, guns))
            if (building.Alive() is XFangKongPaoObject gun) gun.ClearFangKongTarget();
    }

    static bool SetItemUpPos(Vector3 pos)
    {
        var nearest = XMapFinder.GetNearestFangKongPao(pos, XShuZhi.k_fangkongpao_fanwei);
        nearest.Alive()?.StartFangKongShoot(pos);
        ClearItemDragPos();                                         // the gun that fires is no longer ready, and ignores this
        return nearest != null;
    }

    /// <summary>Only the tank's item has a range.</summary>
    void ClampDistance()
    {
        if (drag_item_table is null) return;
        if (drag_item_table.id != k_obj_id_item_tank_jihuo)
        {
            isCanAtk = true;
            return;
        }
        if (itemObject_a == null || XMapFinder.game.Alive()?.GetTuJiCar().Alive() is not { } tank || !tank.Is(k_obj_id_tank_car)) return;
        float distance = ((itemObject_a.Node.Position - tank.Node.Position) with { Y = 0 }).Length();
        isCanAtk = distance is > XShuZhi.k_item_tank_to_car_distance_min and < XShuZhi.k_item_tank_to_car_distance_max;
        string state = isCanAtk ? XGameConsts.k_anim_item_right : XGameConsts.k_anim_item_miss;
        if (itemObject_a_mn != null && itemObject_a_mn.ani.State != state) itemObject_a_mn.ani.Play(state);
    }

    /// <summary>Pans the camera while the marker is dragged near an edge of the screen.</summary>
    void MoveOutScreen()
    {
        if (!IsUseItem() || cameraControl == null) return;
        var pointer = XTouch.GetMousePosition();
        float scale = Screen.Width / k_design_width;
        float x = PanDirection(pointer.X, Screen.Width, XGameConsts.edgeXSize * scale) * XGameConsts.moveXAmount;
        float z = PanDirection(pointer.Y, Screen.Height, XGameConsts.edgeZSize * scale) * XGameConsts.moveZAmount;
        if (x != 0 || z != 0) ChangeCameraPos(cameraControl, new Vector3(x, 0, z));
    }

    static void ChangeCameraPos(XCameraControl camera, Vector3 velocity)
    {
        var moved = camera.GetPos() + velocity * Time.Delta;
        camera.SetPos(moved.X, moved.Y, moved.Z);
    }

    static int PanDirection(float pointer, float size, float edge) => pointer > size - edge ? 1 : pointer < edge ? -1 : 0;

    // The two focus targets, of the soldiers and of the assault car. Each lasts for a time, or until the next one is set.

    public void SetJiHuoTarget(XBaseObject target, float time)
    {
        ClearJiHuoTarget();
        XMainGame.instance.GameJiHuoObj = target;
        iT_jiHuo = XLater.Do(ClearJiHuoTarget, time);
    }

    public void ClearJiHuoTarget()
    {
        XMainGame.instance.GameJiHuoObj = null;
        XLater.Cancel(iT_jiHuo);
        iT_jiHuo = 0;
    }

    public void SetTuJiCarJiHuoTarget(XBaseObject target, float time)
    {
        if (XMapFinder.game.Alive() is not { } game || game.GetTuJiCar() == null) return;
        ClearTuJiCarJiHuoTarget();
        game.tuJiCarJiHuoObj = target;
        iT_tuJiCarJiHuo = XLater.Do(ClearTuJiCarJiHuoTarget, time);
    }

    public void ClearTuJiCarJiHuoTarget()
    {
        if (XMapFinder.game.Alive() is { } game) game.tuJiCarJiHuoObj = null;
        XLater.Cancel(iT_tuJiCarJiHuo);
        iT_tuJiCarJiHuo = 0;
    }
}
