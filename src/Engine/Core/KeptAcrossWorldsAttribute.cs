namespace Convoy.Engine;

/// <summary>Exempts a static field from <see cref="StaticState"/>: for caches that hold nothing of a particular game.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class KeptAcrossWorldsAttribute : Attribute;
