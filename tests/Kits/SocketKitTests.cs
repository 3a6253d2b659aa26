/*
 * Checks the message framing, the command dispatcher and the socket client and server over real
 * loopback connections. Callbacks arrive on other threads, so they put strings into blocking
 * collections, and Next waits there for the following event. Server and clients have separate
 * manual clocks, which lets a test keep one side silent while time passes for the other. Register
 * leaves both queues drained; after Connect the test has to read the events itself.
 */
using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Text;
using Convoy.Game.MyNet;

namespace Convoy.Tests;

public sealed class SocketKitTests : IDisposable
{
    const string host = "127.0.0.1";

    readonly TestGame game = TestGame.Start();
    readonly ManualClock serverClock = new(), clientClock = new();
    readonly BlockingCollection<string> serverEvents = [];
    readonly List<MyClient> clients = [];
    readonly MyServer server;

    public SocketKitTests()
    {
        // Comes before begin, because received messages go straight to the dispatcher.
        MyMsgMgr.Init();
        server = new MyServer(serverClock);
        // Port 0 asks the system for a free port, which is read back from server.Port.
        server.begin(host, "0", null, null, () => serverEvents.Add("server down"), (_, uid) => serverEvents.Add($"gone:{uid}"), (key, message) =>
        {
            // Dispatched before it is recorded, so a test that sees the message knows that its
            // command has been handled.
            MyMsgMgr.onRec(server, key, message);
            serverEvents.Add(message);
        });
    }

    public void Dispose()
    {
        clients.ForEach(client => client.Disconnect());
        server.stop();
        game.Dispose();
    }

    /// <summary>
    /// Returns a text instead of throwing, so a missing event shows up in the failed comparison.
    /// </summary>
    static string Next(BlockingCollection<string> events) => events.TryTake(out string? next, TimeSpan.FromSeconds(20)) ? next : "nothing in time";

    (MyClient Client, BlockingCollection<string> Events) Connect(string uid, int? port = null, bool mainThread = false)
    {
        // Without a port the client goes to this test's server and asks twice. With one it asks
        // once, as a second try after a refusal could fail again and add another event.
        var (client, events) = (new MyClient(clientClock), new BlockingCollection<string>());
        clients.Add(client);
        client.SetMainThread(mainThread);
        for (int i = 0; i < 2; i++)                                 // the second request must not open a second socket
            if (i == 0 || port is null)
                client.Connect(host, $"{port ?? server.Port}", uid, () => events.Add("up"), () => events.Add("failed"), () => events.Add("down"), events.Add);
        return (client, events);
    }

    (MyClient Client, BlockingCollection<string> Events) Register(string uid)
    {
        var connection = Connect(uid);
        // Waiting for both sides means that the server knows the id when this returns.
        Assert.Equal(("up", $"client connect?uid={uid}"), (Next(connection.Events), Next(serverEvents)));
        return connection;
    }

    [Fact]
    public void Messages_are_reassembled_wherever_the_stream_is_split_and_an_oversized_one_is_dropped()
    {
        // Each Chinese character takes three bytes, so some cuts fall inside one. With a limit of
        // 8, the 19-byte message is dropped but "end" after it survives. The empty message between
        // the two separators is skipped, and "rest" has no closing separator, so it is not
        // delivered.
        byte[] stream = Encoding.UTF8.GetBytes("你好#a?b=c##far too long for it#end#rest");
        for (int cut = 0; cut <= stream.Length; cut++)
        {
            var framer = new MessageFramer(maxLength: 8);
            Assert.Equal(["你好", "a?b=c", "end"], [.. framer.Feed(stream.AsSpan(0, cut)), .. framer.Feed(stream.AsSpan(cut))]);
        }
    }

    [Fact]
    public void Parameters_are_written_and_read_and_separators_cannot_be_smuggled_in()
    {
        // Parameters already in the command are replaced, and '=' is allowed inside a value
        // because the first one splits.
        Assert.Equal("move?x=1&y=a=b", MyMsgMgr.makeMsg("move?old=", [new("x", "1"), new("y", "a=b")]));
        // An empty part is skipped, a name without '=' gets an empty value, and the first of two
        // equal names wins.
        Assert.Equal(new() { ["x"] = "1", ["y"] = "a=b", ["flag"] = "" }, MyMsgMgr.getMsgParams("move?x=1&&y=a=b&flag&x=2"));
        // '&' would begin another parameter and '#' another message, so both are refused before
        // anything is sent.
        Assert.Throws<ArgumentException>(() => MyMsgMgr.makeMsg("move", [new("x", "1&admin=1")]));
        Assert.Throws<ArgumentException>(() => Connect("anna#client connect?uid=ben"));
        Assert.Throws<ArgumentException>(() => Register("anna").Client.Send("one#two"));
        Assert.Throws<ArgumentException>(MyMsgMgr.Init);
    }

