namespace Convoy.Game;

/// <summary>Loads clips asynchronously. A scene change cancels pending loads without a callback.</summary>
public sealed class XAudioLoader : Component
{
    public const string k_res = "res";
    public const string k_fs = "fs";

    /// <summary>The callback gets null when there is no clip at the path.</summary>
    public static void LoadRes(string path, Action<AudioClip?>? callback, Action? failed = null) => Load(path, k_res, callback, failed);

    public static void LoadFs(string path, Action<AudioClip?>? callback, Action? failed = null) => Load(path, k_fs, callback, failed);

    public static void Load(string path, string type, Action<AudioClip?>? callback, Action? failed = null) =>
        Load(new Dictionary<string, string> { [path] = type }, clips => callback?.Invoke(clips[path]), failed);

    /// <param name="paths">The kind of load by path; only <see cref="k_res"/> has a loader.</param>
    public static void Load(IReadOnlyDictionary<string, string> paths, Action<IReadOnlyDictionary<string, AudioClip?>>? callback,
        Action? failed = null)
    {
        var loader = new Node("XAudioLoader").Add<XAudioLoader>();
        var clips = new Dictionary<string, AudioClip?>();
        foreach (var (path, type) in paths)
        {
            if (type != k_res)
            {
                Log.Error("XAudioLoader.Load error. No type : " + type);
                failed?.Invoke();
                loader.Node.Destroy();
                return;
            }
            Resources.ClipLater(path, clip =>
            {
                if (loader == null) return;
                clips.TryAdd(path, clip);
                if (clips.Count < paths.Count) return;
                loader.Node.Destroy();
                callback?.Invoke(clips);
            });
        }
    }
}
