using System.Numerics;

namespace Convoy.Game;

/// <summary>The chapter map as one fixed scroll that holds all chapters at once. The lobby opens <see cref="XMapUiNew"/> instead.</summary>
public sealed class XMapUi : GameScreen<XMapUi, MapUi>
{
    const string k_paths = "prefabs/mappath/map_path_";

    /// <summary>Seconds of game time: until the map is built, and from then until the passed stage is taken.</summary>
    const float k_build_delay = .3f, k_capture_delay = 1;

    MapRoute route;
    bool needShowPass;
    Vector3 car_lastPos;

    /// <summary>The lowest and the highest point that may be in the middle of the view; null until the map is built.</summary>
    (float low, float high)? limits;

    /// <param name="needShowPass">Shows how the stage that was just passed is taken.</param>
    public static void Open(bool needShowPass, Action? back_cb) => Create(XGameConsts.k_chapter_map_ui, back_cb).needShowPass = needShowPass;

    protected override void Start()
    {
        Bind(ui.back_btn, Close, XGameConsts.k_back);
        XGuide.instance.regClickKey("【主界面】地图-关闭按钮", ui.back_btn);
        this.Later(Build, k_build_delay);
    }

    protected override void LateUpdate()
    {
        if (limits is not var (low, high)) return;
        ui.map_trans.LocalPosition = ui.map_trans.LocalPosition with { Y = Math.Clamp(ui.map_trans.LocalPosition.Y, -high, -low) };
        ui.car_trans.Head(ui.car_img.LocalPosition - car_lastPos);
        car_lastPos = ui.car_img.LocalPosition;
    }

    void Build()
    {
        var passed = needShowPass ? MapRoute.BeforePass() : null;
        route = passed ?? MapRoute.Now();
        ShowFlags();
        PlaceCar();
        car_lastPos = ui.car_img.LocalPosition;
        ui.map_trans.LocalPosition = ui.map_trans.LocalPosition with { Y = -car_lastPos.Y };

        float low = ui.min_pos.PositionIn(ui.map_trans).Y;
        var last = ui.chapter_uis[Math.Min(MapRoute.Now().Current.Chapter, ui.chapter_uis.Length) - 1];
        limits = (low, MathF.Max(low, last.mid_point.PositionIn(ui.map_trans).Y));
        if (passed is null) return;
        ui.scroll.Enabled = ui.back_btn.Node.Active = false;
        this.Later(Capture, k_capture_delay);
    }

    void ShowFlags()
    {
        for (int chapter = 1; chapter < ui.chapter_uis.Length; chapter++)
        {
            var map = ui.chapter_uis[chapter - 1];
            map.ShowStages(chapter, route);
            foreach (var stage in map.stage_uis) ShowTitlePicture(stage.Flag);
        }
    }

    /// <summary>A stage without a picture keeps its number as text.</summary>
    static void ShowTitlePicture(MapFlagUi flag)
    {
        if (Resources.Sprite(XGameConsts.k_map_title + flag.title_text.Content) is not { } picture) return;
        flag.title_img.Sprite = picture;
        (flag.title_img.Node.Active, flag.title_text.Node.Active) = (true, false);
    }

    MapStageUi? CurrentStage => ui.chapter_uis.ElementAtOrDefault(route.Current.Chapter - 1)?.Stage(route.Current.Stage);

    void PlaceCar()
    {
        if (CurrentStage.Alive() is not { } stage) return;
        ui.car_img.Active = true;
        ui.car_img.LocalPosition = stage.car_pos.PositionIn(ui.map_trans);
    }

    void Capture()
    {
        if (CurrentStage.Alive() is { } stage)
        {
            stage.Flag.Capture();
            stage.Flag.quan.Active = false;
            stage.ShowLand(isTaken: true);
            XSound.Play(XGameConsts.k_chapter_map_zhanling);
        }
        if (!Drive()) Arrive();
    }

    /// <summary>False when there is no next stage, or no path to it.</summary>
    bool Drive()
    {
        if (route.Next is not { } next) return false;
        var mover = GlidePathMove.CreateOnce(ui.car_img, $"{k_paths}{route.Current}_{next}", Vector3.Zero, Quaternion.Identity, false, Arrive);
        if (mover != null) mover.StartPathMove();
        return mover != null;
    }

    void Arrive()
    {
        route = MapRoute.Now();
        ShowFlags();
        PlaceCar();
        ui.scroll.Enabled = ui.back_btn.Node.Active = true;
    }
}
