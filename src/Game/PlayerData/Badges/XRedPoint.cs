/*
 * Answers whether a badge should be lit, given its key and up to two parameters. IsRed tries
 * IsRedNow first, then a cache of recent answers, and only then IsRedCached, whose result it
 * stores. Cases that sum up others often call IsRed again, so one question can fill several cache
 * entries. Init must run once the save data can be read, because it drops old answers and loads
 * the lists of new cards.
 */
namespace Convoy.Game;

/// <summary>
/// The red dots on buttons, tabs and cards: whether something can be done there. Screens ask in every frame, so results that need a
/// list search are cached briefly.
/// </summary>
public sealed partial class XRedPoint
{
    const long fresh_cd = 200;                          // cache lifetime in milliseconds

    /// <summary>
    /// The second parameter is not part of the key, so a check that depends on it must not be
    /// cached.
    /// </summary>
    Dictionary<(string key, string param), (long time, bool isRed)> last_is_red = [];

    public static XRedPoint instance { get; private set; } = new();

    public void Init()
    {
        last_is_red = [];
        Load();
        // Writes the lists straight back, in the cleaned form that Read produced.
        Save();
    }

    /// <param name="key">One of the keys beginning with "rp_". An unknown one is never red.</param>
    /// <param name="param">An id or the number of a slot, where the key asks for one.</param>
    public bool IsRed(string key, string param = "", string param2 = "")
    {
        // The records may be incomplete while loading. Returning before the cache keeps this false
        // from being remembered afterwards.
        if (XDataMgr.instance.isLoading) return false;
        // Null means that the key has no uncached case; a plain false is a final answer and ends
        // here.
        if (IsRedNow(key, param, param2) is { } now) return now;

        long time = XTime.TimeStampMs;
        // An answer stored at 1000 is reused at 1150 but computed again at 1200. A negative age,
        // after the clock was set back, also forces a new computation; otherwise the old answer
        // could last until the clock caught up.
        if (last_is_red.TryGetValue((key, param), out var last) && time - last.time is >= 0 and < fresh_cd) return last.isRed;
        bool isRed = IsRedCached(key, param);
        last_is_red[(key, param)] = (time, isRed);
        return isRed;
    }

    /// <summary>The uncached results; null for all other keys.</summary>
    bool? IsRedNow(string key, string param, string param2) => key switch
    {
        k_zr_tips => IsRedZhenRongTip(),
        k_bing_info_talent => IsRedCardActiveBingTalent(param),
        k_bing_info_talent_tog => IsRedCardActiveBingTalents(param),
        k_bing_equip => IsRedNewBingEquip(param),
        k_bing_equip_null_pos => IsBingEquipNullPos(param, Number(param2)),
        k_bing_equip_tog => IsRedBingEquipTog(param),
        k_bing_equiplvup => IsOneEuiqpLvup(param),
        k_bing_equip_tog_lvup => IsLvUpBingEquipTog(),
        k_pvp_ticket => IsPvpTicket(),
        k_pvp_null_slot => IsPvpZhenRongOneNullSlot(Number(param)),
        k_main_junying => IsPvpTicket() || IsZombieMain(),
        k_zombie_main => IsZombieMain(),
        k_zombie_ticket => IsZombieTicket(),
        k_zombie_stage_award => IsZombieStageAward(Number(param)),
        k_zombie_null_slot => IsZombieZhenRongOneNullSlot(Number(param)),
        k_action_gift_new_award => IsActionGiftNewAward(),
        k_4x_null_queue => Is4xNullQueue(Number(param)),
        k_main_4x_map => IsMain4xMap(),
        k_main_4x_map_rank => Is4xNewRank(),
        k_main_4x_base => Is4xBase(),
        k_main_4x_base_build => Is4xBaseBuild(param),
        k_main_4x_base_lvup => IsBaseLvUp(param),
        k_main_4x_base_done => Is4xBaseDone(param),
        k_main_4x_base_free => Is4xBaseFree(param),
        _ => null,
    };

    /// <summary>
    /// Summaries are cached on top of cached parts, so delays add up: k_maim_bigbing rests on
    /// k_bing_tog, which rests on k_bing_card, and a change may take almost three lifetimes to
    /// show.
    /// </summary>
    bool IsRedCached(string key, string param) => key switch
    {
        k_zr_rp => IsRedZhenRongRp(),
        k_zhenrong_bing_null => IsZhenRongBingNull(Number(param)),
        k_zhenrong_zaiju_null => IsZhenRongZaiJuNull(Number(param)),
        k_xl_tips => IsRedXunLuoTip(),
        k_xl_rp => IsRedXunLuoRp(),
        k_main_sign => IsRedMainSign(),
        k_task => IsRedTask(),
        k_task_richang => TaskRed(XTaskStaticS.tag_daily),
        k_task_zhouchang => TaskRed(XTaskStaticS.tag_weekly),
        k_task_lichengbei => TaskRed(XTaskStaticS.tag_achievement),
        k_maim_bigbing => IsRed(k_bing_tog) || IsRed(k_prop_tog) || IsRed(k_zaiju_tog),
        k_maim_bigbing_lvup => IsRed(k_bing_tog_lvup) || IsRed(k_prop_tog_lvup) || IsRed(k_zaiju_tog_lvup),
        k_bing_tog => IsRedBigBingRed(),
        k_prop_tog => IsRedBigPropRed(),
        k_zaiju_tog => IsRedBigZijuRed(),
        k_bing_tog_lvup => IsRedBigBingLvup(),
        k_prop_tog_lvup => IsRedBigPropLvUp(),
        k_zaiju_tog_lvup => IsRedBigZaiJuLvUp(),
        k_bing_card => IsRedBingCard(param),
        k_prop_card => IsRedNewPropCard(param),
        k_zaiju_card => IsRedNewZaijuCard(param),
        k_bing_card_lvup => IsRedBigBingLvUp(param),
        k_prop_card_lvup => IsRedBigPropLvUp(param),
        k_zaiju_card_lvup => IsRedZaijuLvUp(param),
        k_mian_store => IsStoreSlotFree(),
        k_store_key => IsShopBoxKey(param),
        k_store_cabinet => IsShopCabinetsItem(param),
        k_store_money => IsShopMoneyItem(param),
        k_pvp_lv_award => IsPvpLvAward(),
        k_pvp_lv_award_slot => IsPvpLvAward(Number(param)),
        k_pvp_main_lnlet => IsPvpMainlnlet(),
        _ => false,
    };

    static XDataMgr Data => XDataMgr.instance;
    static XStaticMgr Tables => XStaticMgr.instance;

    /// <summary>
    /// Slots and indexes start at 0 or above, so -1 stands for an empty or unreadable parameter
    /// without hitting a real one.
    /// </summary>
    static int Number(string param) => int.TryParse(param, out int number) ? number : -1;
}
