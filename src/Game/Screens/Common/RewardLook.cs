using System.Globalization;

namespace Convoy.Game;

/// <summary>The frame, light, colour and count that go with a reward, the same on every screen.</summary>
public static class RewardLook
{
    static readonly string[] frames = ["worth_green", "worth_blue", "worth_violet", "worth_gold"];

    /// <summary>The path of the experience icon, which may contain text.</summary>
    public static string ExpIcon => XLanguage.GetImage("k_award_" + XStaticTypeS.k_t_exp);

    public static long Count(AwardData award) => long.TryParse(award.reward_num, CultureInfo.InvariantCulture, out long count) ? count : 0;

    /// <summary>"x1.5K".</summary>
    public static string CountText(long count) => "x" + XLanguage.LongToUnit(count, 2);
    public static string CountText(AwardData award) => CountText(Count(award));

    /// <summary>The quality on the troops' scale, which starts at 0; the equipment table counts from 1. -1 for no quality.</summary>
    public static int Quality(AwardData award) => award.reward_type switch
    {
        XStaticTypeS.k_t_equip => award.reward_quality - 1,
        XStaticTypeS.k_t_zaiju_suipian => XStaticMgr.instance.GetZaiJuTable(award.reward_id)?.quality ?? -1,
        _ => award.reward_quality,
    };

    /// <summary>0 common, 1 rare, 2 epic, 3 legendary.</summary>
    public static int Rarity(AwardData award) => Math.Clamp(award.reward_type switch
    {
        XStaticTypeS.k_t_diamond or XStaticTypeS.k_t_bingzhong_supian_rare or XStaticTypeS.k_t_talent2 or XStaticTypeS.k_t_box_key2 => 1,
        XStaticTypeS.k_t_bingzhong_supian_epic or XStaticTypeS.k_t_talent3 or XStaticTypeS.k_t_box_key3 => 2,
        XStaticTypeS.k_t_bingzhong_supian_legend or XStaticTypeS.k_t_box_key4 => 3,
        _ => Quality(award),
    }, 0, frames.Length - 1);

    public static PanelStyle Frame(AwardData award) => Frame(Rarity(award));

    public static PanelStyle Frame(int rarity) => Resources.Style.Panel(frames[rarity])!;

    /// <summary>The path of the light behind a card; empty for the types that keep the template's.</summary>
    public static string Light(AwardData award) => award.reward_type switch
    {
        XStaticTypeS.k_t_vehicles or XStaticTypeS.k_t_zaiju_suipian or XStaticTypeS.k_t_arms or XStaticTypeS.k_t_arms_piece =>
            XGameConsts.k_jiesuan_light_quality + Rarity(award),
        XStaticTypeS.k_t_equip_daibi or XStaticTypeS.k_t_equip or XStaticTypeS.k_t_weapon or XStaticTypeS.k_t_weaponpiece =>
            XGameConsts.k_jiesuan_light_other,
        _ => "",
    };

    /// <summary>The name in the colour of a quality: white unless that is 1, 2 or 3.</summary>
    public static string Coloured(string name, int quality) => quality switch
    {
        1 => XGameColors.k_jeisuan_blue,
        2 => XGameColors.k_jeisuan_purple,
        3 => XGameColors.k_jeisuan_yellow,
        _ => XGameColors.k_jeisuan_com,
    } + name + XGameColors.k_mColorBackText;

    /// <summary>The picture on the screens that celebrate a reward, where troops and items have another one than in lists.</summary>
    public static string Portrait(AwardData award) => award.reward_type switch
    {
        XStaticTypeS.k_t_arms => XStaticMgr.instance.GetSbingzhongTable(award.reward_id)?.small_icon ?? "",
        XStaticTypeS.k_t_weapon => XStaticMgr.instance.GetSitemTable(award.reward_id)?.info_icon ?? "",
        XStaticTypeS.k_t_shangzhen_bing_count => XGameConsts.k_big_award + award.reward_type,
        _ => award.reward_sp,
    };

    /// <summary>The display name, or the translated type name for the types that have no name of their own.</summary>
    public static string Name(AwardData award) => award.reward_name != "" ? award.reward_name : XLanguage.GetText(award.reward_type);
}
