using System.Globalization;

namespace Convoy.Tests;

/// <summary>A game without a window. Ends everything when it is disposed.</summary>
public sealed class TestGame : IDisposable
{
    const float frame = 1f / 60;

    TestGame() { }

    public static TestGame Start(string date = "2024-03-10 08:00", int seed = 1)
    {
        World.End();
        ComponentTypes.Register(typeof(Game.XUpdate).Assembly);
        Log.PrintFrom = LogLevel.Error;
        Device.Now = DateTime.ParseExact(date, "yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
        Device.Seed(seed);
        return new TestGame();
    }

    /// <summary>Errors logged so far, swallowed exceptions among them.</summary>
    public IReadOnlyList<string> Errors => Log.Errors;

    public void Step(float seconds = frame) => World.Step(seconds);

    public void Run(float seconds)
    {
        for (int left = (int)MathF.Round(seconds / frame); left > 0; left--) World.Step(frame);
    }

    public void Dispose() => World.End();
}
