/*
 * Both verbs pass a delegate that starts the request to Send, which awaits Read and hands the
 * resulting WebReply, good or failed, to the callback.
 */
using System.Net.Http.Headers;

namespace Convoy.Engine;

/// <summary>The system's HTTP client. Every request ends in one call of its callback, whatever goes wrong.</summary>
public sealed class HttpWebClient(float timeoutSeconds = 30) : IWebClient
{
    /// <summary>
    /// 8 × 1,048,576 = 8,388,608 bytes; a longer body makes the request throw, which Read turns
    /// into a failed reply.
    /// </summary>
    public const int MaxReplyBytes = 8 << 20;

    readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(timeoutSeconds), MaxResponseContentBufferSize = MaxReplyBytes };

    public void Post(string address, byte[] body, string contentType, Action<WebReply> done) =>
        Send(done, () => client.PostAsync(address, Content(body, contentType)));

    /// <summary>
    /// Content-Type is a content header, so a GET that needs one carries an empty body.
    /// </summary>
    public void Get(string address, Action<WebReply> done, string? contentType = null) => Send(done, () =>
        client.SendAsync(new HttpRequestMessage(HttpMethod.Get, address) { Content = contentType is null ? null : Content([], contentType) }));

    static ByteArrayContent Content(byte[] body, string type) => new(body) { Headers = { ContentType = MediaTypeHeaderValue.Parse(type) } };

    static async void Send(Action<WebReply> done, Func<Task<HttpResponseMessage>> request) => done(await Read(request).ConfigureAwait(false));

    /// <summary>
    /// Takes a delegate rather than a task so that a malformed address or content type also throws
    /// inside the try.
    /// </summary>
    static async Task<WebReply> Read(Func<Task<HttpResponseMessage>> request)
    {
        try
        {
            using var reply = await request().ConfigureAwait(false);
            // The body is already buffered, so it can be read twice.
            byte[] bytes = await reply.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
            string text = await reply.Content.ReadAsStringAsync().ConfigureAwait(false);
            int status = (int)reply.StatusCode;
            // A 404 yields "HTTP 404" but keeps its body and status.
            return new WebReply(text, reply.IsSuccessStatusCode ? null : $"HTTP {status}") { Bytes = bytes, Status = status };
        }
        catch (Exception fault)                                     // on a pool thread, anything uncaught ends the process
        {
            return new WebReply("", fault.Message);
        }
    }
}
