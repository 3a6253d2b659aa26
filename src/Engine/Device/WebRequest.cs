namespace Convoy.Engine;

public sealed class WebRequest(Action<WebReply> done) : IOperation
{
    public bool Done { get; private set; }

    /// <summary>Cancels the request; its callback never runs.</summary>
    public void Drop() => Done = true;

    internal void Finish(WebReply reply)
    {
        if (Done) return;
        Done = true;
        done(reply);
    }
}
