using System.Numerics;

namespace Convoy.Previews;

/// <summary>Arranges a situation in a running chapter battle: places units, and gives the player items to drag onto them.</summary>
public static class Staging
{
    static BattleController Battle => BattleController.Current!;

    /// <summary>Starts a battle whose convoy has this vehicle, holds the convoy where it is, and removes all but the main base.</summary>
    public static void EmptyBattle(string vehicle = XStaticIdS.k_obj_id_tuji_car, int chapter = 4)
    {
        var campaign = XDataMgr.instance.playerChapter!;
        (campaign.chapter, campaign.stage) = (chapter, 1);
        SamplePlayer.DismissPopUps();                               // the rewards of the skipped chapters would cover the battle
        XZaijuController.actionUnlock(vehicle);                     // an early player has neither the vehicle nor a slot for it
        XZaijuController.actionUnlockShangzhenNumLimit(1);
        XZaijuController.actionXieXia(0);
        XZaijuController.actionShangZhen(vehicle, 0);
        XGameDebug.instance.is_car_no_move = true;
        SampleBattle.Start(chapter, 1);
        Battle.baseBuild!.AI!.CancelCreatePerson();
        XGame.instance!.baseCar!.CancelCreatePerson();
        foreach (var unit in (XBaseObject[])[.. Battle.goodManS, .. Battle.badManS, .. Battle.buildS, .. Battle.eventObjS])
            if (unit != Battle.baseBuild) unit.Node.DestroyNow();
        foreach (var obstacle in Battle.colliderS)
            if (obstacle != null && !Battle.IsScenery(obstacle) && obstacle != Battle.baseBuild.myCollider) obstacle.Node.DestroyNow();
        Battle.goodManS.Clear();
        Battle.badManS.Clear();
        Battle.eventObjS.Clear();
        Battle.buildS.RemoveAll(building => building == null);
    }

    /// <summary>A soldier who faces the other side. He has his hit points from the next frame on.</summary>
    public static XFightObject Soldier(string troop, bool isGood, float x, float z, int lv = 1)
    {
        var soldier = XFightObject.Create(null, troop, isGood, x, z, Angles.FromEuler(0, isGood ? 0 : 180, 0), lv)!;
        Battle.AddFightObject(soldier);
        return soldier;
    }

    /// <summary>An enemy building that faces the convoy.</summary>
    public static XBuildObject Building(string id, float x, float z, string troop = "")
    {
        var building = id == XStaticIdS.k_obj_id_fangkongpao
            ? XFangKongPaoObject.Create(x, z, 180, 1)!
            : XBuildObject.Create(id, x, z, 180, 1, troop, false)!;
        Battle.AddBuildObject(building);
        if (building.mn.isCollider) Battle.colliderS.Add(building.myCollider);
        return building;
    }

    public static void LookAt(float x, float z) => BattleController.CameraControl!.SetPos(x, 0, z);

    /// <summary>Gives the player an item, selects it, and holds the pointer down over a point of the ground.</summary>
    public static void AimItem(string id, float x, float z)
    {
        Battle.Hud!.ActionAddItem(id, 1);
        LookAt(x, z);
        Hand.Wait(.1f);
        Hand.Tap($"item_{id}");
        var point = Camera.Main!.WorldToScreen(new Vector3(x, 0, z));
        Hand.Press(new Vector2(point.X, point.Y));
    }

    public static void DropItem(string id, float x, float z)
    {
        AimItem(id, x, z);
        Hand.Release();
    }
}
