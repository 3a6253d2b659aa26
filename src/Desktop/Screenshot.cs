using Convoy.Game;

namespace Convoy.Desktop;

/// <summary>One picture of the running game for somebody who can't see its window, as soon as the lobby can be used.</summary>
sealed class Screenshot(string? file)
{
    /// <summary>In which the lobby comes in.</summary>
    const double entrance = .4;

    string? file = file;
    double entered;

    /// <summary>The file once, in the frame that is to be saved.</summary>
    public string? DueFile()
    {
        if (file is null) return null;
        if (entered == 0 && XMainUi.self != null && XMainGame.instance.isEnter) entered = Time.RealNow;
        if (entered == 0 || Time.RealNow < entered + entrance) return null;
        string due = file;
        file = null;
        Console.WriteLine($"The game is running. A picture of its window: {due}. End it with Ctrl+C.");
        return due;
    }
}
