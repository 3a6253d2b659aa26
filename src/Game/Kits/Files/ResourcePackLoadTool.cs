using System.Text.Json;

namespace Convoy.Game;

/// <summary>
/// Loads each <see cref="ResourcePack"/> with those that it needs. They are listed in manifest.json of the root pack, which is
/// named after the platform: <c>{ "units/tank.zip": ["common.zip"] }</c>.
/// </summary>
public sealed class ResourcePackLoadTool : Component
{
    const string k_manifest_file = "manifest.json";

    static readonly Lock gate = new();

    readonly Dictionary<string, ResourcePack> packs = [];
    readonly Dictionary<string, AssetData> loaded = [];
    Dictionary<string, string?[]?>? manifest;

    public static ResourcePackLoadTool? Instance { get; private set; }

    /// <summary>Nothing to prepare: the manifest is read with the first object.</summary>
    public void Init() { }

    /// <summary>The pack, which is held from now on; null, with an error in the log, when it can't be loaded.</summary>
    public ResourcePack? LoadAsset(string name)
    {
        if (packs.TryGetValue(name, out var pack)) return pack;
        return Open(name) is { } opened ? packs[name] = opened : null;
    }

    public void LoadManifest()
    {
        if (manifest is not null || LoadAsset(IOPath.Instance.NowPlatformName)?.Read(k_manifest_file) is not { } file) return;
        try { manifest = JsonSerializer.Deserialize<Dictionary<string, string?[]?>>(file); }
        catch (JsonException fault) { Log.Error(k_manifest_file, fault); }
    }

    /// <summary>Loads all packs that the named one needs, directly or through others.</summary>
    public AssetData LoadDepend(string name)
    {
        var entry = new AssetData(name);
        Visit(name);
        return entry;

        void Visit(string pack)
        {
            foreach (string needed in manifest?.GetValueOrDefault(pack)?.OfType<string>() ?? [])
            {
                if (needed == name || entry.DependAssetName.Contains(needed)) continue;
                entry.DependAssetName.Add(needed);
                LoadAsset(needed);
                Visit(needed);
            }
        }
    }

    /// <param name="objName">Empty for the object that is named like the pack.</param>
    /// <param name="callback">Runs before the call returns, with null when the pack or the object is missing.</param>
    public void LoadObj<T>(string packName, string objName = "", Action<T?>? callback = null) where T : class
    {
        var found = GetObj<T>(packName, objName);
        callback?.Invoke(found);
    }

    /// <summary>Loads the scene that is named like the pack. The callback does not run when the pack or its scene is missing.</summary>
    public void LoadScene(string path, Action? callback) => StartRoutine(SwitchScene(path, callback));

    /// <summary>Releases all packs. What was loaded from them stays.</summary>
    public void ReleaseDependAssets()
    {
        foreach (var pack in packs.Values) pack.Release();
        packs.Clear();
        loaded.Clear();
    }

    /// <summary>The part after the last "/".</summary>
    public static string GetName(string path) => path[(path.LastIndexOf('/') + 1)..];

    protected override void Awake()
    {
        Instance = this;
        if (Node.Parent == null) Node.Persist();                    // it has to outlive the scene that it replaces
    }

    protected override void OnDestroy() => ReleaseDependAssets();

    T? GetObj<T>(string packName, string objName) where T : class
    {
        lock (gate)
        {
            if (!loaded.ContainsKey(packName)) LoadMain(packName);
            return LoadOver<T>(packName, objName);
        }
    }

    void LoadMain(string packName)
    {
        LoadManifest();
        var entry = LoadDepend(packName);
        if (LoadAsset(packName) is not null) loaded[packName] = entry;
    }

    T? LoadOver<T>(string packName, string objName) where T : class =>
        packs.GetValueOrDefault(packName)?.Load<T>(objName == "" ? BareName(packName) : objName);

    static IEnumerator<Wait> SwitchScene(string path, Action? callback)
    {
        if (Open(path) is not { } pack) yield break;
        var load = Scenes.Load(BareName(path));
        yield return Wait.Until(load);
        pack.Release();
        if (!load.Failed) callback?.Invoke();
    }

    static string BareName(string packName) => Path.GetFileNameWithoutExtension(GetName(packName));

    /// <summary>Names come from the manifest too, so none may lead out of the folder.</summary>
    static ResourcePack? Open(string name)
    {
        var pack = IOTool.LeavesFolder(name) ? null : ResourcePack.Open(IOPath.Instance.NowPlatformRootPath + name);
        if (pack is null) Log.Error("加载此包失败！ " + name);
        return pack;
    }
}
