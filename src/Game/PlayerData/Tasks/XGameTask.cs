using System.Globalization;
using static Convoy.Game.XTaskStaticS;

namespace Convoy.Game;

/// <summary>Reports to the tasks what happens in battle.</summary>
public static class XGameTask
{
    /// <summary>The items used since the last section began; true for those that do damage themselves.</summary>
    static readonly OrderedMap<string, bool> use_items = [];

    static List<SBingZhongTable>? troops;                           // cached, because every kill iterates over them

    public static void on_start_section()
    {
        use_items.Clear();
        use_zaiju_on_start();
    }

    public static void use_zaiju_on_start()
    {
        if (XDataMgr.instance.player_shangzhen_zaiju_s.Count > 0) Report(t_use_vehicle);
    }

    public static void on_use_item(string id)
    {
        use_items[id] = XGameConsts.items_causing_damage.Contains(id);
        Report(t_use_item_num, id);
    }

    /// <param name="full">No further soldier fits on the field.</param>
    public static void on_win(bool full)
    {
        if (full) Report(t_win_full_soldier);
        if (!use_items.ContainsValue(true)) Report(t_win_no_attack_ability);
        Report(t_win_by_types_soldier, XDataMgr.instance.player_shangzhen_bing_s.Count.ToString(CultureInfo.InvariantCulture));
        Report(t_win);
        on_win_no_item();
    }

    public static void on_win_no_item()
    {
        foreach (var item in XStaticMgr.instance.GetAllItemTable())
            if (!use_items.ContainsKey(item.id)) Report(t_win_no_item, item.id);
    }

    /// <param name="is_full_bing">No further soldier fits on the field.</param>
    public static void on_kill_jianzhu(string id, bool is_full_bing)
    {
        Report(t_destroy_building, id);
        if (id == XStaticIdS.k_obj_id_base_build)
        {
            Report(t_destroy_base);
            if (is_full_bing) Report(t_destroy_base_full_soldier);
        }
    }

    /// <param name="id">The victim; no task uses it.</param>
    /// <param name="killer_bing">Empty when the killer was not a soldier.</param>
    /// <param name="killer_zaiju">Empty when the killer was not a vehicle.</param>
    /// <param name="damage_type">Of the last hit.</param>
    public static void on_kill_bing(string id, string killer_bing, string killer_zaiju, string damage_type, bool is_on_smoke)
    {
        Report(t_kill_enemy);
        if (is_on_smoke) Report(t_kill_smoke);
        Report(t_kill_by_soldier, killer_bing);
        Report(t_kill_by_damage, damage_type);
        if (killer_zaiju == XStaticIdS.k_obj_id_base_car) Report(t_kill_by_carb);
        else if (killer_zaiju != "")
        {
            Report(t_kill_by_any_vehicle);
            Report(t_kill_by_vehicle, killer_zaiju);
        }
        on_kill_bing_no_bingzhong();
    }

    public static void on_open_box() => Report(t_open_box);
    public static void save() => XTaskManager.instance.save();

    /// <summary>For every troop that the player could have taken along and did not.</summary>
    public static void on_kill_bing_no_bingzhong()
    {
        foreach (var row in troops ??= XStaticMgr.instance.GetAllBingZhong())
            if (XDataMgr.instance.GetBing(row.id) is null or { isActivated: > 0, isShangZhen: 0 }) Report(t_kill_no_soldier, row.id);
    }

    static void Report(string type) => XTaskManager.instance.do_task(type, false, "", false, ["1"]);
    static void Report(string type, string value) => XTaskManager.instance.do_task(type, false, "", false, [value, "1"]);
}
