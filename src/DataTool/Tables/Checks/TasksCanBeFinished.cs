/*
 * Holds each task against its type, its text and its successor, then looks at the chains and at
 * the supply of daily and weekly tasks as a whole. The type row decides how condis is read:
 * condis_num values that narrow the task down, then the goal as the last value. Exists looks the
 * first of them up in the table that belongs to the type.
 */
using System.Globalization;

namespace Convoy.DataTool;

/// <summary>
/// A task asks for something that exists and says so in its text, chains lead to their end, and there are enough tasks for a day and
/// a week.
/// </summary>
sealed class TasksCanBeFinished : IDataCheck
{
    /// <summary>Levels run out, and the base car hardly gets a shot in behind a vehicle.</summary>
    static readonly string[] notRepeatable =
    [
        XTaskStaticS.t_upgrade_any_soldier, XTaskStaticS.t_upgrade_soldier, XTaskStaticS.t_upgrade_any_item, XTaskStaticS.t_upgrade_item,
        XTaskStaticS.t_kill_by_carb,
    ];

    /// <summary>
    /// A task is checked alone in the first loop, while the later checks need the full list,
    /// because they count tasks across rows.
    /// </summary>
    public void Run(Tables tables, Action<object, string> report)
    {
        var tasks = tables.Rows<STaskTable>().ToList();
        foreach (var task in tasks)
        {
            // Without its type row there is no telling what condis should hold, so nothing else
            // about the task is checked.
            if (tables.Find<STaskTypeTable>(task.type) is not { } type) continue;
            string[] values = task.condis.Split(',');
            // For condis "a,50" with condis_num 1, 'a' is the condition and 50 the goal. With
            // condis_num 0 the goal stands alone.
            string need = values[^1];
            // The order matters: values[0] is a condition only if the count is right and
            // condis_num is above 0. The goal comes last, and is a stage id for stage tasks,
            // otherwise a number of plain digits above 0.
            if (values.Length != type.condis_num + 1) report(task, $"condis must contain {type.condis_num + 1} values");
            else if (type.condis_num > 0 && !Exists(tables, type.type, values[0])) report(task, $"condis: there is no '{values[0]}'");
            else if (type.type == XTaskStaticS.t_pass_stage ? tables.Find<SStageTable>(need) == null
                : !long.TryParse(need, NumberStyles.None, CultureInfo.InvariantCulture, out long number) || number == 0)
                report(task, $"condis: '{need}' can't be reached");

            // Texts write a stage with a hyphen, so the goal 1_3 is looked for as 1-3. Other goals
            // hold no underscore and are looked for as they are.
            if (tables.Find<SLangugeTextTable>(task.name) is { } text && need.Replace('_', '-') is var shown
                && (!text.chinese.Contains(shown) || !text.english.Contains(shown)))
                report(task, $"the text '{task.name}' does not contain its number {shown}");
            if (type.type == XTaskStaticS.t_pass_stage && task.isshownum != 0) report(task, "isshownum must be 0 for a stage task");
            if (task.tag != XTaskStaticS.tag_achievement && notRepeatable.Contains(type.type))
                report(task, "a player late in the game could not finish this task again and again");
            // next is the number within the same chain, and 0 ends it. A missing row gives null,
            // which differs from the tag, so one comparison catches both a missing task and one of
            // another set.
            if (task.next != 0 && tables.Find<STaskTable>($"{task.chain_id}_{task.next}")?.tag != task.tag)
                report(task, $"the next task {task.chain_id}_{task.next} is missing in this set");
        }
        // Tasks with a chain_id of 0 stand alone and have no order to check.
        foreach (var chain in tasks.Where(task => task.chain_id > 0).GroupBy(task => task.chain_id))
            if (chain.Count(task => task.sp == 1) != 1 || chain.Count(task => task.next == 0) != 1)
                report(chain.First(), $"chain {chain.Key} needs exactly one first and one last task");

        // One place of the day goes to the chain, hence the minus 1: for 5 daily tasks, 4 single
        // ones and at least one chain task are needed. A table without daily tasks is not
        // reported.
        if (tasks.Find(task => task.tag == XTaskStaticS.tag_daily) is { } daily
            && (tasks.Count(task => task.tag == daily.tag && task.chain_id == 0) < XShuZhi.k_task_daily_num - 1
                || !tasks.Exists(task => task.tag == daily.tag && task.chain_id > 0)))
            report(daily, $"a day needs a chain and {XShuZhi.k_task_daily_num - 1} single tasks");
        if (tasks.Find(task => task.tag == XTaskStaticS.tag_weekly) is { } weekly
            && tasks.Count(task => task.tag == weekly.tag) < XShuZhi.k_task_weekly_num)
            report(weekly, $"a week needs {XShuZhi.k_task_weekly_num} tasks");
    }

    /// <summary>Whether the game can report this value.</summary>
    static bool Exists(Tables tables, string type, string value) => type switch
    {
        XTaskStaticS.t_kill_by_soldier or XTaskStaticS.t_kill_no_soldier or XTaskStaticS.t_upgrade_soldier
            or XTaskStaticS.t_upgrade_soldier_tolv => tables.Find<SBingZhongTable>(value) != null,
        XTaskStaticS.t_win_no_item or XTaskStaticS.t_use_item_num or XTaskStaticS.t_upgrade_item or XTaskStaticS.t_upgrade_item_tolv =>
            tables.Find<SItemTable>(value) != null,
        XTaskStaticS.t_kill_by_damage => tables.Rows<SZiDanTable>().Any(shot => shot.type == value),
        XTaskStaticS.t_destroy_building => tables.Find<SJianZhuTable>(value) != null,
        XTaskStaticS.t_kill_by_vehicle => tables.Find<SZaiJuTable>(value) != null,
        XTaskStaticS.t_open_shop_box => XStaticIdS.k_shop_lottery_goods_ids.Contains(value),
        _ => int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out _),
    };
}
