namespace Convoy.Game;

/// <summary>
/// Switches scenes, through an empty one where that is set, behind an overlay that holds all touch. A request during a
/// load is dropped, and its callback never runs.
/// </summary>
public sealed class XSceneLoader : Component
{
    static XSceneLoader? self;

    bool isLoadIng;
    string? emptySceneName = "";

    public static XSceneLoader instance => self == null ? self = XInstance.getInstance<XSceneLoader>(true)! : self;

    public static void Load(string scene_name, Action? cb) => instance.ToLoad(scene_name, cb);

    public static void SetEmpty(string? emptySceneName) => instance.emptySceneName = emptySceneName;

    /// <summary>Older than the objects of any scene it loads, the delayed calls run before them in each frame.</summary>
    protected override void Awake() => _ = XLater.instance;

    void ToLoad(string scene_name, Action? cb)
    {
        if (isLoadIng) return;
        if (string.IsNullOrEmpty(emptySceneName) || emptySceneName == scene_name) StartRoutine(LoadScene(scene_name, cb));
        else StartRoutine(LoadScene(emptySceneName, () =>
        {
            Resources.FreeUnused();
            StartRoutine(LoadScene(scene_name, cb));
        }));
    }

    IEnumerator<Wait> LoadScene(string name, Action? cb)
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
        if (load.Failed) yield break;                               // the old scene stays, and the log has its error
        XUpdate.GameSpeed(1);
        Log.Info($"LoadScene{name}   ok");
        cb?.Invoke();
    }
}
