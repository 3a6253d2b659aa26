using Convoy.Game;

namespace Convoy.Desktop;

/// <summary>Takes one screenshot of the running game as soon as it can be played, then quits: for a machine without a display.</summary>
sealed class Screenshot(string? file)
{
    /// <summary>Seconds in which the first screen slides in.</summary>
    const double entrance = .4;

    string? file = file;
    double entered;

    /// <summary>The file name in the frame that is to be saved, otherwise null.</summary>
    public string? DueFile()
    {
        if (file is null) return null;
        if (entered == 0 && XMainGame.instance.isEnter) entered = Time.RealNow;
        if (entered == 0 || Time.RealNow < entered + entrance) return null;
        string due = file;
        file = null;
        Device.Quit();
        return due;
    }
}
