using System.Numerics;

namespace Convoy.Game;

/// <summary>The lessons inside the first battle. The tutorial's scripts choose one with a feature switch.</summary>
public sealed class XGuideGame
{
    /// <summary>How far the camera stays behind the main base and the base car.</summary>
    const float k_base_back = 8, k_car_back = -8;

    /// <summary>The point of the field to which the hand drags the first item.</summary>
    static readonly Vector3 k_item_target = new(12, 0, 80);

    /// <summary>The part of the screen around the base car on which the player's soldiers start into a section.</summary>
    static readonly Vector2 k_field_size = new(740, 480);

    XRuanClickui? ruan_click;
    XRuanDragUi? ruan_drag;
    Node? ruan_drag_tar;

    public static XGuideGame instance { get; private set; } = new();

    public bool isDebug { get; private set; }

    public void Init(bool isDebug) => this.isDebug = isDebug;

    /// <summary>Called when a section of a chapter battle has begun.</summary>
    public void CheckGuideGameStart()
    {
        if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_section_1_guide)) TeachGoalAndTroops(XGame.instance!);
        else if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_section_2_guide)) TeachViewAndItems(XGame.instance!);
    }

    /// <summary>Called in each frame of the campaign's scene.</summary>
    public void Update()
    {
        if ((ruan_click != null || ruan_drag != null) && XMainGame.instance.GameIsOverOrIng) CloseRuan();
    }

    /// <summary>Removes the hands.</summary>
    public void CloseRuan()
    {
        if (ruan_click != null) ruan_click.Close();
        if (ruan_drag != null) ruan_drag.Close();
        if (ruan_drag_tar != null) ruan_drag_tar.Destroy();
        (ruan_click, ruan_drag, ruan_drag_tar) = (null, null, null);
    }

    void TeachGoalAndTroops(XGame battle)
    {
        var (mainBase, car) = (battle.baseBuild.Alive()?.Node, battle.baseCar.Alive()?.Node);
        Block(XShuZhi.k_guide_game_section_1_waittime, false, ShowBase);

        void ShowBase() => FlyTo(mainBase, XShuZhi.k_guide_game_section_1_cam_dt_basebuild, k_base_back, () =>
            Talk(mainBase, XGameTexts.k_guide_game_jidi_talks, ShowCar, XNewHandTalkUi.k_dir_default, new(600), new(0, 0, 3)));

        void ShowCar() => FlyTo(car, XShuZhi.k_guide_game_section_1_cam_dt_basecar, k_car_back, () =>
            Talk(car, XGameTexts.k_guide_game_jidiche_talks, ShowTroop, XNewHandTalkUi.k_dir_default, new(400), new(0, 0, 2)));

        void ShowTroop() => Talk(HudWidget(XImGuide.k_hud_first_troop), XGameTexts.k_guide_game_zaobing_talks, () =>
        {
            XUpdate.Resume();
            ruan_click = XRuanClickui.Open(HudWidget(XImGuide.k_hud_first_troop));
        }, XNewHandTalkUi.k_dir_center, new(1, 1.3f));
    }

    void TeachViewAndItems(XGame battle) => Block(XShuZhi.k_guide_game_section_2_waittime, false, () =>
    {
        // After a defeat the lesson is due again in the first section, where the player has no item.
        if (HudWidget(XImGuide.k_hud_first_item) == null) return;
        var car = battle.baseCar.Alive()?.Node;
        Talk(car, XGameTexts.k_guide_game_tuodong_talks, ShowItems, XNewHandTalkUi.k_dir_default, k_field_size, new(0, 0, 2));
    });

    void ShowItems() =>
        Talk(HudWidget(XImGuide.k_hud_items), XGameTexts.k_guide_game_daojulan_talks, ShowDrag, XNewHandTalkUi.k_dir_center, new(1, 1.2f));

    void ShowDrag()
    {
        if (HudWidget(XImGuide.k_hud_first_item) is not { } item) return;
        ruan_drag_tar = new Node("itemtar") { Position = k_item_target };
        // Not k_mode_follow: the hand would slide off the screen when the player drags the field.
        ruan_drag = XRuanDragUi.Open(item, ruan_drag_tar, XRuanDragUi.k_mode_once);
    }

    static Node? HudWidget(string key) => XMainFightUi.instance.Alive()?.GetTrans(key);

    /// <summary>Blocks input for a while, then continues unless the battle's scene was unloaded.</summary>
    static void Block(float seconds, bool isRealtime, Action then)
    {
        var (loadingUi, battle) = (XLoadingUiAlpha.Open(0, false), XGame.instance);
        XInstance.StartInvokeAfter(() =>
        {
            loadingUi.Close();
            if (battle != null && !battle.isOverOrIng) then();
        }, seconds, isRealtime);
    }

    static void FlyTo(Node? target, float seconds, float back, Action then)
    {
        if (target != null) XGame.instance!.mn.cameraControl.MoveToPos(seconds, target.Position.X, target.Position.Y, target.Position.Z, back);
        Block(seconds + XShuZhi.k_guide_game_cam_moved_wait_time, true, then);
    }

    /// <summary>Pauses the game and talks about a highlighted target. Without a target it continues at once.</summary>
    /// <param name="factors">Multipliers for a widget's size; for a world object, the size itself.</param>
    static void Talk(Node? target, string[] lines, Action then, int dir, Vector2 factors, Vector3 worldOffset = default)
    {
        if (target == null)
        {
            then();
            return;
        }
        XUpdate.Pause();
        var size = XGuideUi.MakeSize(target);
        if (size == Vector2.Zero) size = Vector2.One;
        var highlight = XHighLightUi.Open(XGuideUi.MakePos(target, worldOffset), size * factors, target, worldOffset);
        XNewHandTalkUi.Open("", XGameTexts.k_guide_name, lines, () =>
        {
            XUpdate.Resume();
            highlight.Close();
            then();
        }, dir, false);
    }
}
