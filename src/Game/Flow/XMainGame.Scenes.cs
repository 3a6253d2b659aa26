namespace Convoy.Game;

// Scene changes. An overlay blocks all touch from the request until the new scene's screens are open.
public sealed partial class XMainGame
{
    /// <summary>Delay in game seconds between loading the scene and opening the lobby: at start-up, and behind a cut-scene.</summary>
    const float k_later_ui_time = 1, k_cut_ui_time = .67f;

    /// <summary>Seconds of real time until the frame rate is watched again.</summary>
    const float k_check_rest = .6f;

    /// <summary>The overlay of the scene change in progress. While it is open, further requests are ignored.</summary>
    XLoadingUiBase? switchIng;

    /// <summary>A restart was requested during that scene change, and takes the place of its screens.</summary>
    bool isRestartPending;

    /// <summary>Loads the battle scene of the current chapter and opens the lobby over it.</summary>
    /// <param name="load_cb">Runs once the lobby is open.</param>
    /// <param name="isCut">Fades to black and back.</param>
    /// <param name="main_ui_index">Tab of the lobby: 0 army, 1 barracks, 2 battle, 3 activity, 4 store.</param>
    public void ToMain(Action? load_cb, bool isCut, int main_ui_index) => Switch(MainScene(), isCut, isCut ? k_cut_ui_time : k_later_ui_time, () =>
    {
        curGameType = XStaticTypeS.k_game_type_main;
        if (Marked<XGameMono>() is not { } battle) return;
        battle.Add<XGame>();
        battle.Add<XGamePvp>();
        battle.Add<XGame4X>();
    }, () =>
    {
        XMainUi.Open(main_ui_index);
        load_cb?.Invoke();
    });

    /// <summary>Back from the zombie mode, to the page from which it starts.</summary>
    public void ToMainZombie(Action? load_cb, bool isCut) => ToMain(() =>
    {
        load_cb?.Invoke();
        XZombieMainUi.Open(null);
    }, isCut, XMainUi.junying);

    public void ToZombie(Action? load_cb) => Switch(XGameConsts.k_zombie_scene, true, 0, () =>
    {
        curGameType = XStaticTypeS.k_game_type_zombie;
        Marked<XGameZombieMono>()?.Add<XGameZombie>();
    }, () =>
    {
        XZombieFightUi.Open();
        load_cb?.Invoke();
    });

    /// <summary>Restarts the whole game, unless it is starting already.</summary>
    public void ToReLoading()
    {
        if (isInitLoading) return;
        isRestartPending = switchIng is not null;                   // the scene loader would drop the request, with the records gone
        if (isRestartPending) return;
        XPlayerController.SaveNow();                                // clearing the store drops what it has not written yet
        isInitLoading = true;
        XDataMgr.instance.Clear();
        XSave.instance.Clear();
        foreach (string name in new[] { "Sdk", "XGameDebug" })
        {
            var service = Node.FindActive(name);
            if (service == null) continue;
            service.SetParent(null);
            service.Destroy();
        }
        XSceneLoader.Load(XGameConsts.k_loading_scene, null);
    }

    static string MainScene() => (X4XController.On4XPve
        ? XStaticMgr.instance.Get4XRegionTable(XDataMgr.instance.x4x!.x4x_pve_region)?.scene
        : XStaticMgr.instance.GetChapterTable(XDataMgr.instance.playerChapter!.chapter)?.scene) ?? "";

    /// <summary>The object in the new scene that holds a battle's scene references.</summary>
    static Node? Marked<T>() where T : Component
    {
        var marks = Scenes.Find<T>();
        if (marks == null) Log.Error($"the scene '{Scenes.Current}' has no {typeof(T).Name}");
        return marks == null ? null : marks.Node;
    }

    /// <param name="setUp">Gives the new scene its controllers.</param>
    /// <param name="open">Opens its screens.</param>
    void Switch(string scene, bool isCut, float seconds, Action setUp, Action open)
    {
        if (switchIng is not null) return;
        XSetResolution.instance.StopCheck();
        switchIng = XLoadingUiAlpha.Open(0, false);
        switchIng.flag = "XMainGame";
        XCutSceneUi? curtain = null;
        if (isCut) curtain = XCutSceneUi.Open(XCutSceneUi.out_fade_black, null, Load);
        else Load();

        void Load() => XSceneLoader.Load(scene, () =>
        {
            setUp();
            Reveal(curtain);
            if (seconds > 0) XInstance.StartInvokeAfter(() => End(open), seconds, false);
            else End(open);
        }, () =>
        {
            Reveal(curtain);
            End(() => XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_scene_load_failed)));
        });
    }

    static void Reveal(XCutSceneUi? curtain)
    {
        if (curtain == null) return;
        curtain.Close();
        XCutSceneUi? light = null;
        light = XCutSceneUi.Open(XCutSceneUi.enter, null, () => light!.Close());
    }

    /// <summary>Unblocks touch even if opening the screens throws.</summary>
    void End(Action open)
    {
        try
        {
            if (!isRestartPending) open();
        }
        finally
        {
            switchIng!.Close();
            switchIng = null;
            XLater.Do(XSetResolution.instance.StartCheck, k_check_rest, true);
            if (isRestartPending) ToReLoading();
        }
    }
}
