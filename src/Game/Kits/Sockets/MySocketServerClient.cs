using System.Net.Sockets;

namespace Convoy.Game.MyNet;

/// <summary>The server's end of one accepted connection.</summary>
public sealed class MySocketServerClient(Socket socket, TimeProvider clock)
    : MessageConnection(socket, TimeSpan.FromMilliseconds(k_heart_ms), clock)
{
    /// <summary>The longest silence before the connection is dropped.</summary>
    public const int k_heart_ms = 7000;

    public void Start(Action disconnect, Action<string> receive) => Begin(disconnect, receive);

    protected override void Report(string line) => Console.WriteLine(line);
}
