/*
 * Measures one ICMP round trip in whole milliseconds and reports a timeout, refusal or failed
 * lookup as -1, so that callers need not catch those failures.
 */
using System.Net.NetworkInformation;

namespace Convoy.Engine;

/// <summary>The system's ICMP echo.</summary>
public sealed class SystemPinger : IPinger
{
    public async Task<int> Ping(string address, int timeoutSeconds)
    {
        try
        {
            using var ping = new Ping();
            var reply = await ping.SendPingAsync(address, TimeSpan.FromSeconds(timeoutSeconds)).ConfigureAwait(false);
            // A very fast reply may give 0, so only a negative result means failure.
            return reply.Status == IPStatus.Success ? (int)reply.RoundtripTime : -1;
        }
        catch (Exception fault) when (fault is PingException or ArgumentException or NotSupportedException)
        {
            return -1;
        }
    }
}
