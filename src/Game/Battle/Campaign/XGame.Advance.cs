using System.Numerics;

namespace Convoy.Game;

// The transition to the next section. It is built one piece up the road; when the camera has arrived, piece and camera jump back to the
// origin together, and the convoy drives in from behind.
public sealed partial class XGame
{
    /// <summary>Seconds of real time for which the convoy drives in.</summary>
    const float k_drive_in_seconds = .6666f;

    void ChangeCurNextScene()
    {
        (cur_container, next_container) = (next_container, cur_container);
        (cur_container.Name, next_container.Name) = (next_container.Name, cur_container.Name);
        badManS.Clear();
        buildS.Clear();
        colliderS.Clear();
        eventObjS.Clear();
        emptyPosS.Clear();
        LoadMapFile();
        RealStartPrivate();
        CameraNextStage();
        ClearHuoDui();
    }

    void CameraNextStage()
    {
        var camera = mn.cameraControl;
        var start = cameraDefaultPos + map_offset;
        camera.isBanLimit = true;
        Tween.Move(camera.Node, start + zOff, XGameConsts.k_next_section_cam_dt).OnDone(() =>
        {
            camera.Node.Position = start;
            camera.isBanLimit = false;
            OnCameraNextStage();
        });
    }

    void OnCameraNextStage()
    {
        (cur_container.Position, next_container.Position) = (next_container.Position, cur_container.Position);
        InitNextScene();
        DoMoveNextStage();
    }

    /// <summary>Beyond the main base the road goes on, or the land closes after the stage's last section.</summary>
    void InitNextScene()
    {
        bool ends = SectionPlan.isEnd;
        mn.next_scene.Active = !ends;
        mn.scene_ending.Active = ends;
    }

    void DoMoveNextStage()
    {
        DriveIn();
        DestroyChildren(next_container);
        ClearLooseEffects();
        XUpdate.GameSpeed(XGameConsts.k_next_stage_gamespeed);
        this.Later(() =>
        {
            XUpdate.GameSpeed(1);
            music.PlayFightLayer();
            mn.cameraControl.isBanMove = false;
            XMainFightUi.instance.Alive()?.ResetSection();
            OnRealStart();
        }, k_drive_in_seconds, true);
    }

    /// <summary>Projectiles, blasts and trails of smoke are in no container, so they would lie on in the new section.</summary>
    static void ClearLooseEffects()
    {
        foreach (var projectile in Scenes.FindAll<Projectile>())
            if (projectile.IsOn) projectile.DestroyMySelf();
        foreach (var effect in Scenes.FindAll<ParticleSystemTime>())
            if (effect.Node.Active && effect.Node.Parent == null) XTools.DestroyEffect(effect.Node);
        Particles.ClearTrails();
    }

    /// <summary>The cars take the whole time for the drive; soldiers are faster, and arrive ahead of them.</summary>
    void DriveIn()
    {
        const float carSeconds = XGameConsts.k_next_stage_gamespeed * XGameConsts.k_next_stage_time;
        var (behind, start, secondStart) = (mn.beginPerTrans.Position, mn.beginTrans.Position, mn.beginTrans2.Position);
        float soldierSpeed = (start.Z - behind.Z) / carSeconds * XGameConsts.k_next_stage_speed_person / XGameConsts.k_next_stage_speed_car;
        var area = StartArea.Of(mn.beginRectTrans);
        for (int i = 0; i < goodManS.Count; i++)
        {
            float x = area.RandomX(i, start.X), from = area.RandomZ(behind.Z), to = area.RandomZ(start.Z);
            if (goodManS[i].Alive() is XFightObject man)
                man.NextStage(new Vector3(x, 0, from), new Vector3(x, 0, to), (to - from) / soldierSpeed);
        }
        baseCar.Alive()?.NextStage(behind, start, carSeconds);
        secondCar.Alive()?.NextStage(secondStart + (behind - start), secondStart, carSeconds);
    }

    /// <summary>Immediately: until the end of the frame a paratrooper could still leave his harness, and would stay far up the road.</summary>
    static void DestroyChildren(Node parent)
    {
        foreach (var child in parent.ChildrenNow) child.DestroyNow();
    }
}
