namespace Convoy.Engine;

/// <summary>
/// Base of everything that can be destroyed while others still hold a reference to it. A destroyed object equals null: test with <c>==
/// null</c>. <c>?.</c>, <c>??</c> and <c>is null</c> only see the reference itself and must not be used on engine objects.
/// </summary>
public abstract class EngineObject
{
    static long lastSerial;

    /// <summary>Creation order, unique within the process.</summary>
    internal readonly long Serial = ++lastSerial;

    internal bool Ended;

    /// <summary>Its copy, while its tree is being copied.</summary>
    internal EngineObject? Twin;

    public static bool operator ==(EngineObject? a, EngineObject? b)
    {
        bool none = a is null || a.Ended;
        if (b is null || b.Ended) return none;
        return !none && ReferenceEquals(a, b);
    }

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    /// <summary>Reference equality: a destroyed object can still be found in a dictionary and removed.</summary>
    public sealed override bool Equals(object? other) => ReferenceEquals(this, other);

    public sealed override int GetHashCode() => Serial.GetHashCode();
}
