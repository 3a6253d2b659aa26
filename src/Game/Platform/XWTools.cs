using System.Text.Json.Nodes;

namespace Convoy.Game;

/// <summary>
/// Numbers the requests to the game's backend and routes each reply to its callbacks. Every request ends in one of the two: result 0 is
/// a success, any other a failure, and -1 a transport error.
/// </summary>
public static class XWTools
{
    sealed record Sent(JsonObject Data, Action<JsonObject, JsonObject>? Succeeded, Action<int, JsonObject>? Failed);

    static readonly Dictionary<int, Sent> msg_id_maps = [];
    static int cur_msg_id = 1;
    internal static string ajax_server_url = "";

    /// <summary>Without an address no request is sent, and no callback runs.</summary>
    public static bool HasServer => ajax_server_url != "";

    /// <summary>Sets the base address; an empty one changes nothing.</summary>
    public static void setAjaxServerUrl(string url)
    {
        if (url != "") ajax_server_url = url;
    }

    /// <param name="successFunc">Gets the reply and what was sent.</param>
    /// <param name="failedFunc">Gets the result and what was sent.</param>
    public static void myAjax(string path, JsonObject? data, Action<JsonObject, JsonObject>? successFunc, Action<int, JsonObject>? failedFunc)
    {
        if (!HasServer) return;
        data ??= [];
        int key = cur_msg_id++;
        data["msg_id"] = key;
        msg_id_maps[key] = new Sent(data, successFunc, failedFunc);
        XWHttpRequest.send(ajax_server_url + path, data, key, path);
    }

    /// <summary>Handles a reply with "msg_id" and "ret".</summary>
    public static void on_succ(JsonObject reply)
    {
        Log.Info("XWTools on_succ");
        Log.Info("XWTools on_succ log over");
        if (!msg_id_maps.Remove((int)reply["msg_id"]!, out var sent)) return;
        int ret = (int)reply["ret"]!;
        if (ret == 0) sent.Succeeded?.Invoke(reply, sent.Data);
        else sent.Failed?.Invoke(ret, sent.Data);
    }

    public static void on_err(int msg_id, string text) =>
        on_succ(new JsonObject { ["msg_id"] = msg_id, ["ret"] = -1, ["errmsg"] = text });

    /// <summary>The request was cancelled with its scene; none of its callbacks runs.</summary>
    internal static void Forget(int msg_id) => msg_id_maps.Remove(msg_id);
}
