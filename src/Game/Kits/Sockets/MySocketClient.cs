/*
 * Connects an IPv4 TCP socket in a background task, then passes the callbacks to the inherited
 * Begin, which takes over the connection.
 */
using System.Net;
using System.Net.Sockets;

namespace Convoy.Game.MyNet;

/// <summary>The client's end of one connection.</summary>
public sealed class MySocketClient(TimeProvider clock)
    : MessageConnection(new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp), TimeSpan.FromMilliseconds(k_heart_ms), clock)
{
    /// <summary>The longest silence before the connection is dropped.</summary>
    public const int k_heart_ms = 9000;

    public void Connect(IPEndPoint server, Action succ, Action failed, Action disconnect, Action<string> receive) => Task.Run(async () =>
    {
        // Either exception ends the attempt: failed runs and the method returns before Begin, so
        // succ, disconnect and receive are not handed on.
        try { await Socket.ConnectAsync(server).ConfigureAwait(false); }
        catch (Exception fault) when (fault is SocketException or ObjectDisposedException)
        {
            Report(fault.Message);
            WorkerCallback.Run(failed);
            return;
        }
        Begin(disconnect, receive, succ);
    });

    protected override void Report(string line) => WorkerCallback.Log(line);
}
