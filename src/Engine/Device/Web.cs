namespace Convoy.Engine;

/// <summary>Outcome of a request: the reply's text, and an error where there was one.</summary>
public readonly record struct WebReply(string Text, string? Error);

/// <summary>Form requests whose replies arrive early in a later frame.</summary>
public static class Web
{
    static readonly HttpWebClient standard = new();

    /// <summary>Replaceable by a test.</summary>
    public static IWebClient Client { get; set; } = standard;

    public static WebRequest Post(string address, byte[] body, string contentType, Action<WebReply> done)
    {
        var request = new WebRequest(done);
        Client.Post(address, body, contentType, reply => FrameQueue.Post(() => request.Finish(reply)));
        return request;
    }

    internal static void Reset() => Client = standard;
}
