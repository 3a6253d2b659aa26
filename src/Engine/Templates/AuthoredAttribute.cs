namespace Convoy.Engine;

/// <summary>
/// A plain class whose public fields a template fills inside a component's field, as in "cells={part=@wall count=4}".
/// Each clone gets its own.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AuthoredAttribute : Attribute;
