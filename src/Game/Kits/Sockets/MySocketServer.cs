using System.Net;
using System.Net.Sockets;

namespace Convoy.Game.MyNet;

/// <summary>A listening socket that hands over each connection it accepts.</summary>
public sealed class MySocketServer
{
    /// <summary>The system raises it to its own minimum.</summary>
    const int k_backlog = 1;

    readonly Socket socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
    volatile bool isClosed;

    /// <summary>The port that it listens on, also when the system chose it.</summary>
    public int Port => ((IPEndPoint)socket.LocalEndPoint!).Port;

    /// <summary>False, and closed, when the address can't be bound.</summary>
    public bool Listen(string ip, string port)
    {
        try
        {
            socket.Bind(MyMsgMgr.EndPointOf(ip, port));
            socket.Listen(k_backlog);
            return true;
        }
        catch (Exception fault) when (fault is SocketException or FormatException)
        {
            Console.WriteLine(fault.Message);
            Close();
            return false;
        }
    }

    /// <param name="disconnect">Runs when accepting fails for another reason than <see cref="Close"/>.</param>
    public void StartAccepting(Action<Socket> connect, Action disconnect) => Task.Run(async () =>
    {
        while (!isClosed)
        {
            try
            {
                var accepted = await socket.AcceptAsync().ConfigureAwait(false);
                WorkerCallback.Run(() => connect(accepted));
            }
            catch (SocketException fault) when (fault.SocketErrorCode is SocketError.ConnectionReset or SocketError.ConnectionAborted)
            {
                // Only this one peer gave up.
            }
            catch (Exception fault) when (fault is SocketException or ObjectDisposedException)
            {
                if (isClosed) return;
                Console.WriteLine(fault.Message);
                Close();
                WorkerCallback.Run(disconnect);
            }
        }
    });

    public void Close()
    {
        isClosed = true;
        socket.Close();
    }
}
