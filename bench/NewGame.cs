namespace Convoy.Bench;

static class NewGame
{
    static NewGame() => StaticState.Track(typeof(XTools).Assembly);

    /// <summary>Ends the running game and starts one on an empty save, always on the same morning.</summary>
    public static void Start(int seed, bool tutorial = false)
    {
        World.End();
        ComponentTypes.Register(typeof(XTools).Assembly);
        Log.PrintFrom = LogLevel.Error;
        Device.Now = new DateTime(2024, 3, 10, 8, 0, 0);
        Device.Seed(seed);
        GameStart.Load(tutorial);
    }
}
