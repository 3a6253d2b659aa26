// TODO: temporary. This is in the global namespace, so the real member takes over as soon as it exists.
static class Pending
{
    public static void DoPveOver(this Convoy.Game.XGame4X x, string region, bool won) { }
}
