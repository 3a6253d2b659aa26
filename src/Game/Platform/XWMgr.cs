/*
 * Builds the fields of each backend request and reduces the reply to what the caller needs. Every
 * method goes through XWTools.myAjax, which adds msg_id to the same object and later runs either
 * the success or the failure lambda. Send serves the requests whose reply matters only for its
 * result, while loadDataS and is_on also read the body. With no server address, or when the scene
 * goes first, compFunc is not called.
 */
using System.Text.Json.Nodes;

namespace Convoy.Game;

/// <summary>The requests that the backend supports. Each ends in one call of its callback with a result, 0 for success.</summary>
public static class XWMgr
{
    public static void saveData(string uid, string saveKey, string saveData, Action<int>? compFunc) =>
        Send("save/updateUserSave", new JsonObject
        {
            ["id"] = uid,
            ["savekey"] = saveKey,
            ["gameData"] = saveData,
            ["timestamp"] = XTime.TimeStampMs.ToString(),
        }, compFunc);

    /// <param name="compFunc">Gets the result, the values by key, and the time at which each was written.</param>
    public static void loadDataS(string uid, string saveKeyS, Action<int, Dictionary<string, string>?, Dictionary<string, string>?>? compFunc) =>
        XWTools.myAjax("save/getUserSaves", new JsonObject { ["id"] = uid, ["keys"] = saveKeyS }, (reply, _) =>
        {
            // Saves that are absent are left out of both dictionaries and the result is still 0,
            // so callers must test for a key. Asking for "a,b" when only a is saved returns a
            // alone.
            Dictionary<string, string> values = [], times = [];
            var saved = reply["save_data_s"] as JsonObject;
            // The names are not trimmed, so "a, b" would look for " b" with its space.
            foreach (string key in saveKeyS.Split(','))
            {
                // A value counts only if it is a JSON string; a number or an object is skipped
                // like a missing save.
                if (saved?[key] is not JsonObject entry || entry["value"] is not JsonValue value
                    || !value.TryGetValue(out string? text)) continue;
                values[key] = text;
                // The time may be a string or a number, as its text is taken either way, and is
                // empty when absent.
                times[key] = (entry["ts"] as JsonValue)?.ToString() ?? "";
            }
            compFunc?.Invoke(0, values, times);
        }, (ret, _) => compFunc?.Invoke(ret, null, null));

    public static void delDataS(string uid, string saveKeyS, Action<int>? compFunc) =>
        Send("save/deleteUserSaves", new JsonObject { ["id"] = uid, ["keys"] = saveKeyS }, compFunc);

    /// <param name="compFunc">Gets the result and the names of the feature switches to turn on.</param>
    public static void is_on(string game, string version, Action<int, List<string>?>? compFunc) =>
        XWTools.myAjax("turnOn/getTurnOnS", new JsonObject { ["game"] = game, ["version"] = version },
            (reply, _) => compFunc?.Invoke(0, [.. (reply["key_s"] as JsonArray ?? []).OfType<JsonValue>().Select(name => name.ToString())]),
            (ret, _) => compFunc?.Invoke(ret, null));

    public static void sdk_log(string name, string ab, string platform, string uid, string paramS, string game, string version,
        Action<int>? compFunc) =>
        Send("sdkLog/log", new JsonObject
        {
            ["game"] = game,
            ["version"] = version,
            ["platform"] = platform,
            ["ab"] = ab,
            ["uid"] = uid,
            ["name"] = name,
            ["params"] = paramS,
        }, compFunc);

    /// <summary>
    /// Passes on 0 or the failure's result, -1 for a transport or parse error, and drops the
    /// reply's other members.
    /// </summary>
    static void Send(string path, JsonObject data, Action<int>? compFunc) =>
        XWTools.myAjax(path, data, (_, _) => compFunc?.Invoke(0), (ret, _) => compFunc?.Invoke(ret));
}
