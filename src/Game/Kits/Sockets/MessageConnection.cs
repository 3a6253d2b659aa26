using System.Net.Sockets;
using System.Text;

namespace Convoy.Game.MyNet;

/// <summary>One end of a TCP connection that carries messages, with a watchdog for silence. Callbacks run on worker threads.</summary>
public abstract class MessageConnection(Socket socket, TimeSpan maxSilence, TimeProvider clock)
{
    /// <summary>The longest message, in characters.</summary>
    public const int bufferLength = 6 * 1024 * 1024;

    const int k_read_bytes = 8192;

    readonly Lock sending = new(), state = new();
    Action? disconnect_cb;
    Action<string>? receive_cb;
    ITimer? timer;
    bool isClosed;

    protected Socket Socket => socket;

    /// <summary>Sends the message whole, whichever threads send at the same time. A failure drops the connection.</summary>
    /// <exception cref="ArgumentException">It holds the terminator.</exception>
    public void Send(string message)
    {
        MyMsgMgr.Refuse(message, $"{MyMsgMgr.k_jinghao}");
        ReadOnlySpan<byte> bytes = Encoding.UTF8.GetBytes(message + MyMsgMgr.k_jinghao);
        try
        {
            lock (sending)
                while (!bytes.IsEmpty) bytes = bytes[socket.Send(bytes)..];
        }
        catch (Exception fault) when (fault is SocketException or ObjectDisposedException) { Drop(fault.Message); }
    }

    /// <summary>Runs no callback. Closing twice does nothing more.</summary>
    public void Close()
    {
        if (TryClose(out _)) socket.Close();
    }

    protected abstract void Report(string line);

    /// <param name="ready">Runs before the first message is delivered.</param>
    protected void Begin(Action disconnect, Action<string> receive, Action? ready = null)
    {
        lock (state)
        {
            if (isClosed) return;
            (disconnect_cb, receive_cb) = (disconnect, receive);
            socket.SendTimeout = (int)maxSilence.TotalMilliseconds;
            timer = clock.CreateTimer(_ => Drop(null), null, maxSilence, Timeout.InfiniteTimeSpan);
        }
        WorkerCallback.Run(ready);
        _ = Task.Run(Receive);
    }

    async Task Receive()
    {
        var framer = new MessageFramer(bufferLength);
        byte[] buffer = new byte[k_read_bytes];
        try
        {
            for (int count; (count = await socket.ReceiveAsync(buffer).ConfigureAwait(false)) > 0;)
            {
                lock (state) timer?.Change(maxSilence, Timeout.InfiniteTimeSpan);
                foreach (string message in framer.Feed(buffer.AsSpan(0, count))) WorkerCallback.Run(() => receive_cb?.Invoke(message));
            }
            Drop($"{GetType().Name} EndReceive count is zero");
        }
        catch (Exception fault) when (fault is SocketException or ObjectDisposedException) { Drop(fault.Message); }
    }

    /// <summary>The watchdog, the peer and the owner may all end the connection at once: only the first counts.</summary>
    void Drop(string? reason)
    {
        if (!TryClose(out var disconnect)) return;
        if (reason is not null) Report(reason);
        WorkerCallback.Run(disconnect);
        socket.Close();
    }

    bool TryClose(out Action? disconnect)
    {
        lock (state)
        {
            disconnect = disconnect_cb;
            if (isClosed) return false;
            timer?.Dispose();
            (isClosed, disconnect_cb, receive_cb, timer) = (true, null, null, null);
            return true;
        }
    }
}
