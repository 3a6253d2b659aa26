namespace Convoy.Game;

/// <summary>Sends log lines to a log server by HTTP GET. This build has no such server, so nothing is sent.</summary>
public static class ZezEru39
{
    /// <summary>Address templates, in which "%s" is the game's name.</summary>
    const string k_url = "", k_url_err = "";

    public static string i_game { get; private set; } = "";
    public static string i_url { get; internal set; } = "";
    public static string i_url_err { get; internal set; } = "";

    /// <summary>The error being logged is that of a failed transfer; reporting it would fail again, without end.</summary>
    internal static bool IsLoggingOwnError { get; private set; }

    public static void SetGame(string game) => (i_game, i_url, i_url_err) = (game, k_url.Replace("%s", game), k_url_err.Replace("%s", game));

    public static void Log(string str) => Send(i_url, str);
    public static void Err(string str) => Send(i_url_err, str);

    public static void Get(string url) => Web.Get(url, reply =>
    {
        if (reply.Error is null)
        {
            Engine.Log.Info(reply.Text);
            return;
        }
        IsLoggingOwnError = true;
        Engine.Log.Error(reply.Error);
        IsLoggingOwnError = false;
    });

    static void Send(string address, string message)
    {
        if (address != "") Get(address + Uri.EscapeDataString(message));
    }
}
