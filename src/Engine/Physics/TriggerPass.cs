namespace Convoy.Engine;

/// <summary>Once a frame: which triggers have met, still meet, or have left a solid collider.</summary>
static class TriggerPass
{
    public static void Run() { }
    public static void Reset() { }
}
