namespace Convoy.Game;

/// <summary>
/// Switches scenes, through an empty one if configured, behind an overlay that blocks all touch. A request during a load is dropped,
/// and none of its callbacks runs.
/// </summary>
public sealed class XSceneLoader : Component
{
    static XSceneLoader? self;

    bool isLoadIng;
    string? emptySceneName = "";

    public static XSceneLoader instance => self == null ? self = XInstance.getInstance<XSceneLoader>(true)! : self;

    /// <param name="failed">Runs when there is no such scene; the current one stays loaded.</param>
    public static void Load(string scene_name, Action? cb, Action? failed = null) => instance.ToLoad(scene_name, cb, failed);

    public static void SetEmpty(string? emptySceneName) => instance.emptySceneName = emptySceneName;

    /// <summary>Created before the objects of any loaded scene, so that delayed calls run before them in each frame.</summary>
    protected override void Awake() => _ = XLater.instance;

    void ToLoad(string scene_name, Action? cb, Action? failed)
    {
        if (isLoadIng) return;
        if (!Scenes.Has(scene_name))                                // checked first, so that the game is not left in the empty scene
        {
            Log.Error($"scene '{scene_name}' does not exist; '{Scenes.Current}' stays");
            failed?.Invoke();
        }
        else if (string.IsNullOrEmpty(emptySceneName) || emptySceneName == scene_name) StartRoutine(LoadScene(scene_name, cb, failed));
        else StartRoutine(LoadScene(emptySceneName, () =>
        {
            Resources.FreeUnused();
            StartRoutine(LoadScene(scene_name, cb, failed));
        }, failed));
    }

    IEnumerator<Wait> LoadScene(string name, Action? cb, Action? failed)
    {
        isLoadIng = true;
        Log.Info("LoadScene" + name);
        XUpdate.Clear();
        XCd.Clear();
        XLater.Clear();
        var overlay = XLoadingUiAlpha.Open(0, false);
        overlay.flag = "XSceneLoader";

        var load = Scenes.Load(name);
        load.Allowed = false;
        while (!load.Done && load.Progress < SceneLoad.Ready)
        {
            Log.Info($"LoadScene{name}{load.Progress}");
            yield return Wait.EndOfFrame;
        }
        overlay.Close();
        load.Allowed = true;
        while (!load.Done)
        {
            Log.Info($"LoadScene{name}{load.Progress}");
            yield return Wait.EndOfFrame;
        }

        isLoadIng = false;
        if (load.Failed)                                            // already logged
        {
            failed?.Invoke();
            yield break;
        }
        XUpdate.GameSpeed(1);
        Log.Info($"LoadScene{name}   ok");
        cb?.Invoke();
    }
}
