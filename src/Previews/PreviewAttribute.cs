namespace Convoy.Previews;

/// <summary>
/// Marks a static method that brings a screen or a situation on display, starting from the lobby. <c>--open NAME</c> runs it
/// for a screenshot, and one test runs them all.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class PreviewAttribute : Attribute;
