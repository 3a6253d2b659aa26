namespace Convoy.Game;

/// <summary>The player's own record.</summary>
public sealed partial class XPlayer
{
    const string k_pp_key_player_id = "player_id";
    const int k_id_length = 32;

    /// <summary>The player of this install.</summary>
    public static string id = "";

    /// <summary>Reads the player's id, or makes one for a new install.</summary>
    public static void InitUuid()
    {
        id = Prefs.GetText(k_pp_key_player_id);
        if (id == "")
        {
            id = XTools.CreateRandomCode(k_id_length);
            Prefs.Set(k_pp_key_player_id, id);
            Prefs.Flush();
        }
        Log.Info("player id:" + XTools.MaskId(id));
    }
}
