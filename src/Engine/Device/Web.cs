/*
 * Sends HTTP requests through a replaceable client and hands back a handle at once. Post and Get
 * differ only in the client call that they pass to Start, which ties the reply to the handle by
 * way of FrameQueue.
 */
namespace Convoy.Engine;

/// <summary>HTTP requests whose replies arrive early in a later frame.</summary>
public static class Web
{
    static readonly HttpWebClient standard = new();

    /// <summary>Replaceable by a test.</summary>
    public static IWebClient Client { get; set; } = standard;

    public static IPinger Pinger { get; set; } = new SystemPinger();

    public static WebRequest Post(string address, byte[] body, string contentType, Action<WebReply> done) =>
        Start(done, arrived => Client.Post(address, body, contentType, arrived));

    public static WebRequest Get(string address, Action<WebReply> done, string? contentType = null) =>
        Start(done, arrived => Client.Get(address, arrived, contentType));

    internal static void Reset() => (Client, Pinger) = (standard, new SystemPinger());

    static WebRequest Start(Action<WebReply> done, Action<Action<WebReply>> send)
    {
        var request = new WebRequest(done);
        // Done is tested when the queued action runs, not when the reply arrives, so Drop still
        // silences a reply that is waiting in the queue.
        send(reply => FrameQueue.Post(() => request.Finish(reply)));
        return request;
    }
}
