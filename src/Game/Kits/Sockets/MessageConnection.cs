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
    readonly CancellationTokenSource reading = new(Timeout.InfiniteTimeSpan, clock);
    Action? disconnect_cb;
    Action<string>? receive_cb;
    ITimer? timer;
    bool hasBegun, isClosed;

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

    /// <summary>What was sent still arrives. Runs no callback. Closing twice does nothing more.</summary>
    public void Close()
    {
        if (TryClose(out _)) EndSending();
    }

    protected abstract void Report(string line);

    /// <param name="ready">Runs before the first message is delivered.</param>
    protected void Begin(Action disconnect, Action<string> receive, Action? ready = null)
    {
        lock (state)
        {
            if (isClosed) return;
            (hasBegun, disconnect_cb, receive_cb) = (true, disconnect, receive);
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
            for (int count; (count = await socket.ReceiveAsync(buffer, reading.Token).ConfigureAwait(false)) > 0;)
            {
                lock (state) timer?.Change(maxSilence, Timeout.InfiniteTimeSpan);
                foreach (string message in framer.Feed(buffer.AsSpan(0, count))) WorkerCallback.Run(() => receive_cb?.Invoke(message));
            }
            Drop($"{GetType().Name} EndReceive count is zero");
        }
        catch (Exception fault) when (fault is SocketException or OperationCanceledException) { Drop(fault.Message); }
        finally { socket.Close(); }
    }

    /// <summary>The watchdog, the peer and the owner may all end the connection at once: only the first counts.</summary>
    void Drop(string? reason)
    {
        if (!TryClose(out var disconnect)) return;
        if (reason is not null) Report(reason);
        WorkerCallback.Run(disconnect);
        EndSending();
    }

    /// <summary>
    /// Closing a socket during a receive, or while the peer still sends, resets the connection and discards what is on its way.
    /// So <see cref="Receive"/> reads on until the peer has closed too, or has had its time for it, and closes the socket then.
    /// </summary>
    void EndSending()
    {
        if (!hasBegun)
        {
            socket.Close();
            return;
        }
        reading.CancelAfter(maxSilence);
        try { socket.Shutdown(SocketShutdown.Send); }
        catch (Exception fault) when (fault is SocketException or ObjectDisposedException) { }      // the connection has ended already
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
