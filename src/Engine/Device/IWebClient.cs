using System.Net.Http.Headers;

namespace Convoy.Engine;

public interface IWebClient
{
    /// <summary>The callback may come on any thread.</summary>
    void Post(string address, byte[] body, string contentType, Action<WebReply> done);
}

/// <summary>The system's own client. A request that has no answer after half a minute has failed.</summary>
public sealed class HttpWebClient : IWebClient
{
    static readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(30) };

    public async void Post(string address, byte[] body, string contentType, Action<WebReply> done)
    {
        try
        {
            using var content = new ByteArrayContent(body);
            content.Headers.ContentType = MediaTypeHeaderValue.Parse(contentType);
            using var reply = await client.PostAsync(address, content).ConfigureAwait(false);
            string text = await reply.Content.ReadAsStringAsync().ConfigureAwait(false);
            done(new WebReply(text, reply.IsSuccessStatusCode ? null : $"HTTP {(int)reply.StatusCode}"));
        }
        catch (Exception fault) when (fault is HttpRequestException or TaskCanceledException or InvalidOperationException or UriFormatException or FormatException)
        {
            done(new WebReply("", fault.Message));
        }
    }
}
