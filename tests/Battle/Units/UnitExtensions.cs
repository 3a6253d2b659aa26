namespace Convoy.Tests;

static class UnitExtensions
{
    /// <summary>Seconds that a debuff still lasts; 0 without it.</summary>
    public static float Left(this XBaseObject unit, string debuff) => unit.debuff.Get(debuff)?.time ?? 0;
}