    [Fact]
    public void A_command_is_answered_and_the_newer_registration_of_an_id_kicks_the_older()
    {
        MyMsgMgr.Reg("roll", (MyServer from, string _, string uid, Dictionary<string, string> _) => MyMsgMgr.send_server_common(from, uid, "rolled", 6));
        var (first, firstEvents) = Register("anna");
        MyMsgMgr.send_client_empty(first, "roll");
        Assert.Equal(("roll", "rolled?ret=6"), (Next(serverEvents), Next(firstEvents)));

        var (_, secondEvents) = Connect("anna");
        // The older connection has lost its id by the time it closes, so it is reported as gone
        // without one; "anna" now belongs to the newer.
        Assert.Equal(("gone:", "client connect?uid=anna"), (Next(serverEvents), Next(serverEvents)));
        Assert.Equal(("down", "up"), (Next(firstEvents), Next(secondEvents)));
        Assert.Equal(["anna"], server.GetAllUIDs());

        server.stop();
        Assert.Equal("down", Next(secondEvents));
        // Stopping on purpose reports neither a lost client nor a server failure.
        Assert.Empty(serverEvents);
    }

    [Fact]
    public void What_was_sent_before_a_close_arrives_also_while_the_peer_goes_on_sending()
    {
        string message = new('x', 500_000);
        int arrived = 0;
        // The outcome depends on timing, so the exchange is repeated and every round must succeed.
        for (int round = 0; round < 20; round++)
        {
            var (client, events) = Register("anna");
            server.SendByUID("anna", message);
            // Closing a socket with unread input can reset the connection and lose data still on
            // its way. The heartbeat below creates such input, so the server has to finish sending
            // first.
            server.Kick(server.GetIpByUID("anna"));
            MyMsgMgr.send_client_heart(client);
            if (Next(events) == message && Next(events) == "down") arrived++;
            // Empties the queue for the next Register, which expects the connect message first.
            Assert.Equal("gone:anna", Next(serverEvents));
        }
        Assert.Equal(20, arrived);
    }

    [Fact]
    public void A_kicked_peer_that_never_closes_its_end_is_cut_off()
    {
        using var peer = new Socket(SocketType.Stream, ProtocolType.Tcp) { ReceiveTimeout = 20_000 };
        peer.Connect(host, server.Port);
        peer.Send("client connect?uid=anna#"u8);
        Next(serverEvents);
        server.Kick(server.GetIpByUID("anna"));
        // Zero bytes mean that the server has ended its sending side; this peer deliberately keeps
        // its own end open.
        Assert.Equal(0, peer.Receive(new byte[1]));

        // Lets the server's time limit for the close run out. A send may still succeed locally
        // before the reset arrives, hence the repeated tries.
        serverClock.Advance(7);
        Assert.True(SpinWait.SpinUntil(() => peer.Send("late#"u8, SocketFlags.None, out _) == 0, TimeSpan.FromSeconds(20)));
        // None of the late messages may be reported, and the departure counts once.
        Assert.Equal(["gone:anna"], serverEvents);
    }

    [Fact]
    public void Heartbeats_keep_a_connection_and_silence_ends_it_once()
    {
        var (client, events) = Register("anna");
        // Six beats cover 12 seconds, longer than the 7 or so of silence that the server allows,
        // so the heartbeats must be what keeps the connection.
        for (int beat = 0; beat < 6; beat++)
        {
            serverClock.Advance(2);
            clientClock.Advance(2);
            Assert.Equal(("client heart", "server heart"), (Next(serverEvents), Next(events)));
        }
        // Only the server's clock moves now. 6.9 seconds of silence are tolerated, while 6.9 + .2
        // = 7.1 are too many.
        serverClock.Advance(6.9);
        Assert.Empty(serverEvents);
        serverClock.Advance(.2);
        Assert.Equal(("gone:anna", "down"), (Next(serverEvents), Next(events)));
        Assert.False(client.is_connect);

        (client, events) = Register("ben");
        // Now the client's clock moves alone, so the client has to end the connection by its own
        // timers and report it once.
        clientClock.Advance(9);
        Assert.Equal("down", Next(events));
        Assert.Empty(events);
    }

    [Fact]
    public void In_main_thread_mode_callbacks_wait_for_the_update()
    {
        var (client, events) = Connect("anna", mainThread: true);
        // Once the server has the registration, the client is connected, yet its "up" must wait
        // for the update.
        Next(serverEvents);
        server.SendByUID("anna", "hello");
        Assert.Empty(events);
        // The message may still be on its way, so the update is repeated until both events are
        // there, in the order they happened.
        Assert.True(SpinWait.SpinUntil(() => { client.MainThreadUpdate(); return events.Count == 2; }, TimeSpan.FromSeconds(20)));
        Assert.Equal(["up", "hello"], events);
    }

    [Fact]
    public void A_taken_port_and_a_closed_one_are_failures()
    {
        // Read while the server runs, since the number is needed again once the port is closed.
        int port = server.Port;
        bool failed = false;
        new MyServer().begin(host, $"{port}", null, () => failed = true, null, null, null);
        Assert.True(failed);
        server.stop();
        Assert.Equal("failed", Next(Connect("anna", port).Events));
    }
}
