using System.Net;

namespace Convoy.Game.MyNet;

/// <summary>
/// A client of <see cref="MyServer"/>: it registers its user id and keeps the connection alive with heartbeats. Nothing is
/// encrypted, and the server is not verified. The game never starts it.
/// </summary>
public sealed class MyClient(TimeProvider? clock = null)
{
    /// <summary>The period of the heartbeat.</summary>
    public const int k_heart_ms = 2000;

    readonly TimeProvider clock = clock ?? TimeProvider.System;
    readonly Lock locker = new();

    /// <summary>Set from <see cref="Connect"/> on; without <see cref="isConnect"/> it is still connecting.</summary>
    MySocketClient? ClientSocket;

    volatile bool isConnect, isMainThread;
    ITimer? timer;
    string uid = "";
    object? param;

    // What waits for MainThreadUpdate.
    Action? mainThreadSucc, mainThreadFailed, mainThreadDisconnect;
    Action<string>? mainThreadMsgCb;
    readonly List<string> mainThreadMsgStr = [];

    public bool is_connect => isConnect;

    public void SetUID(string uid) => this.uid = uid;
    public string GetUID() => uid;
    public object? GetParam() => param;

    /// <summary>Attaches an object of the owner's until the connection ends.</summary>
    public void SetParam(object? obj)
    {
        lock (locker)
            if (isConnect) param = obj;
    }

    /// <summary>On: callbacks wait for <see cref="MainThreadUpdate"/>. Off: they run on worker threads.</summary>
    public void SetMainThread(bool on) => isMainThread = on;

    /// <summary>Does nothing for an empty id, or while the client is connected or connecting.</summary>
    /// <exception cref="FormatException">The address or the port is malformed.</exception>
    /// <exception cref="ArgumentException">The id holds a separator of the protocol.</exception>
    public void Connect(string ip, string port, string uid, Action? succ, Action? failed, Action? disconnect, Action<string>? msg_cb)
    {
        MySocketClient connection;
        IPEndPoint server;
        lock (locker)
        {
            if (uid == "" || ClientSocket is not null) return;
            MyMsgMgr.RefuseInValue(uid);
            server = MyMsgMgr.EndPointOf(ip, port);
            connection = ClientSocket = new MySocketClient(clock);
        }
        connection.Connect(server, () =>
        {
            if (Register(connection, uid)) Deliver(ref mainThreadSucc, succ);
        }, () =>
        {
            if (!End(connection)) return;
            WorkerCallback.Log("连接失败，请检查是否启动了服务器");
            Deliver(ref mainThreadFailed, failed);
        }, () =>
        {
            if (End(connection)) Deliver(ref mainThreadDisconnect, disconnect);
        }, message => Deliver(message, msg_cb));
    }

    /// <summary>Ends the connection, or the attempt to make it. No callback runs.</summary>
    public void Disconnect() => End(ClientSocket);

    /// <exception cref="ArgumentException">The message holds the terminator.</exception>
    public void Send(string str)
    {
        if (isConnect) ClientSocket?.Send(str);
    }

    /// <summary>Runs the waiting callbacks: success, failure, disconnect, then the messages in their order.</summary>
    public void MainThreadUpdate()
    {
        Action? events;
        Action<string>? onMessage;
        string[] messages;
        lock (locker)
        {
            (events, onMessage, messages) = (mainThreadSucc + mainThreadFailed + mainThreadDisconnect, mainThreadMsgCb, [.. mainThreadMsgStr]);
            (mainThreadSucc, mainThreadFailed, mainThreadDisconnect, mainThreadMsgCb) = (null, null, null, null);
            mainThreadMsgStr.Clear();
        }
        events?.Invoke();
        foreach (string message in messages) onMessage?.Invoke(message);
    }

    /// <summary>False when the owner has disconnected meanwhile, or the first message could not be sent.</summary>
    bool Register(MySocketClient connection, string uid)
    {
        var period = TimeSpan.FromMilliseconds(k_heart_ms);
        lock (locker)
        {
            if (ClientSocket != connection) return false;
            (isConnect, this.uid) = (true, uid);
            timer = clock.CreateTimer(_ => MyMsgMgr.send_client_heart(this), null, period, period);
        }
        MyMsgMgr.send_client_connect(this, uid);
        return isConnect;
    }

    /// <summary>False when that connection is not the current one any more.</summary>
    bool End(MySocketClient? connection)
    {
        lock (locker)
        {
            if (connection is null || ClientSocket != connection) return false;
            timer?.Dispose();
            (isConnect, timer, ClientSocket, param) = (false, null, null, null);
        }
        connection.Close();
        return true;
    }

    void Deliver(ref Action? slot, Action? callback)
    {
        if (!isMainThread) callback?.Invoke();
        else lock (locker) slot = callback;
    }

    void Deliver(string message, Action<string>? callback)
    {
        if (!isConnect) return;
        if (!MyMsgMgr.isHeartMsg(message)) WorkerCallback.Log($"服务器说：{message}");
        if (!isMainThread)
        {
            callback?.Invoke(message);
            return;
        }
        lock (locker)
        {
            mainThreadMsgCb = callback;
            mainThreadMsgStr.Add(message);
        }
    }
}
