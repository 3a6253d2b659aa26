using System.Net.Sockets;

namespace Convoy.Game.MyNet;

/// <summary>
/// A server for many <see cref="MyClient"/>s. Its callbacks run on worker threads. The protocol has neither encryption nor a
/// login: any peer can claim any user id and so kick its owner. Bind it only to a network that you trust. The game never starts it.
/// </summary>
public sealed class MyServer(TimeProvider? clock = null)
{
    sealed class Client(MySocketServerClient connection, string key)
    {
        public readonly MySocketServerClient client = connection;

        /// <summary>The connection's key: the peer's address and port.</summary>
        public readonly string ip = key;

        public string uid = "";
    }

    readonly Lock locker = new();
    readonly Dictionary<string, Client> dict = [], dict_uid = [];
    MySocketServer? server;
    Action<string, string>? disconnect;

    public bool isSer => Volatile.Read(ref server) is not null;

    /// <summary>0 while it is not running.</summary>
    public int Port => server?.Port ?? 0;

    /// <param name="client_disconnect">Gets the connection's key and its user id.</param>
    /// <param name="msg_cb">Gets the connection's key and each message; pass them on to <c>MyMsgMgr.onRec</c>.</param>
    public void begin(string ip, string port, Action? succ_cb, Action? failed_cb, Action? server_disconnect,
        Action<string, string>? client_disconnect, Action<string, string>? msg_cb)
    {
        MySocketServer listener;
        lock (locker)
        {
            if (isSer) return;
            listener = new MySocketServer();
            if (listener.Listen(ip, port)) (server, disconnect) = (listener, client_disconnect);
        }
        if (server != listener)
        {
            failed_cb?.Invoke();
            return;
        }
        listener.StartAccepting(socket => Accept(listener, socket, msg_cb), () =>
        {
            stop();
            server_disconnect?.Invoke();
        });
        succ_cb?.Invoke();
    }

    /// <summary>Closes all connections; no callback runs.</summary>
    public void stop()
    {
        Client[] clients;
        lock (locker)
        {
            server?.Close();
            (server, disconnect, clients) = (null, null, [.. dict.Values]);
            dict.Clear();
            dict_uid.Clear();
        }
        foreach (var record in clients) record.client.Close();
    }

    /// <summary>Closes a connection. The disconnect callback runs for an unknown key too.</summary>
    public void Kick(string key) => Remove(key, reportUnknown: true);

    /// <summary>Binds a user id to a connection, and kicks the one that had it.</summary>
    /// <returns>0, or -1 for an empty id or an unknown connection.</returns>
    public int SetUID(string key, string uid)
    {
        Client? former;
        lock (locker)
        {
            if (uid == "" || !dict.TryGetValue(key, out var record)) return -1;
            if (record.uid == uid) return 0;
            dict_uid.Remove(record.uid);
            if (dict_uid.Remove(uid, out former)) former.uid = "";
            record.uid = uid;
            dict_uid[uid] = record;
        }
        if (former is not null) Remove(former.ip, reportUnknown: false);
        return 0;
    }

    public void Send(string key, string str) => Find(dict, key)?.client.Send(str);
    public void SendByUID(string uid, string str) => Find(dict_uid, uid)?.client.Send(str);
    public string GetUIDByIp(string key) => Find(dict, key)?.uid ?? "";
    public string GetIpByUID(string uid) => Find(dict_uid, uid)?.ip ?? "";

    public List<string> GetAllUIDs()
    {
        lock (locker) return [.. dict_uid.Keys];
    }

    Client? Find(Dictionary<string, Client> map, string key)
    {
        lock (locker) return map.GetValueOrDefault(key);
    }

    void Accept(MySocketServer listener, Socket socket, Action<string, string>? msg_cb)
    {
        string key = socket.RemoteEndPoint!.ToString()!;
        var connection = new MySocketServerClient(socket, clock ?? TimeProvider.System);
        lock (locker)
        {
            if (server != listener || !dict.TryAdd(key, new Client(connection, key)))
            {
                connection.Close();
                return;
            }
        }
        Console.WriteLine($"客户端{key}连接");
        connection.Start(() =>
        {
            if (!isSer) return;
            Console.WriteLine($"客户端{key}断开连接");
            Remove(key, reportUnknown: false);
        }, message =>
        {
            if (!isSer) return;
            if (!MyMsgMgr.isHeartMsg(message)) Console.WriteLine($"客户端{key}说：{message}");
            msg_cb?.Invoke(key, message);
        });
    }

    /// <param name="reportUnknown">False where a kick may have come first, so that each connection is reported once.</param>
    void Remove(string key, bool reportUnknown)
    {
        Client? record;
        lock (locker)
        {
            if (dict.Remove(key, out record)) dict_uid.Remove(record.uid);
        }
        record?.client.Close();
        if (record is not null || reportUnknown) WorkerCallback.Run(() => disconnect?.Invoke(key, record?.uid ?? ""));
    }
}
