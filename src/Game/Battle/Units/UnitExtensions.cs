using System.Diagnostics.CodeAnalysis;

namespace Convoy.Game;

public static class UnitExtensions
{
    /// <summary>The unit exists and is not dead.</summary>
    public static bool IsAlive([NotNullWhen(true)] this XBaseObject? unit) => unit != null && !unit.IsDead();
}
