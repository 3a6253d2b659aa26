namespace Convoy.Bench;

/// <summary>The whole start of the game, from the first scene to the open lobby, without the waits for the player's eyes.</summary>
public sealed class Start : IMeasuredRun
{
    public int Steps => 20;
    public int WarmUp => 3;

    public void Prepare() { }

    public void Step()
    {
        World.End();
        Enter();
    }

    internal static void Enter()
    {
        ComponentTypes.Register(typeof(XMain).Assembly);
        Log.PrintFrom = LogLevel.Error;
        Scenes.Load(XGameConsts.k_loading_scene);
        do World.Step(1f / Time.TargetFrameRate);
        while (!XMainGame.instance.isEnter);
    }
}
