using System.Numerics;

namespace Convoy.Game;

// After a won stage: its flag is taken, a completed chapter gives its reward, and the car drives on.
public sealed partial class XMapUiNew
{
    /// <summary>Seconds of game time: until the flag is taken, from then until the land turns blue, and until the effect is over.</summary>
    const float k_capture_delay = 1, k_land_delay = .1f, k_effect_seconds = .7f;

    /// <summary>The drive, and also the cloud's flight.</summary>
    const float k_drive_seconds = 1.2f;

    const float k_cloud_rise = 1000;

    /// <summary>Units per second at which the car's image pulls ahead of its position, and the seconds in which it settles back.</summary>
    const float k_lunge_speed = 10, k_brake_seconds = .25f;

    XSound? car_move_sound;
    Tween? cloudTween;

    IEnumerator<Wait> ShowPass()
    {
        SetPassRunning(true);
        if (FindStage(route.Current) is { } stage)
        {
            stage.Flag.quan.Active = false;
            yield return Wait.Seconds(k_capture_delay);
            Capture(stage);
            yield return Wait.Seconds(k_land_delay);
            stage.ShowLand(isTaken: true);
            yield return Wait.Seconds(k_effect_seconds - k_land_delay);
            ui.eff.Active = ui.eff_img.Active = false;
        }
        car_stop_sound.Alive()?.Pause(true);
        if (XChapterController.acitonShowNextChapterReward() == 0) XChapterAwardUi.Open(DriveOn);
        else DriveOn();
    }

    void SetPassRunning(bool isRunning)
    {
        onShowPass = isRunning;
        ui.scrollRect.Enabled = ui.back_btn.Node.Active = !isRunning;
    }

    void Capture(MapStageUi stage)
    {
        stage.Flag.Capture();
        ui.eff.LocalPosition = ui.eff_img.LocalPosition = stage.point.PositionIn(Content);
        ui.eff.Active = ui.eff_img.Active = true;
        XSound.Play(XGameConsts.k_chapter_map_zhanling);
        if (route.Next is not { Stage: 1 }) return;
        cloudTween = Tween.MoveLocal(ui.cloud_trans, ui.cloud_trans.LocalPosition + new Vector3(0, k_cloud_rise, 0), k_drive_seconds);
        XSound.Play(XGameConsts.k_chapter_map_cloud);
    }

    void DriveOn()
    {
        int fromChapter = route.Current.Chapter;
        route = MapRoute.Now();
        if (route.Current.Chapter != fromChapter)
        {
            cloudTween?.Kill();
            TurnPanels(1);
            ui.car_img.LocalPosition -= new Vector3(0, k_panel_height, 0);
            PlaceCloud();
        }
        if (StagePosition(route.Current) is not { } goal || goal == ui.car_img.LocalPosition)
        {
            Arrive();
            return;
        }
        car_move_sound = XSound.PlayNoDestroy(XGameConsts.k_car_move, 1, loop: true);
        Tween.MoveLocal(ui.car_img, goal, k_drive_seconds).With(Ease.InOutSine);
        Tween.MoveLocal(ui.obj_3d_car, Vector3.UnitY * k_lunge_speed * k_drive_seconds, k_drive_seconds);
        Tween.Value(this, () => ContentY, y => ContentY = y, CentredOnCar(), k_drive_seconds).With(Ease.InOutSine).OnDone(Arrive);
    }

    void Arrive()
    {
        car_move_sound.Alive()?.ToDestroy();
        car_stop_sound.Alive()?.Pause(false);
        Tween.MoveLocal(ui.obj_3d_car, Vector3.Zero, k_brake_seconds);
        SetChapterShow();
        PlaceCar();
        SetPassRunning(false);
    }
}
