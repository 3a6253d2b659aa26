using System.Numerics;

namespace Convoy.Game;

/// <summary>Places the enemy's side of a section, and the convoy, in the current container. The controller takes over what it lists.</summary>
public sealed class XMapMgr
{
    public readonly List<PersonUnit> goodManS = [], badManS = [];
    public readonly List<XBuildObject> buildS = [];
    public readonly List<Collider> colliderS = [];
    public readonly List<XEventObject> eventObjS = [];

    /// <summary>The empty cells, as x and z.</summary>
    public readonly List<Vector2> emptyPosS = [];

    public XCarObject? baseCar, secondCar;
    public XPathColBuildsObject? baseCarPathCol;

    // The path of a destroyed base car, on which a revived one drives on.
    string baseCar_carpath = "";
    GlidePathMove? baseCar_path;

    /// <summary>The middle of an object (x and z), for its corner cell and its size in cells. Rows count down the lane.</summary>
    public static Vector2 MakeV2(int rot, int gx, int gy, int w, int h)
    {
        (w, h) = Footprint(w, h, rot);
        return new Vector2(gx - 1 + w / 2f, XGameConsts.k_map_height - gy + 1 - h / 2f);
    }

    /// <summary>Column and row of a spreadsheet cell: "B3" is (2, 3).</summary>
    public static (int x, int y) XlsToXy(string cell)
    {
        int column = 0, row = 0;
        foreach (char letter in cell)
        {
            if (char.IsAsciiLetterUpper(letter)) column = column * 26 + (letter - 'A' + 1);
            else if (char.IsAsciiDigit(letter)) row = row * 10 + (letter - '0');
        }
        return (column, row);
    }

    /// <summary>Places a section. All its buildings get the same level, whatever the map says.</summary>
    /// <param name="beginV3">Where the base car starts on <paramref name="carpath"/>.</param>
    /// <param name="scene">Chooses the models of the obstacles.</param>
    public void Init(XMapFile mf, Vector3 beginV3, string carpath, string scene, int build_lv, float lv_add_per)
    {
        InitEmptyPosS(mf);
        int lv = SSectionTable.EnemyLevelOf(build_lv, lv_add_per);
        foreach (var placed in mf.data.datas)
        {
            if (XStaticMgr.instance.GetSattributeTabl(placed.obj_id) is not { } row) continue;
            RemoveEmptyPos(placed.grid_pos_x, placed.grid_pos_y, row.width, row.height, placed.rot);
            var at = MakeV2(placed.rot, placed.grid_pos_x, placed.grid_pos_y, row.width, row.height);
            switch (row.type)
            {
                case XStaticEnum.k_obj_type_build:
                    AddBuilding(row.id == XStaticIdS.k_obj_id_fangkongpao
                        ? XFangKongPaoObject.Create(at.X, at.Y, placed.rot, lv)
                        : XBuildObject.Create(row.id, at.X, at.Y, placed.rot, lv, placed.bing, false));
                    break;
                case XStaticEnum.k_obj_type_collider:
                    var obstacle = XColliderObject.Create(row.id, scene, at.X, at.Y, placed.rot);
                    if (obstacle.Alive()?.GetBelow<Collider>(inactiveToo: true) is { } body) colliderS.Add(body);
                    break;
                case XStaticEnum.k_obj_type_event:
                    if (XEventCreate.Create(row.id, at.X, at.Y) is { } mapEvent) eventObjS.Add(mapEvent);
                    break;
            }
        }
        if (XStaticMgr.instance.GetSattributeTabl(XStaticIdS.k_obj_id_base_car) is { } car)
            baseCarPathCol = XPathColBuildsObject.Create(car.res, carpath, beginV3, Quaternion.Identity);
    }

    public void InitEmptyPosS(XMapFile mf)
    {
        for (int x = 1; x <= mf.sizeX; x++)
            for (int row = 0; row < mf.sizeY; row++) emptyPosS.Add(new Vector2(x, XGameConsts.k_map_height - row + 1));
    }

    /// <summary>Takes the cells that an object covers off the free ones; x and y are its corner cell.</summary>
    public void RemoveEmptyPos(int x, int y, int w, int h, int angle)
    {
        var (width, depth) = Footprint(w, h, angle);
        float top = XGameConsts.k_map_height - y + 1;
        emptyPosS.RemoveAll(cell => cell.X >= x && cell.X < x + width && cell.Y <= top && cell.Y > top - depth);
    }

    /// <summary>A fresh convoy: the base car, and the vehicle of the line-up ahead of it.</summary>
    public void InitGoodS(Vector3 beginV3, string carpath, Vector3 beginV3_2, string carpath_2)
    {
        baseCar = CreateBaseCar(beginV3, carpath);
        AddSecondCar(beginV3_2, carpath_2);
    }

    /// <summary>The convoy as it came out of the last won section.</summary>
    public void InitGoodS(Vector3 beginV3, string carpath, Vector3 beginV3_2, string carpath_2,
        XPlayerChapter.FightSaveData saved, StartArea area)
    {
        baseCar = CreateBaseCar(beginV3, carpath);
        baseCar.Alive()?.SetDefaultHp(saved.save_car_life);

        for (int i = 0; i < saved.save_ids.Count; i++)
        {
            float x = area.RandomX(i, beginV3.X), z = area.RandomZ(beginV3.Z);
            var man = XFightObject.Create(null, saved.save_ids[i], true, x, z, Quaternion.Identity,
                saved.save_lvs[i], saved.save_count_bing_nums[i], false);
            if (man == null) continue;
            man.SetDefaultHp(saved.save_lifes[i]);
            man.SetDefaultShield(saved.save_shields[i]);
            goodManS.Add(man);
        }

        if (saved.save_car_life_2 <= 0 || saved.save_car_id_2 == "") return;
        secondCar = XCarObject.Create(saved.save_car_id_2, saved.save_car_lv_2, beginV3_2.X, beginV3_2.Z, carpath_2);
        secondCar.Alive()?.SetDefaultHp(saved.save_car_life_2);
    }

    /// <summary>Replaces the vehicle on the field by the one in the line-up.</summary>
    public void UpdateGoodS(Vector3 beginV3_2, string carpath_2)
    {
        if (secondCar != null)
        {
            secondCar.Node.SetParent(null);
            secondCar.Node.Destroy();
        }
        AddSecondCar(beginV3_2, carpath_2);
    }

    public void BakBaseCar(XCarObject car) => (baseCar_carpath, baseCar_path) = (car.carpath, car.path);

    public void ReliveBaseCar(Vector3 baseCarV3) => baseCar = CreateBaseCar(baseCarV3, baseCar_carpath, baseCar_path);

    /// <summary>A quarter turn swaps width and depth; a negative one does not.</summary>
    static (int width, int depth) Footprint(int w, int h, int rot) => rot / 90 % 2 == 1 ? (h, w) : (w, h);

    static XCarObject? CreateBaseCar(Vector3 place, string carpath, GlidePathMove? path = null) =>
        XCarObject.Create(XStaticIdS.k_obj_id_base_car, 1, place.X, place.Z, carpath, path);

    void AddSecondCar(Vector3 place, string carpath) => secondCar = XDataMgr.instance.GetShangzhenZaiju(0) is { } vehicle
        ? XCarObject.Create(vehicle.sid, vehicle.lv, place.X, place.Z, carpath)
        : null;

    void AddBuilding(XBuildObject? build)
    {
        if (build == null) return;
        buildS.Add(build);
        if (build.mn.isCollider && build.myCollider != null) colliderS.Add(build.myCollider);
    }
}
