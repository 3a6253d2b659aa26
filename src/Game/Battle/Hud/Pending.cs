using Convoy.Game;

// TODO: temporary. These are in the global namespace, so the real members take over as soon as they exist.
static class Pending
{
    public static void DoPveOver(this XGame4X x, string region, bool won) { }
    extension(XCarObject car) { public string sid => ""; }
}
