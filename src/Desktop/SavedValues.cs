namespace Convoy.Desktop;

/// <summary>Opens the player's saved game on this machine.</summary>
static class SavedValues
{
    /// <summary>Returns why the game can't start, or null. A second instance is refused: it would overwrite the first one's save.</summary>
    public static string? Open()
    {
        string folder = FilePrefs.GameFolder;
        try
        {
            var prefs = new FilePrefs(folder);
            if (prefs.Shared) return "The game is running already.";
            Prefs.Store = prefs;
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return $"The saved game in {folder} can't be opened: {fault.Message}";
        }
    }
}
