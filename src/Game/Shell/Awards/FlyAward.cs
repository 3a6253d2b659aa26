using System.Numerics;

namespace Convoy.Game;

/// <summary>Flies currency icons from where the currency was gained to its counter.</summary>
public static class FlyAward
{
    public const string fly_money = XStaticTypeS.k_t_money;
    public const string fly_exp = XStaticTypeS.k_t_exp;
    public const string fly_danyao = XStaticTypeS.k_t_danyao;
    public const string fly_qiyou = XStaticTypeS.k_t_qiyou;
    public const string fly_point = "积分";
    public const string fly_diamond = XStaticTypeS.k_t_diamond;

    /// <summary>Icons in one flight.</summary>
    public const int objnum = 4;

    /// <summary>The radius of the burst.</summary>
    public const float spread = 50;

    /// <summary>Seconds; <see cref="XFlyAwardUi.Open"/> explains them.</summary>
    public const float exclosetime = 0, interval = .025f, spreadTIme = .3f, flyTime = .5f, flyInterval = 0;

    const int k_order = 99;

    /// <summary>Units by which a currency rises above a point of the scene.</summary>
    const float k_rise = 10;

    /// <summary>Its first child is the plane for <see cref="Fly3DUI"/>.</summary>
    public static Node? piao;

    /// <summary>If either object is null nothing flies, and no callback runs.</summary>
    /// <param name="isup">The icons rise and fade instead.</param>
    /// <param name="cbOne">Runs for each icon but the last.</param>
    /// <param name="cbOver">Runs once, when all is over.</param>
    public static void FlyUIToUI(string type, Node? start, Node? end, bool isup = false, int uiOrder = k_order, Action? cbOne = null,
        Action? cbOver = null, int objnum = FlyAward.objnum)
    {
        if (start == null || end == null) return;
        Open(type, Middle(start), Middle(end), isup, uiOrder, cbOne, cbOver, objnum);
    }

    public static void FlyUIToUI(string type, Vector3 start, Node? end, bool isup = false, int uiOrder = k_order,
        Action? cbOne = null, Action? cbOver = null)
    {
        if (end != null) Open(type, start, Middle(end), isup, uiOrder, cbOne, cbOver, objnum);
    }

    /// <param name="world">A point of the scene.</param>
    public static void Fly3DToUI(string type, Vector3 world, Node? end, bool isup = false, int uiOrder = k_order,
        Action? cbOne = null, Action? cbOver = null)
    {
        var camera = Camera.Main;
        if (end == null || camera == null) return;
        Open(type, Place(end, camera.WorldToScreen(world)), Middle(end), isup, uiOrder, cbOne, cbOver, objnum);
    }

    /// <summary>From a point of the scene a little upwards.</summary>
    public static void Fly3DUI(string type, Vector3 world, bool isup = false, int uiOrder = k_order, Action? cbOne = null, Action? cbOver = null)
    {
        var camera = Camera.Main;
        if (piao == null || piao.ChildCount == 0 || camera == null) return;
        var (plane, point) = (piao.Children[0], camera.WorldToScreen(world));
        Open(type, Place(plane, point), Place(plane, point + new Vector3(0, k_rise, 0)), isup, uiOrder, cbOne, cbOver, objnum);
    }

    static void Open(string type, Vector3 start, Vector3 end, bool isup, int uiOrder, Action? cbOne, Action? cbOver, int objnum) =>
        XFlyAwardUi.Open(type, isup, objnum, cbOne, cbOver, uiOrder, canthrough: true, start.X, start.Y, start.Z, end.X, end.Y, end.Z,
            exclosetime, spread, interval, spreadTIme, flyTime, flyInterval);

    /// <summary>The widget's visual centre, wherever its pivot is.</summary>
    static Vector3 Middle(Node widget)
    {
        var rect = widget.Get<UiRect>();
        return rect == null ? widget.Position : XTools.ConvertLocalPosToWorldPos(rect);
    }

    /// <summary>The screen point on the plane of the object.</summary>
    static Vector3 Place(Node plane, Vector3 screenPoint)
    {
        var rect = plane.Get<UiRect>();
        return rect == null ? screenPoint : XTools.ScreenPointToUIPoint(rect, new Vector2(screenPoint.X, screenPoint.Y));
    }
}
