namespace Convoy.Game;

/// <summary>The label of a region, and its pop-up.</summary>
public sealed class X4XViewCountryMsgMono : X4XViewLabelMono
{
    // In the owner's colour: the icon, and the outline of the name.
    public Image icon;
    public Text owner_name;

    // A held region shows its troops, an unoccupied one its difficulty.
    public Node bingNum, other_diff;
    public Text bing_num, other_diff_text;

    // The same two cases in the pop-up.
    public Node country_enemy_go, country_bingNum, country_other_go;
    public Text country_bing_text, country_other_desc_text;
    public Image country_bing_icon;

    public Text country_time_text;
}
