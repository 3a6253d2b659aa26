/*
 * Names the questions that can be put to IsRed. A key is looked up first in IsRedNow, which
 * computes its answer on each call, and then in IsRedCached, whose answers are kept for a moment;
 * a key with a case in neither is never red. Parameters travel as strings, so slots, levels,
 * stages and queues are passed as decimal numbers and turned back by Number. A new key needs a
 * constant here and a case in one of the two switches.
 */
namespace Convoy.Game;

// The red-dot keys. In brackets: the parameters.
public sealed partial class XRedPoint
{
    // Line-up, patrol, sign-in, tasks, events.
    public const string k_zr_tips = "rp_zr_tips";
    /// <summary>
    /// Wider than k_zr_tips: it is also red when a spare troop could fill an empty slot.
    /// </summary>
    public const string k_zr_rp = "rp_zr_rp";
    public const string k_zhenrong_bing_null = "rp_key_zhenrong_bing_null";             // (slot)
    public const string k_zhenrong_zaiju_null = "rp_key_zhenrong_zaiju_null";           // (slot)
    /// <summary>
    /// This key and the next measure the same patrol against different limits, k_patrol_time_max
    /// here and k_patrol_time_rp there.
    /// </summary>
    public const string k_xl_tips = "rp_xl_tips";
    public const string k_xl_rp = "rp_xl_rp";
    public const string k_main_sign = "rp_main_sign";
    /// <summary>
    /// Red when one of the next three keys is red. It asks for them through IsRed, so each is also
    /// cached under its own key.
    /// </summary>
    public const string k_task = "rp_key_task";
    public const string k_task_richang = "rp_key_task_richang";
    public const string k_task_zhouchang = "rp_key_task_zhouchang";
    public const string k_task_lichengbei = "rp_key_task_lichengbei";
    public const string k_action_gift_new_award = "rp_action_gift_new_award";

    // The army: tabs and cards; "lvup" is the arrow for an affordable level-up.
    public const string k_maim_bigbing = "rp_key_maim_bigbing";
    public const string k_maim_bigprop = "rp_key_maim_bigprop";                         // never red, like the next one
    public const string k_maim_bigpzaiju = "rp_key_maim_bigpzaiju";
    /// <summary>
    /// Combines the three tab arrows ending in "tog_lvup", just as k_maim_bigbing combines the
    /// three plain tabs.
    /// </summary>
    public const string k_maim_bigbing_lvup = "rp_key_maim_bigbing_lvup";
    public const string k_maim_bigprop_lvup = "rp_key_maim_bigprop_lvup";               // never red, like the next one
    public const string k_maim_bigpzaiju_lvup = "rp_key_maim_bigpzaiju_lvup";
    public const string k_bing_tog = "rp_key_bing_tog";
    public const string k_prop_tog = "rp_key_prop_tog";
    public const string k_zaiju_tog = "rp_key_zaiju_tog";
    public const string k_bing_tog_lvup = "rp_key_bing_tog_lvup";
    public const string k_prop_tog_lvup = "rp_key_prop_tog_lvup";
    public const string k_zaiju_tog_lvup = "rp_key_zaiju_tog_lvup";
    /// <summary>
    /// This one can be red for a card that is not new, namely when the troop can be recruited; the
    /// item and vehicle keys below only report new cards.
    /// </summary>
    public const string k_bing_card = "rp_key_bing_card";                               // (troop)
    public const string k_prop_card = "rp_key_prop_card";                               // (item)
    public const string k_zaiju_card = "rp_key_zaiju_card";                             // (vehicle)
    public const string k_bing_card_lvup = "rp_key_bing_card_lvup";                     // (troop)
    public const string k_prop_card_lvup = "rp_key_prop_card_lvup";                     // (item)
    public const string k_zaiju_card_lvup = "rp_key_zaiju_card_lvup";                   // (vehicle)
    public const string k_bing_info_talent = "rp_bing_info_talent";                     // (talent)
    public const string k_bing_info_talent_tog = "rp_bing_info_talent_tog";             // (troop)
    public const string k_bing_equip = "rp_bing_equip";                                 // (uid)
    /// <summary>
    /// The only key that uses the second parameter. The cache distinguishes entries by key and
    /// first parameter alone, so this one must stay among the uncached keys, or the slots of a
    /// troop would share one answer.
    /// </summary>
    public const string k_bing_equip_null_pos = "rp_bing_equip_null_pos";               // (troop, slot)
    /// <summary>
    /// New equipment is not recorded per troop, so one unseen piece turns this red for whichever
    /// troop is asked about.
    /// </summary>
    public const string k_bing_equip_tog = "rp_bing_equip_tog";                         // (troop)
    public const string k_bing_equiplvup = "rp_bing_equiplvup";                         // (uid)
    public const string k_bing_equip_tog_lvup = "rp_bing_equip_tog_lvup";

    // The store.
    public const string k_mian_store = "rp_key_mian_store";
    /// <summary>
    /// Takes one of the four ids in k_boxes; another id is never red.
    /// </summary>
    public const string k_store_key = "rp_key_store_key";                               // (box)
    public const string k_store_cabinet = "rp_key_store_cabinet";                       // (cabinet)
    public const string k_store_money = "rp_key_store_money";                           // (exchange)
    public const string k_store_chapter = "rp_key_store_chapter";                       // never red, like the next one
    public const string k_store_free = "rp_key_store_free";

    // PvP, zombie mode, territory.
    public const string k_pvp_ticket = "rp_pvp_ticket";
    public const string k_pvp_lv_award = "rp_pvp_lv_award";
    public const string k_pvp_lv_award_slot = "rp_pvp_lv_award_slot";                   // (level)
    /// <summary>
    /// Combines a waiting level award, a new season and an available ticket.
    /// </summary>
    public const string k_pvp_main_lnlet = "rp_pvp_main_lnlet";
    public const string k_pvp_null_slot = "rp_pvp_null_slot";                           // (slot)
    /// <summary>
    /// Red for a PvP ticket or for anything that makes k_zombie_main red.
    /// </summary>
    public const string k_main_junying = "rp_main_junying";
    public const string k_zombie_main = "rp_zombie_main";
    public const string k_zombie_ticket = "rp_zombie_ticket";
    public const string k_zombie_stage_award = "rp_zombie_stage_award";                 // (stage)
    public const string k_zombie_null_slot = "rp_zombie_null_slot";                     // (slot)
    /// <summary>
    /// Queues count from 0. Text that is not a number becomes -1, which is rejected as out of
    /// range.
    /// </summary>
    public const string k_4x_null_queue = "rp_4x_null_queue";                           // (queue)
    /// <summary>
    /// Red for a free queue, an unseen outpost or a new ranking.
    /// </summary>
    public const string k_main_4x_map = "rp_main_4x_map";
    public const string k_main_4x_map_rank = "rp_main_4x_map_rank";
    /// <summary>
    /// Red when one of the four conditions below holds for at least one base.
    /// </summary>
    public const string k_main_4x_base = "rp_main_4x_base";
    public const string k_main_4x_base_build = "rp_main_4x_base_build";                 // (base), like the next three
    public const string k_main_4x_base_lvup = "rp_main_4x_base_lvup";
    public const string k_main_4x_base_done = "rp_main_4x_base_done";
    public const string k_main_4x_base_free = "rp_main_4x_base_free";
}
