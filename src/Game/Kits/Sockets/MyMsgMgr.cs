/*
 * Builds and reads the text of messages and routes each to the handler of its command. The sending
 * methods go through makeMsg, which refuses separators that would change how the text is read
 * back. On receipt, onRec takes the part before the first '?' as the command, looks it up in the
 * table of its side and passes on the parsed parameters. The tables are static, so all clients and
 * servers in the process share them, and a command needs its Reg call before its messages have an
 * effect.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Convoy.Game.MyNet;

/// <summary>The format of messages, "command?name=value&amp;name=value", and the handlers of commands on both sides.</summary>
public static class MyMsgMgr
{
    public const char k_jinghao = '#', k_wenhao = '?', k_andhao = '&', k_denghao = '=';
    public const string k_param_ret = "ret", k_param_uid = "uid";
    /// <summary>
    /// The tail "?uid=" of the first is cut off wherever it serves as a command, so its handler is
    /// stored under "client connect".
    /// </summary>
    public const string k_client_connect = "client connect?uid=", k_client_heart = "client heart", k_server_heart = "server heart";

    /// <param name="key">Names the connection.</param>
    /// <param name="uid">Empty before the client has registered.</param>
    public delegate void ServerHandler(MyServer server, string key, string uid, Dictionary<string, string> parameters);

    public delegate void ClientHandler(MyClient client, int ret, Dictionary<string, string> parameters);

    /// <summary>
    /// Concurrent, since connections deliver messages on worker threads while other code may still
    /// register handlers.
    /// </summary>
    static readonly ConcurrentDictionary<string, ServerHandler> on_rec_s_server = [];
    static readonly ConcurrentDictionary<string, ClientHandler> on_rec_s_client = [];

    /// <summary>Registers the server's handlers for registration and heartbeat.</summary>
    public static void Init()
    {
        // A second call of Init throws here, because the command is taken by then.
        Reg(k_client_connect, rec_client_connect);
        Reg(k_client_heart, rec_client_heart);
    }

    /// <exception cref="ArgumentException">The command has a handler already.</exception>
    public static void Reg(string cmd, ServerHandler handler) => Add(on_rec_s_server, cmd, handler);

    /// <exception cref="ArgumentException">The command has a handler already.</exception>
    public static void Reg(string cmd, ClientHandler handler) => Add(on_rec_s_client, cmd, handler);

    /// <exception cref="ArgumentException">A name or a value holds a separator; the format has no escapes.</exception>
    public static string makeMsg(string cmd, params IEnumerable<KeyValuePair<string, string>> parameters)
    {
        // Only the command is kept: "client connect?uid=" with uid 7 becomes "client
        // connect?uid=7", not a doubled parameter.
        var message = new StringBuilder(getMsgCmdStr(cmd));
        Refuse(message.ToString(), $"{k_jinghao}");
        char separator = k_wenhao;
        foreach (var (name, value) in parameters)
        {
            // A name may not hold '=', because the reader ends the name at the first one.
            Refuse(name, $"{k_jinghao}{k_andhao}{k_denghao}");
            RefuseInValue(value);
            message.Append(separator).Append(name).Append(k_denghao).Append(value);
            separator = k_andhao;
        }
        return message.ToString();
    }

    public static string getMsgCmdStr(string str) => str.Split(k_wenhao, 2)[0];

    /// <summary>Of a repeated name, the first value counts.</summary>
    public static Dictionary<string, string> getMsgParams(string str)
    {
        Dictionary<string, string> parameters = [];
        // Only the first '?' separates, so a value may contain more of them. Without any, the last
        // part is the whole text: "server heart" yields that name with an empty value.
        foreach (string item in str.Split(k_wenhao, 2)[^1].Split(k_andhao, StringSplitOptions.RemoveEmptyEntries))
        {
            // At most two parts, so "a=b=c" gives a the value "b=c"; an item without '=' gets an
            // empty value.
            string[] pair = item.Split(k_denghao, 2);
            parameters.TryAdd(pair[0], pair.Length == 2 ? pair[1] : "");
        }
        return parameters;
    }

    public static bool isHeartMsg(string str) => str is k_client_heart or k_server_heart;

    public static void onRec(MyServer server, string key, string str)
    {
        // A command without a handler is ignored. The uid is the one known before the handler
        // runs, so a registration handler must take the new one from the parameters.
        if (on_rec_s_server.TryGetValue(getMsgCmdStr(str), out var handler)) handler(server, key, server.GetUIDByIp(key), getMsgParams(str));
    }

    public static void onRec(MyClient client, string str)
    {
        if (!on_rec_s_client.TryGetValue(getMsgCmdStr(str), out var handler)) return;
        var parameters = getMsgParams(str);
        // A missing or unreadable ret arrives as 0, like a real 0; only the parameters tell them
        // apart.
        handler(client, int.TryParse(parameters.GetValueOrDefault(k_param_ret), out int ret) ? ret : 0, parameters);
    }

    public static void send_client_connect(MyClient client, string uid) => client.Send(makeMsg(k_client_connect, [new(k_param_uid, uid)]));
    public static void send_client_heart(MyClient client) => send_client_empty(client, k_client_heart);
    public static void send_client_empty(MyClient client, string cmd) => client.Send(makeMsg(cmd));
    public static void send_server_heart(MyServer server, string key) => server.Send(key, makeMsg(k_server_heart));

    public static void send_server_common(MyServer server, string uid, string cmd, int ret) =>
        server.SendByUID(uid, makeMsg(cmd, [new(k_param_ret, $"{ret}")]));

    public static void rec_client_connect(MyServer server, string key, string uid, Dictionary<string, string> parameters)
    {
        // Without a uid parameter the connection keeps the id it had.
        if (parameters.TryGetValue(k_param_uid, out string? claimed)) server.SetUID(key, claimed);
    }

    public static void rec_client_heart(MyServer server, string key, string uid, Dictionary<string, string> parameters) =>
        send_server_heart(server, key);

    /// <summary>
    /// Permits '=', which getMsgParams leaves in the value. MyClient.Connect calls it before it
    /// connects, so that a bad id throws to the caller and not later on a worker thread.
    /// </summary>
    internal static void RefuseInValue(string value) => Refuse(value, $"{k_jinghao}{k_andhao}");

    internal static void Refuse(string text, string separators)
    {
        if (text.AsSpan().ContainsAny(separators)) throw new ArgumentException($"none of \"{separators}\" may appear here");
    }

    /// <summary>
    /// Parsing as ushort limits the port to 0 through 65535; "65536" throws.
    /// </summary>
    internal static IPEndPoint EndPointOf(string ip, string port) =>
        IPAddress.TryParse(ip, out var address) && address.AddressFamily == AddressFamily.InterNetwork && ushort.TryParse(port, out ushort number)
            ? new IPEndPoint(address, number)
            : throw new FormatException($"'{ip}:{port}' is not an IPv4 address with a port");

    static void Add<T>(ConcurrentDictionary<string, T> handlers, string cmd, T handler)
    {
        // The key is cut as in onRec, so "x?a=" and "x" count as the same command.
        if (!handlers.TryAdd(getMsgCmdStr(cmd), handler)) throw new ArgumentException($"'{cmd}' has a handler already");
    }
}
