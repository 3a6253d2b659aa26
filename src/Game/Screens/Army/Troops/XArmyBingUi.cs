namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The player's troops, and the page of each.</summary>
public sealed class XArmyBingUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XArmyBingUi? self { get; private set; }

    /// <summary>The troop whose page is open; empty in the list.</summary>
    public string cur_bing_id = "";

    public bool IsBingZhongInfoUI() => cur_bing_id != "";
}
