using Convoy.Game;

namespace Convoy.Desktop;

/// <summary>Takes one screenshot of the running game as soon as it can be played, then quits: for a machine without a display.</summary>
sealed class Screenshot(string? file)
{
    /// <summary>Seconds in which the lobby or the HUD slides in.</summary>
    const double entrance = .8;

    /// <summary>Seconds after which a battle is saved as it is: it may be waiting for the player to pick a perk.</summary>
    const double patience = 5;

    string? file = file;
    double entered, ready;

    /// <summary>A new player skips the lobby, and can act only when his soldiers have boarded.</summary>
    static bool IsBattleStarting => XMainFightUi.instance != null && XGame.instance.Alive() is { isOver: true };

    /// <summary>The file name in the frame that is to be saved, otherwise null.</summary>
    public string? DueFile()
    {
        if (file is null || !XMainGame.instance.isEnter) return null;
        if (entered == 0) entered = ready = Time.RealNow;
        if (IsBattleStarting && Time.RealNow < entered + patience) ready = Time.RealNow;
        if (Time.RealNow < ready + entrance) return null;
        string due = file;
        file = null;
        Device.Quit();
        return due;
    }
}
