using System.Net;
using System.Text;

namespace Convoy.Tests;

/// <summary>A backend in this process. It answers each request from <see cref="Answer"/>, before the request's call returns.</summary>
public sealed class TestBackend : IWebClient, IDisposable
{
    readonly HttpListener listener = new();
    readonly IWebClient client;

    public string Address { get; }

    /// <summary>Path and form of all requests, as "save/x?id=1&amp;msg_id=2".</summary>
    public List<string> Requests { get; } = [];

    /// <summary>Status and text for a path and its fields. "{id}" in the text becomes the request's number; no text at all is silence.</summary>
    public Func<string, Dictionary<string, string>, (int Status, string? Text)> Answer { get; set; } = (_, _) => (200, """{"msg_id":{id},"ret":0}""");

    public TestBackend(float timeoutSeconds = 30)
    {
        client = new HttpWebClient(timeoutSeconds);
        using (var free = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}/";
        }
        listener.Prefixes.Add(Address);
        listener.Start();
        Web.Client = this;
    }

    public void Post(string address, byte[] body, string contentType, Action<WebReply> done) =>
        Exchange(done, arrived => client.Post(address, body, contentType, arrived));

    public void Get(string address, Action<WebReply> done, string? contentType = null) =>
        Exchange(done, arrived => client.Get(address, arrived, contentType));

    void Exchange(Action<WebReply> done, Action<Action<WebReply>> send)
    {
        using var answered = new ManualResetEventSlim();
        var request = listener.IsListening ? listener.GetContextAsync() : null;
        send(reply => { done(reply); answered.Set(); });
        if (request is not null) Serve(request.Result);
        answered.Wait();
    }

    /// <summary>From here on nobody listens.</summary>
    public void Stop() => listener.Stop();

    public void Dispose() => listener.Close();

    void Serve(HttpListenerContext context)
    {
        string form = new StreamReader(context.Request.InputStream).ReadToEnd(), path = context.Request.Url!.AbsolutePath[1..];
        if (context.Request.HttpMethod == "GET") form = context.Request.Url.Query.TrimStart('?');
        Requests.Add($"{path}?{Uri.UnescapeDataString(form)}");
        var fields = form.Split('&', StringSplitOptions.RemoveEmptyEntries).Select(field => field.Split('='))
            .ToDictionary(pair => pair[0], pair => Uri.UnescapeDataString(pair[1]));
        var (status, text) = Answer(path, fields);
        if (text is null) return;
        context.Response.StatusCode = status;
        context.Response.Close(Encoding.UTF8.GetBytes(text.Replace("{id}", fields.GetValueOrDefault("msg_id"))), false);
    }
}
