namespace Convoy.Desktop;

/// <summary>One picture of the running game for somebody who can't see its window.</summary>
sealed class Proof(string? file)
{
    // By then the scene is loaded and stands.
    const double afterSeconds = 3;

    string? file = file;

    /// <summary>The file once, in the frame that is to be saved.</summary>
    public string? DueFile()
    {
        if (file is null || Time.RealNow < afterSeconds) return null;
        string due = file;
        file = null;
        Console.WriteLine($"The game is running. A picture of its window: {due}. End it with Ctrl+C.");
        return due;
    }
}
