/*
 * Turns entries of a reward string into AwardData for display. ShowAward cuts an entry into
 * fields, Describe picks the table or language key by type, and Fill writes the translated texts,
 * icon and quality. Where the id has no row in its table the case does not match, and the award
 * keeps its raw fields, empty texts and quality -1. Texts are looked up as the award is made, so
 * tables and languages must be loaded before, and a later change of language does not reach it.
 */
namespace Convoy.Game;

// Names and icons of rewards.
public static partial class XUIManager
{
    static XStaticMgr Tables => XStaticMgr.instance;

    /// <summary>
    /// Splitting an empty string would give one empty field, not none, and ShowAward tells a
    /// missing entry by a length of 0. Empty fields inside are kept, so "a,,,5" still has its count
    /// in fourth place.
    /// </summary>
    public static string[] parse_strs(string? text) => string.IsNullOrEmpty(text) ? [] : text.Split(',');

    /// <summary>All entries of a reward string.</summary>
    public static IEnumerable<AwardData> ShowAwards(string? rews) => Reward.Entries(rews).Select(ShowAward);

    /// <param name="reward">One entry: "type,id,level,count".</param>
    public static AwardData ShowAward(string? reward)
    {
        string[] fields = parse_strs(reward);
        if (fields.Length == 0) return new AwardData();
        // Lets an entry stop early: "a,7" gives the id 7 and an empty level and count.
        string Field(int index) => index < fields.Length ? fields[index] : "";
        var award = new AwardData { reward_type = fields[0], reward_id = Field(1), reward_lv = Field(2), reward_num = Field(3), reward_quality = -1 };
        Describe(award);
        return award;
    }

    static void Describe(AwardData award)
    {
        string id = award.reward_id;
        switch (award.reward_type)
        {
            case XStaticTypeS.k_t_arms when Tables.GetSbingzhongTable(id) is { } troop:
                Fill(award, troop.name, troop.medium_icon, "", troop.quality);
                break;
            case XStaticTypeS.k_t_arms_piece when Tables.GetSbingzhongTable(id) is { } troop:
                Fill(award, troop.name, troop.award_icon, troop.desc, troop.quality);
                // Has to follow Fill, which overwrites the name.
                award.reward_name += XLanguage.GetText(XGameTexts.k_suipian);
                break;
            case XStaticTypeS.k_t_vehicles when Tables.GetZaiJuTable(id) is { } vehicle:
                Fill(award, vehicle.name, vehicle.icon_small, "", vehicle.quality);
                break;
            case XStaticTypeS.k_t_zaiju_suipian when Tables.GetZaiJuTable(id) is { } vehicle:
                // The icon path is built from the untranslated name, so a new name key in the
                // table also changes which picture is sought.
                Fill(award, vehicle.name, XGameConsts.k_big_award + vehicle.name, vehicle.suipian_desc);
                award.reward_name += XLanguage.GetText(XGameTexts.k_suipian);
                break;
            case XStaticTypeS.k_t_weapon when Tables.GetSitemTable(id) is { } item:
                Fill(award, item.name, item.small_icon, "");
                break;
            case XStaticTypeS.k_t_equip when Tables.GetEquipTable(id) is { } piece:
                Fill(award, piece.name, piece.icon, piece.desc, piece.quality);
                break;
            // This table is keyed by number; an id that is no integer leaves the award
            // undescribed.
            case XStaticTypeS.k_t_equip_daibi when int.TryParse(id, out int slot) && Tables.GetEquipPosTable(slot) is { } token:
                Fill(award, token.name, token.daibi_icon, token.desc);
                break;
            case XStaticTypeS.k_t_quality_box or XStaticTypeS.k_t_shop_baoxiang when Tables.GetShopTable(id) is { } box:
                Fill(award, box.name, box.award_icon, box.desc);
                break;
            case XStaticTypeS.k_shop_rmb_type when Tables.GetPurchasesTable(id) is { } pack:
                // A pack shows what it holds: type, id and level stay its own, the count becomes
                // the content's, and the quality stays -1 even if the content has one. The content
                // must not lead back to the same pack, or the calls would not end.
                var content = ShowAward(pack.reward);
                (award.reward_name, award.reward_sp, award.reward_desc, award.reward_num) =
                    (content.reward_name, content.reward_sp, content.reward_desc, content.reward_num);
                break;
            case XStaticTypeS.k_t_weaponpiece:
                // The name is the same for all ids, while icon and description come from the type.
                FillByWord(award, XGameTexts.k_item_suipian);
                break;
            // For these the type word is itself the language key of the name.
            case XStaticTypeS.k_t_money or XStaticTypeS.k_t_diamond or XStaticTypeS.k_t_danyao or XStaticTypeS.k_t_qiyou or XStaticTypeS.k_t_exp
                or XStaticTypeS.k_t_talent or XStaticTypeS.k_t_talent2 or XStaticTypeS.k_t_talent3
                or XStaticTypeS.k_t_box_key or XStaticTypeS.k_t_box_key2 or XStaticTypeS.k_t_box_key3 or XStaticTypeS.k_t_box_key4
                or XStaticTypeS.k_t_bingzhong_supian_rare or XStaticTypeS.k_t_bingzhong_supian_epic or XStaticTypeS.k_t_bingzhong_supian_legend:
                FillByWord(award, award.reward_type);
                break;
        }
    }

    /// <param name="name">Language key, like the description.</param>
    static void Fill(AwardData award, string name, string icon, string desc, int quality = -1)
    {
        award.reward_name = XLanguage.GetText(name);
        award.reward_sp = icon;
        award.reward_desc = desc == "" ? "" : XLanguage.GetText(desc);
        award.reward_quality = quality;
    }

    /// <summary>For rewards without an id: the icon and the description depend only on the type.</summary>
    static void FillByWord(AwardData award, string name) =>
        Fill(award, name, XGameConsts.k_big_award + award.reward_type, XGameTexts.k_award_suipian_descs.GetValueOrDefault(award.reward_type, ""));
}
