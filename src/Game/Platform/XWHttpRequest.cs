/*
 * Posts one form to the backend and hands the outcome to XWTools under the request's msg_id. send
 * creates a node with this component and starts the post; OnReply then goes to onPostIOError or
 * onPostComplete, which end in XWTools.on_err or, for a well-formed reply, XWTools.on_succ. If the
 * node is destroyed before the reply, the post is dropped and its callbacks are forgotten.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Convoy.Game;

/// <summary>One form request to the backend. It belongs to the current scene and is cancelled with it.</summary>
public sealed class XWHttpRequest : Component
{
    const string k_content_type = "application/x-www-form-urlencoded;charset=UTF-8";
    const int k_logged_length = 200;

    int msg_id;
    string i_url_orgi = "";
    WebRequest? webRequest;

    /// <param name="path">The address without its base, for messages.</param>
    public static void send(string url, JsonObject data, int msg_id, string path)
    {
        var request = new Node("XWHttpRequest").Add<XWHttpRequest>();
        request.msg_id = msg_id;
        request.i_url_orgi = path;
        request.webRequest = Web.Post(url, Form(data), k_content_type, request.OnReply);
    }

    protected override void OnDestroy()
    {
        // Null means that the reply has arrived, so the entry in XWTools must stay for its
        // callback.
        if (webRequest is null) return;
        webRequest.Drop();
        XWTools.Forget(msg_id);
    }

    void OnReply(WebReply reply)
    {
        // Cleared before Destroy, or OnDestroy could forget the msg_id and the callbacks would be
        // lost.
        webRequest = null;
        Node.Destroy();
        if (reply.Error is not null) onPostIOError($"{reply.Error}      test:{Excerpt(reply.Text)}");
        else onPostComplete(reply.Text);
    }

    void onPostIOError(string text) => Fail($"onPostIOError : {i_url_orgi}{text}");

    void onPostComplete(string jsonstr)
    {
        Log.Info(Excerpt(jsonstr));
        if (jsonstr == "") { Fail("onPostComplete parse json error : jsonstr is empty."); return; }
        JsonObject reply;
        try
        {
            reply = JsonNode.Parse(jsonstr) as JsonObject ?? throw new JsonException("no object");
            Validate(reply);
            // XWTools.on_succ casts both numbers unchecked, so they are proved here. An id that
            // differs from the one sent is treated as a failure of this request.
            if (!IsNumber(reply["msg_id"], out int id) || id != msg_id) throw new JsonException("no \"msg_id\" of this request");
            if (!IsNumber(reply["ret"], out _)) throw new JsonException("no \"ret\"");
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException or InvalidOperationException)
        {
            Fail($"onPostComplete parse json error{Excerpt(jsonstr)}   msg:{fault.Message}");
            return;
        }
        // Outside the try, so an exception from a game callback is not reported as a parse error.
        XWTools.on_succ(reply);
    }

    void Fail(string message)
    {
        Log.Error(message);
        XWTools.on_err(msg_id, message);
    }

    /// <summary>The parser is lazy: a repeated member or a broken string only throws when it is first read.</summary>
    static void Validate(JsonNode? node)
    {
        if (node is JsonObject members) foreach (var member in members) Validate(member.Value);
        else if (node is JsonArray items) foreach (var item in items) Validate(item);
        else node?.ToString();
    }

    static string Excerpt(string text) => text.Length <= k_logged_length ? text : text[..k_logged_length] + "...";

    /// <summary>
    /// True only for a JSON number that fits an int: "12" in quotes, 1.5 and a missing member all
    /// fail.
    /// </summary>
    static bool IsNumber(JsonNode? node, out int number)
    {
        number = 0;
        return node is JsonValue value && value.TryGetValue(out number);
    }

    /// <summary>
    /// Escaping keeps &amp; and = inside a value from splitting the form: id "a&amp;b" with msg_id
    /// 7 gives id=a%26b&amp;msg_id=7. A null value is sent as empty text.
    /// </summary>
    static byte[] Form(JsonObject data) => Encoding.UTF8.GetBytes(string.Join("&",
        data.Select(field => Uri.EscapeDataString(field.Key) + "=" + Uri.EscapeDataString(field.Value?.ToString() ?? ""))));
}
