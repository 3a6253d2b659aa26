using System.Runtime.CompilerServices;

namespace Convoy.Engine;

public static class EngineObjectExtensions
{
    /// <summary>
    /// The object, or a real null once it is destroyed. The result is safe with <c>?.</c>, <c>??</c> and patterns:
    /// <c>target.Alive() is XCarObject car</c>.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static T? Alive<T>(this T? kept) where T : EngineObject => kept is null || kept.Ended ? null : kept;
}
