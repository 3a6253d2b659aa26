/*
 * Shorthand for XLater.Do with the receiver as the call's owner. Each method returns the id that
 * XLater.Cancel takes, or 0 for a null receiver, when nothing is scheduled.
 */
namespace Convoy.Game;

/// <summary>Delayed calls owned by the receiver: they are dropped when its object is destroyed.</summary>
public static class LaterExtensions
{
    public static int Later(this Component? mb, Action? cb, float seconds, bool is_realtime = false) =>
        XLater.Do(mb, cb, seconds, is_realtime);

    /// <summary>
    /// The string is stored with the call, so one delegate can serve many calls without a closure.
    /// </summary>
    public static int Later(this Component? mb, Action<string>? cb2, float seconds, string param, bool is_realtime = false) =>
        XLater.Do(mb, cb2, seconds, param, is_realtime);

    public static int Later(this Node? go, Action? cb, float seconds, bool is_realtime = false) =>
        XLater.Do(go, cb, seconds, is_realtime);

    public static int Later(this Node? go, Action<string>? cb2, float seconds, string param, bool is_realtime = false) =>
        XLater.Do(go, cb2, seconds, param, is_realtime);
}
