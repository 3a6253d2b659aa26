using System.Numerics;

namespace Convoy.Game;

/// <summary>Places what stands on a battlefield, for the controller to take over.</summary>
public sealed partial class XMapMgr
{
    public XCarObject? baseCar, secondCar;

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
