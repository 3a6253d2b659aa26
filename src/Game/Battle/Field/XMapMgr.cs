using System.Numerics;

namespace Convoy.Game;

// TODO: placeholder.
/// <summary>Places what stands on a battlefield, for the controller to take over.</summary>
public sealed class XMapMgr
{
    public XCarObject? baseCar, secondCar;

    /// <summary>Where the middle of an object stands in the scene (x and z), for its corner cell and its size in cells. Rows count down the lane.</summary>
    public static Vector2 MakeV2(int rot, int gx, int gy, int w, int h)
    {
        if (rot / 90 % 2 == 1) (w, h) = (h, w);
        return new Vector2(gx - 1 + w / 2f, XGameConsts.k_map_height - gy + 1 - h / 2f);
    }

    /// <summary>A fresh convoy: the base car, and the vehicle of the line-up ahead of it.</summary>
    public void InitGoodS(Vector3 beginV3, string carpath, Vector3 beginV3_2, string carpath_2)
    {
        baseCar = XCarObject.Create(XStaticIdS.k_obj_id_base_car, 1, beginV3.X, beginV3.Z, carpath);
        AddSecondCar(beginV3_2, carpath_2);
    }

    /// <summary>Puts the vehicle of the line-up in place of the one that stands there.</summary>
    public void UpdateGoodS(Vector3 beginV3_2, string carpath_2)
    {
        if (secondCar != null)
        {
            secondCar.Node.SetParent(null);
            secondCar.Node.Destroy();
        }
        AddSecondCar(beginV3_2, carpath_2);
    }

    void AddSecondCar(Vector3 place, string carpath) =>
        secondCar = XDataMgr.instance.GetShangzhenZaiju(0) is { } vehicle ? XCarObject.Create(vehicle.sid, vehicle.lv, place.X, place.Z, carpath) : null;
}
