namespace Convoy.Game;

/// <summary>One entry of a reward string, ready to be shown in the player's language.</summary>
public sealed class AwardData
{
    public string reward_type = "", reward_id = "", reward_num = "";

    /// <summary>Path of the icon.</summary>
    public string reward_sp = "";

    public string reward_name = "", reward_desc = "";

    /// <summary>-1 for reward types without a quality.</summary>
    public int reward_quality;

    public string reward_lv = "";
}
