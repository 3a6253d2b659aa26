/*
 * Holds opening colour tags that go before a piece of text, with k_mColorBackText after it, as in
 * k_zichan_lack + "5" + k_mColorBackText. Without the closing tag the colour runs on into the text
 * that follows. Equipment qualities count from 1 but their array from 0, so quality 3 is at index
 * 2, and qualities 0 and 5 would be out of range.
 */
namespace Convoy.Game;

/// <summary>Colour tags for parts of a string; <see cref="k_mColorBackText"/> ends each of them.</summary>
public static class XGameColors
{
    /// <summary>
    /// The _lack and _full constants form pairs, so a caller can choose the tag and leave the rest
    /// of the string alone. Equal values are separate literals: changing this red leaves
    /// k_zichan_lack and k_start_lack as they are.
    /// </summary>
    public const string k_yangcheng_suipian_lack = "<color=#EA0000>";
    public const string k_yangcheng_suipian_full = "<color=#FFFFFF>";
    public const string k_rouge_picked = "<color=#34E238>";
    public const string k_rouge_no_pick = "<color=#FFFFFF>";
    public const string k_zichan_lack = "<color=#EA0000>";
    public const string k_zichan_full = "<color=#FFFFFF>";
    public const string k_zichan_gray = "<color=#939393>";
    public const string k_zichan_green = "<color=#00D403>";
    public const string k_zichan_yellow = "<color=#E8BC0A>";
    public const string k_start_lack = "<color=#EA0000>";
    public const string k_start_full = "<color=#FFFFFF>";
    public const string k_fight_time_lack = "<color=#F54640>";
    public const string k_fight_time_full = "<color=#F4F4D8>";
    public const string k_continue_game_title = "<color=#FFF375>";
    public const string k_zhenrong_bing_no_shangzhen = "<color=#179CE4>";
    public const string k_zhenrong_zaiju_no_shangzhen = "<color=#FFFFFF>";
    public const string k_zhenrong_shangzhen = "<color=#CFCFCF>";
    public const string k_jeisuan_com = "<color=#FFFFFF>";
    public const string k_jeisuan_blue = "<color=#7FC3FF>";
    public const string k_jeisuan_purple = "<color=#FE8BFF>";
    public const string k_jeisuan_yellow = "<color=#FE9627>";
    public const string k_pvp_jiesuan_add = "<color=#6AD278>";
    public const string k_pvp_jiesuan_dec = "<color=#F54640>";

    // Bare colours, without a tag.
    public const string k_army_lack = "#EA0000";
    /// <summary>
    /// To colour text, this must first be wrapped as "&lt;color=" + value + "&gt;"; the closing tag
    /// is the same as for the others.
    /// </summary>
    public const string k_army_full = "#FFFFFF";

    public const string k_mColorBackText = "</color>";

    /// <summary>Qualities of equipment, from 1 on.</summary>
    public static readonly string[] k_equip_equitys = ["<color=#7AEF98>", "<color=#6BCDDB>", "<color=#CE6CEA>", "<color=#E4E072>"];
}
