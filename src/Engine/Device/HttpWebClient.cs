using System.Net.Http.Headers;

namespace Convoy.Engine;

/// <summary>The system's own client. A request that has no answer by the end of the time has failed.</summary>
public sealed class HttpWebClient(float timeoutSeconds = 30) : IWebClient
{
    readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(timeoutSeconds) };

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
