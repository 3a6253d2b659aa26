using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// The campaign as a scroll of chapter maps. Three panels take turns: the one that scrolls out of view comes back at the other
/// end with the next chapter.
/// </summary>
public sealed class XMapUiNew : GameScreen<XMapUiNew, MapUiNew>
{
    const float k_panel_height = 1200;

    /// <summary>Heights of the content: with the middle panel centred, and where the panels move on to a later or an earlier chapter.</summary>
    const float baseY = -1200, upY = -2000, downY = -400;

    /// <summary>How far the player can scroll past the current chapter, and the cloud's height above the centre of its panel.</summary>
    const float k_peek = 200, k_cloud_offset = 200;

    const float k_close_seconds = .25f;

    MapRoute route;

    /// <summary>The middle panel shows the current chapter plus this.</summary>
    int scroll_range;

    bool needShowPass, onShowPass;
    XSound? car_stop_sound;
    XLoadingUiBase? closingOverlay;

    Node Content => ui.scrollRect.Content!.Node;
    int MiddleChapter => route.Current.Chapter + scroll_range;

    float ContentY
    {
        get => ui.scrollRect.Content!.AnchoredPosition.Y;
        set => ui.scrollRect.MoveContent(0, value - ContentY);
    }

    /// <summary>Seconds of game time: until the flag is taken, from then until the land turns blue, and until the effect is over.</summary>
    const float k_capture_delay = 1, k_land_delay = .1f, k_effect_seconds = .7f;

    /// <summary>The drive, and also the cloud's flight.</summary>
    const float k_drive_seconds = 1.2f;

    const float k_cloud_rise = 1000;

    /// <summary>Units per second at which the car's image pulls ahead of its position, and the seconds in which it settles back.</summary>
    const float k_lunge_speed = 10, k_brake_seconds = .25f;

    XSound? car_move_sound;
    Tween? cloudTween;

    /// <param name="needShowPass">Shows how the stage that was just passed is taken.</param>
    public static void Open(bool needShowPass, Action? back_cb) => Create(XGameConsts.k_chapter_map_ui_new, back_cb).needShowPass = needShowPass;

    /// <summary>The index of the panel that shows the current chapter; -1 when none does.</summary>
    public int GetCurChapterPanelIndex() => Math.Abs(scroll_range) <= 1 ? 1 - scroll_range : -1;

    /// <summary>Only runs the callback: a new level is announced by the battle tab, once the map is closed.</summary>
    public void CheckPopLvUp(Action? cb) => cb?.Invoke();

    /// <summary>Nothing to do: the scroll position is checked in every frame.</summary>
    public void OnScroll(Vector2 position) { }

    protected override void Start()
    {
        Bind(ui.back_btn, OnClickBack, XGameConsts.k_back);
        XGuide.instance.regClickKey("【主界面】地图-关闭按钮", ui.back_btn);
        bool hasPassed = SetChapterStageData();
        SetChapterShow();
        ContentY = CentredOnCar();
        PlaceCar();
        PlaceCloud();
        car_stop_sound = XSound.PlayNoDestroy(XGameConsts.k_chapter_map_car_stop, 1, loop: true);
        if (hasPassed) StartRoutine(ShowPass());
    }

    /// <summary>Finds the stage on which the car starts, and the next one. True when it starts on a stage that was just passed.</summary>
    bool SetChapterStageData()
    {
        var passed = needShowPass ? MapRoute.BeforePass() : null;
        route = passed ?? MapRoute.Now();
        return passed is not null;
    }

    /// <summary>After the scroll view has moved, so that a limit holds in the frame that is drawn.</summary>
    protected override void LateUpdate()
    {
        if (!onShowPass) UpdateCheckScroll();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        StopSounds();
        closingOverlay?.Close();
    }

    // Scrolling.

