namespace Convoy.Engine;

/// <summary>
/// A public field or property of a component that is runtime state: no template fills it and no clone copies it. On a class it applies
/// to all of them.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class)]
public sealed class LiveAttribute : Attribute;
