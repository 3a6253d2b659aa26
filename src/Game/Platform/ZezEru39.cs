namespace Convoy.Game;

/// <summary>Sender of error reports. It has no address, so no report leaves the device.</summary>
public static class ZezEru39
{
    public static string i_game { get; private set; } = "";

    /// <summary>The game that reports name as theirs.</summary>
    public static void SetGame(string game) => i_game = game;
}
