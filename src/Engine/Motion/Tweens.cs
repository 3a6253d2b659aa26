namespace Convoy.Engine;

/// <summary>All running tweens.</summary>
static class Tweens
{
    public static void Step() { }
    public static void Reset() { }
}