    void UpdateCheckScroll()
    {
        float y = ContentY = WithinLimits(ContentY);
        if (y is <= downY and >= upY) return;
        int step = y > downY ? -1 : 1;
        scroll_range += step;
        TurnPanels(step);
        PlaceCar();
        PlaceCloud();
    }

    float WithinLimits(float y)
    {
        if (Panel(0).Map == null) y = MathF.Min(y, baseY);
        return scroll_range >= 0 ? MathF.Max(y, baseY - k_peek) : y;
    }

    /// <summary>The content's height that has the current stage in the middle of the view, as far as the limits allow.</summary>
    float CentredOnCar() => WithinLimits(-StagePosition(route.Current).GetValueOrDefault().Y);

    /// <summary>Moves one panel to the other end, and the content by as much, so that nothing in view moves.</summary>
    /// <param name="step">1 towards later chapters, -1 towards earlier ones.</param>
    void TurnPanels(int step)
    {
        Panel(1 - step).Node.SiblingIndex = 1 + step;
        for (int i = 0; i < ui.chapters_parent.ChildCount; i++) Panel(i).Node.LocalPosition = new Vector3(0, (i - 1) * k_panel_height, 0);
        ContentY += step * k_panel_height;
        SetChapterShow();
    }

    void SetChapterShow()
    {
        for (int i = 0; i < ui.chapters_parent.ChildCount; i++) Panel(i).Show(MiddleChapter + i - 1, route);
        if (XStaticMgr.instance.GetChapterTable(MiddleChapter) is not { } chapter) return;
        ui.title_text.Content = $"{MiddleChapter}. {XLanguage.GetText(chapter.name)}";
        XLanguage.ChangeText(ui.desc_text, chapter.desc);
    }

    MapChapterChapterUi Panel(int index) => ui.chapters_parent.Children[index].Need<MapChapterChapterUi>();

    /// <summary>Null when no panel shows the stage.</summary>
    MapStageUi? FindStage(MapStage at) =>
        Math.Abs(at.Chapter - MiddleChapter) <= 1 ? Panel(at.Chapter - MiddleChapter + 1).Map.Alive()?.Stage(at.Stage) : null;

    /// <summary>Where the car stops on that stage, in the content.</summary>
    Vector3? StagePosition(MapStage? at) => at is { } stage ? FindStage(stage)?.car_pos.PositionIn(Content) : null;

    void PlaceCar()
    {
        var position = StagePosition(route.Current);
        ui.car_img.Active = position is not null;
        if (position is not { } here) return;
        ui.car_img.LocalPosition = here;
        if (StagePosition(route.Next) is { } next) ui.car_trans.Head(next - here);
        else if (route.Next is null) ui.car_trans.Head(Vector3.UnitY);              // over the last bridge
    }

    /// <summary>Over the chapter after the current one.</summary>
    void PlaceCloud()
    {
        int index = GetCurChapterPanelIndex();
        ui.cloud_trans.Active = index is 0 or 1;
        if (ui.cloud_trans.Active) ui.cloud_trans.LocalPosition = Panel(index + 1).Node.PositionIn(Content) + new Vector3(0, k_cloud_offset, 0);
    }

    // Closing.

    /// <summary>The map folds into the chapter's box on the battle tab.</summary>
    public void OnClickBack()
    {
        if (closingOverlay is not null) return;
        StopSounds();
        back_cb?.Invoke();
        closingOverlay = XLoadingUiAlpha.Open(0, false);
        ui.bg.Active = false;
        if (XMainStartUi.instance != null) Tween.Move(ui.panel, XMainStartUi.instance.GetChapterTrans().Position, k_close_seconds);
        Tween.Scale(ui.panel, Vector3.Zero, k_close_seconds).OnDone(() => CloseAfter(null));
    }

    void StopSounds()
    {
        car_stop_sound.Alive()?.ToDestroy();
        car_move_sound.Alive()?.ToDestroy();
    }

    // After a won stage: its flag is taken, a completed chapter gives its reward, and the car drives on.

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
