using System.Numerics;

namespace Convoy.Game;

// The camp: the convoy waits at the fire until the player starts the stage.
public sealed partial class XGame
{
    const string k_fireplace = "prefabs/soldierpath/building_huodui01";
    const string k_fire = "prefabs/soldierpath/building_huodui01_fire";

    /// <summary>Kept until the player starts, so that he can change the line-up's vehicle.</summary>
    XMapMgr? map;

    Node? huoDuiFireEff;

    // The battle camera as the scene has it.
    Vector3 cameraDefaultPos;
    Quaternion cameraDefaultRot;
    float cemeraDefaultMinPosZ;

    protected override void Start()
    {
        pvp = Node.Need<XGamePvp>();
        x4x = Node.Need<XGame4X>();
        StartPlayBgm();
        cur_container = new Node("cur_container");
        next_container = new Node("next_container") { Position = zOff };

        var camera = mn.cameraControl;
        (cameraDefaultPos, cameraDefaultRot, cemeraDefaultMinPosZ) = (camera.Node.Position, camera.Node.Rotation, camera.min_posZ);
        mn.astar.Active = true;
        LoadMapFile();
        map = new XMapMgr();
        PlaceConvoy(map);
        ShowNextPiece();

        camera.isBanLimit = camera.isBanMove = true;
        camera.Node.Position = mn.cameraBeginTrans.Position + map_offset;
        camera.Node.Rotation = mn.cameraBeginTrans.Rotation;
        CreateHuoDui();
        isOver = true;
    }

    /// <summary>Reads the battlefield of the present section and brings the start area to its end.</summary>
    void LoadMapFile()
    {
        string path = MapPath();
        var mf = XMapFile.LoadMapFile(path);
        if (mf is null) Log.Error($"there is no map '{path}'");
        else ShowOutlook(mf);
        float offset = mf is null ? 0 : Math.Max(0, XGameConsts.k_map_height - mf.sizeY);
        map_offset = new Vector3(0, 0, offset);
        mn.beginS.Position = map_offset;
        mn.cameraControl.min_posZ = offset + cemeraDefaultMinPosZ;
    }

    static string MapPath()
    {
        if (X4XController.On4XPve) return XStaticMgr.instance.Get4XSectionTable(XDataMgr.instance.x4x!.x4x_pve_section)?.map_file ?? "";
        var campaign = XDataMgr.instance.playerChapter!;
        return XStaticMgr.instance.GetSectionTable(campaign.chapter, campaign.stage, campaign.section)?.map_file ?? "";
    }

    /// <summary>No section of the stage follows the present one.</summary>
    static bool isEnd() => (X4XController.On4XPve ? X4XController.actionIsFinalSection() : XChapterController.actionIsFinalSection()) is { ret: 0, isFinal: true };

    void PlaceConvoy(XMapMgr map)
    {
        var (carpath, carpath_2) = CarPaths();
        map.InitGoodS(mn.beginTrans.Position, carpath, mn.beginTrans2.Position, carpath_2);
        InitSoldierPoseS();
        (baseCar, secondCar) = (map.baseCar, map.secondCar);
        if (baseCar != null) baseCar.frontCar = secondCar;
    }

    /// <summary>Takes over the vehicle that the player has put into the line-up. After the start it stays as it is.</summary>
    public void UpdateZhenRong()
    {
        if (XDataMgr.instance.playerChapter!.section > 1 || map is null) return;
        map.UpdateGoodS(mn.beginTrans2.Position, CarPaths().second);
        if (map.secondCar == secondCar) return;
        secondCar = map.secondCar;
        if (baseCar != null) baseCar.frontCar = secondCar;
    }

    static (string first, string second) CarPaths() =>
        XStaticMgr.instance.GetChapterTable(XDataMgr.instance.playerChapter!.chapter) is { } row ? (row.carpath, row.carpath_2) : ("", "");

    void ShowNextPiece()
    {
        bool ends = isEnd();
        mn.next_scene.Active = !ends;
        mn.scene_ending.Active = ends;
    }

    void CreateHuoDui()
    {
        Light(k_fireplace);
        huoDuiFireEff = Light(k_fire);
    }

    Node? Light(string path)
    {
        var part = XTools.Clone(path);
        if (part != null) part.SetParent(mn.huodui, keepWorldPose: false);
        return part;
    }
}
