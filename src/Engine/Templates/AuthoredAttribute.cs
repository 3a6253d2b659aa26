namespace Convoy.Engine;

/// <summary>
/// A plain class whose public fields a template fills inside a component's field, as in "cells={part=@wall count=4}".
/// Each clone gets its own.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AuthoredAttribute : Attribute;

/// <summary>
/// A public field or property of a component that belongs to the running game: no template fills it and no clone copies
/// it. On a class it stands for all of them.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class)]
public sealed class LiveAttribute : Attribute;
