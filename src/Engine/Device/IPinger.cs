namespace Convoy.Engine;

public interface IPinger
{
    /// <summary>The round trip in milliseconds; -1 for every failure. The task never faults.</summary>
    Task<int> Ping(string address, int timeoutSeconds);
}
