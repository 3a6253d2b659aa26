namespace Convoy.Game;

/// <summary>Asks an editor to show the field read-only. It does nothing at run time.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ShowOnlyAttribute : Attribute;
