namespace Convoy.Engine;

/// <summary>What a routine waits for before its next step.</summary>
public readonly struct Wait
{
    internal enum Kind { NextFrame, GameSeconds, RealSeconds, EndOfFrame, Operation }

    internal readonly Kind For;
    internal readonly float Length;
    internal readonly IOperation? Work;

    Wait(Kind kind, float length = 0, IOperation? work = null) => (For, Length, Work) = (kind, length, work);

    public static Wait NextFrame => default;
    public static Wait EndOfFrame => new(Kind.EndOfFrame);

    /// <summary>Game time: follows the speed, and pauses at speed 0.</summary>
    public static Wait Seconds(float seconds) => new(Kind.GameSeconds, seconds);

    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    public static Wait Until(IOperation operation) => new(Kind.Operation, 0, operation);
}
