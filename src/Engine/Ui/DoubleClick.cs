using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Recognises the second press of a double click whose first one has put something else under the pointer, such as the button behind a
/// closed pop-up. Quick clicks on one and the same widget all count.
/// </summary>
public static class DoubleClick
{
    /// <summary>From press to press, as on most desktops.</summary>
    const float maxSeconds = .5f;

    /// <summary>UI units by which the hand may slip. A drag goes further, so quick flicks of a list all count.</summary>
    const float maxDistance = 30;

    // The last press that counted. An ignored one does not restart the time, so a player who keeps clicking gets through.
    static Vector2 point;
    static Node? receiver;
    static float secondsLeft;

    /// <summary>Makes the next press a first one. For scripts, which aim every tap but take no time for it.</summary>
    public static void Forget() => (receiver, secondsLeft) = (null, 0);

    internal static void Step()
    {
        secondsLeft -= Time.RealDelta;                              // not clock time: a screen that is slow to open must not use it up
        if (secondsLeft <= 0 || Vector2.Distance(Pointer.Position, point) > maxDistance) Forget();
    }

    /// <summary>Called for each press. True if it is to be ignored; otherwise it is remembered.</summary>
    internal static bool IsStray()
    {
        var pressed = UiDispatcher.ReceiverAt(Pointer.Position);
        bool isReplaced = secondsLeft > 0 && !ReferenceEquals(UiDispatcher.ReceiverAt(point), receiver);
        if (isReplaced && !ReferenceEquals(pressed, receiver)) return true;
        (point, receiver, secondsLeft) = (Pointer.Position, pressed, maxSeconds);
        return false;
    }
}
