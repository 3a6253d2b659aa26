/*
 * Supplies the paths of icons and map pictures to the code that shows them. Entries that end in
 * neither sign are complete paths and take nothing after them. The constants are copied into
 * calling code at compile time, so an assembly that uses one must be rebuilt after a change. The
 * dictionary of chapter grounds is built at run time instead, and its indexer throws for a scene
 * that it does not list.
 */
namespace Convoy.Game;

// Pictures. A path that ends in "/" or "_" is followed by a name, a quality or an id.
public static partial class XGameConsts
{
    public const string k_map_title = "icons/title/";
    public const string k_pvp_award_bg = "icons/pvp_award_bg/";
    public const string k_equip_quality = "icons/equip_icon_quality/";
    public const string k_obj_prop_icon = "icons/props/test";
    public const string k_quality_bing_light = "icons/bing_quality/light_";
    public const string k_quality_prop = "icons/quality_prop/";
    public const string k_shuxings = "icons/shuxing_icons/";
    public const string k_kangxings = "icons/kangxing/";
    /// <summary>
    /// Lies in the same folder as k_kangxings, so an icon there whose name starts with bg_ would
    /// share this prefix.
    /// </summary>
    public const string k_kangxings_bg_quality = "icons/kangxing/bg_";
    public const string k_card_bg_quality = "icons/card_bg/";
    public const string k_card_bg_quality_other = "icons/card_bg/other";
    public const string k_jiesuan_light_quality = "icons/jiesuan/light_";
    /// <summary>
    /// Equals k_jiesuan_light_quality followed by 0, so a quality written as 0 leads to this same
    /// picture.
    /// </summary>
    public const string k_jiesuan_light_other = "icons/jiesuan/light_0";
    public const string k_bing_suipian = "icons/big_bing/兵种碎片";
    public const string k_daoju_suipian = "icons/big_daoju/道具设计图";
    public const string k_big_award = "icons/award/";
    public const string k_junying = "icons/junying/";
    public const string k_head_sculpture = "icons/head_sculpture/";
    public const string k_zhandi_title = "icons/zhandi_title/";
    public const string k_zichan_small_icons = "icons/zichan/";
    public const string k_chapter_map_xianjie_res = "icons/chapter_map/mapnew/间隔";

    /// <summary>Ground of the chapter map by battle scene.</summary>
    public static readonly Dictionary<string, string> scene_chapter_map_res = new()
    {
        ["new_xinchangjing"] = "icons/chapter_map/mapnew/地表-草",
        ["haitan"] = "icons/chapter_map/mapnew/地表-沙",
        ["newassets"] = "icons/chapter_map/mapnew/地表-废墟",
        ["new_huanghun"] = "icons/chapter_map/mapnew/地表-黄昏",
    };
}
