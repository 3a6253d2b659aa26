using Convoy.Game;

namespace Convoy.Desktop;

/// <summary>Takes one picture of the running game as soon as it can be played, and ends it: for a machine without a display.</summary>
sealed class Screenshot(string? file)
{
    /// <summary>Seconds in which the first screen slides in.</summary>
    const double entrance = .4;

    string? file = file;
    double entered;

    /// <summary>The file in the one frame that is to be saved, else null.</summary>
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
