using System.Text;

namespace Convoy.Game;

/// <summary>Turns each logged error into a report and uploads it. Nothing in the game creates it.</summary>
public sealed class XEngineLogEvent : Component
{
    /// <summary>Each upload repeats the earlier reports, as far as they fit into this many characters.</summary>
    const int k_max_length = 8000;

    /// <summary>Only the first report of the run is sent.</summary>
    public bool OnlyOnce;

    readonly StringBuilder logBuilder = new();
    bool logged, isSending;
    XWatch watch;
    string game = "", version = "", pid = "", did = "";

    public static XEngineLogEvent? instance { get; private set; }

    /// <summary>The two ids are masked: either one is enough to read and wipe the player's saves on the backend.</summary>
    public void Init(string game, string version, string pid, string did) =>
        (this.game, this.version, this.pid, this.did) = (game, version, XTools.MaskId(pid), XTools.MaskId(did));

    /// <summary>An error with a stack trace counts as an exception.</summary>
    public void HandleLog(string condition, string stackTrace, LogLevel type)
    {
        if (OnlyOnce && logged || type != LogLevel.Error || isSending || ZezEru39.IsLoggingOwnError) return;
        logged = true;
        SendLog(string.Join(" \n ", $"onlinetime = {watch.ms / 1000}", $"condition = {condition}", $"stackTrace = {stackTrace}",
            $"type = {(stackTrace == "" ? "Error" : "Exception")}", $"version = {version}", $"pid = {pid}", $"did = {did}", "platform = android"));
    }

    public void SendLog(string message)
    {
        if (logBuilder.Length + message.Length > k_max_length) logBuilder.Clear();
        logBuilder.Append(message, 0, Math.Min(message.Length, k_max_length));
        isSending = true;
        try
        {
            Log.Info($"upload error log{logBuilder}");
            ZezEru39.Err($"[{game}] {logBuilder}");
        }
        finally { isSending = false; }
    }

    protected override void Awake()
    {
        Node.Persist();
        Log.Written += OnWritten;
        watch = XWatch.Create(nameof(XEngineLogEvent), is_realtime: true);
        instance = this;
    }

    protected override void OnDestroy() => Log.Written -= OnWritten;

    void OnWritten(LogLevel level, string message, string stack) => HandleLog(message, stack, level);
}
