namespace Convoy.Engine;

/// <summary>Each request runs its callback once, on any thread.</summary>
public interface IWebClient
{
    void Post(string address, byte[] body, string contentType, Action<WebReply> done);
    void Get(string address, Action<WebReply> done, string? contentType = null);
}
