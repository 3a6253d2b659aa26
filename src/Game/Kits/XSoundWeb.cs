namespace Convoy.Game;

/// <summary>Sound from an address or from a local file.</summary>
public sealed class XSoundWeb : Component
{
    public const float k_time_out_second = 8;

    const int k_status_ok = 200;

    WebRequest? request;

    /// <summary>Fetches an MP3 file and plays it. With sound off, or without a reply before the timeout, the callback never runs.</summary>
    /// <param name="callback">True when the sound has ended, false when it could not be fetched.</param>
    public static void Play(string address, Action<bool>? callback)
    {
        var player = new Node(nameof(XSoundWeb)).Add<XSoundWeb>();
        player.Later(player.Node.Destroy, k_time_out_second, is_realtime: true);
        player.request = Web.Get(address, reply =>
        {
            if (reply.Error is null && Recording.FromMpeg(address, reply.Bytes.ToArray()) is { } clip)
            {
                XSound.Play(clip, 1, () => callback?.Invoke(true));
                return;
            }
            Log.Warning(reply.Error ?? $"{address} is not an MP3 file");
            callback?.Invoke(false);
        });
    }

    /// <summary>Downloads into a file. A path with ".." is refused, so that a name from a server can't leave its folder.</summary>
    public static void DownFile(string address, string filePath)
    {
        if (IOTool.LeavesFolder(filePath)) Log.Warning($"{filePath} leaves its folder");
        else Web.Get(address, reply => Store(address, filePath, reply), "application/json;charset=utf-8");
    }

    /// <summary>Replaces an existing file.</summary>
    public static void CreatFile(string filePath, byte[] bytes) => IOTool.CreateFileBytes(filePath, bytes);

    /// <summary>Reads a WAV file. One of the callbacks runs in the next frame.</summary>
    public static void LoadWav_(string filePath, Action<string, AudioClip>? callback, Action<string>? fail_callback) => FrameQueue.Post(() =>
    {
        if (ReadWav(filePath) is { } clip) callback?.Invoke(filePath, clip);
        else fail_callback?.Invoke(filePath);
    });

    protected override void OnDestroy() => request?.Drop();

    static void Store(string address, string filePath, WebReply reply)
    {
        if (reply.Error is not null)
        {
            Log.Warning(reply.Error);
            return;
        }
        if (reply.Status == k_status_ok) CreatFile(filePath, reply.Bytes.ToArray());      // "no content" must not empty the file
        Log.Info(address + "下载完成");
    }

    static AudioClip? ReadWav(string filePath)
    {
        try
        {
            if (Recording.FromWav(filePath, IOTool.LoadFileBytes(filePath)) is { } clip) return clip;
            Log.Warning($"{filePath} is not a WAV file");
        }
        catch (Exception fault) when (IOTool.IsFileFault(fault)) { Log.Warning(fault.Message); }
        return null;
    }
}
