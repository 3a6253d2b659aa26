namespace Convoy.Game;

/// <summary>Tells the tasks what happens in battle.</summary>
public static partial class XGameTask
{
    public static void on_start_section() { }
}
