using System.Net.Http.Headers;

namespace Convoy.Engine;

/// <summary>The system's HTTP client. Every request ends in one call of its callback, whatever goes wrong.</summary>
public sealed class HttpWebClient(float timeoutSeconds = 30) : IWebClient
{
    public const int MaxReplyBytes = 8 << 20;

    readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(timeoutSeconds), MaxResponseContentBufferSize = MaxReplyBytes };

    public async void Post(string address, byte[] body, string contentType, Action<WebReply> done) =>
        done(await Send(address, body, contentType).ConfigureAwait(false));

    async Task<WebReply> Send(string address, byte[] body, string contentType)
    {
        try
        {
            using var content = new ByteArrayContent(body);
            content.Headers.ContentType = MediaTypeHeaderValue.Parse(contentType);
            using var reply = await client.PostAsync(address, content).ConfigureAwait(false);
            string text = await reply.Content.ReadAsStringAsync().ConfigureAwait(false);
            return new WebReply(text, reply.IsSuccessStatusCode ? null : $"HTTP {(int)reply.StatusCode}");
        }
        catch (Exception fault)                                     // on a pool thread, anything uncaught ends the process
        {
            return new WebReply("", fault.Message);
        }
    }
}
