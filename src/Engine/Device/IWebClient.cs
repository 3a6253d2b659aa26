namespace Convoy.Engine;

public interface IWebClient
{
    /// <summary>The callback may come on any thread.</summary>
    void Post(string address, byte[] body, string contentType, Action<WebReply> done);
}
