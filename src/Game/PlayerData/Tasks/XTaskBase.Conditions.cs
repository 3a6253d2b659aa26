using System.Globalization;
using static Convoy.Game.XTaskStaticS;

namespace Convoy.Game;

// When a task is finished. A count task adds up reported events; a state task looks at what the player has.
// "condis" is the task's column of that name, "condis_type" and "condis_num" are those of its type.
public abstract partial class XTaskBase
{
    const int k_state_task = 0, k_count_task = 1;       // a task of any other condis_type never progresses

    readonly Dictionary<string, string[]> cache_condis = [];            // split once: every kill is a report

    /// <summary>The number before the "_" of a task's id; 0 for a task outside any chain.</summary>
    public static int getChainId(string id) => (int)Number(id.IndexOf('_') is >= 0 and var cut ? id.AsSpan(0, cut) : id);

    public static bool isChainTask(string id) => getChainId(id) > 0;

    /// <summary>Adds a report to one running count task, if it is what the task asks for.</summary>
    /// <param name="values">The condition values, followed by the amount to add.</param>
    public void on_do_task(int type_id, string condis, ref long count, ref TASKSTATE state, string type, ReadOnlySpan<string> values)
    {
        if (state != TASKSTATE.DOING || XStaticMgr.instance.GetTaskType(type_id) is not { condis_type: k_count_task } kind
            || kind.type != type || values.Length != kind.condis_num + 1) return;
        for (int i = 0; i < kind.condis_num; i++)
            if (values[i] != Condition(condis, i)) return;
        count += Number(values[^1]);
        if (is_task_typecount_fin(kind.condis_type, kind.condis_num, condis, count)) state = TASKSTATE.FIN;
    }

    public bool is_task_typecount_fin(int condis_type, int condis_num, string condis, long count) =>
        condis_type == k_count_task && count >= NeedOfCountTask(condis_num, condis);

    public bool is_task_typestate_is_fin(int condis_type, string condis, int type_id)
    {
        var (_, reached, need) = Measure(condis_type, condis, type_id);
        return reached >= need;
    }

    public long get_task_typestate_curcount(int condis_type, string condis, int type_id) => Measure(condis_type, condis, type_id).shown;

    public long get_task_typestate_needcount(int condis_type, string condis, int type_id) => Measure(condis_type, condis, type_id).need;

    /// <summary>The target of a task of any kind.</summary>
    public long get_task_needcount(int condis_num, int condis_type, string condis, int type_id) => condis_type switch
    {
        k_count_task => NeedOfCountTask(condis_num, condis),
        k_state_task => get_task_typestate_needcount(condis_type, condis, type_id),
        _ => 1,
    };

    long NeedOfCountTask(int condis_num, string condis) => Condition(condis, condis_num) is { Length: > 0 } need ? Number(need) : 1;

    /// <summary>A state task's progress as it is shown, as it counts, and its target.</summary>
    (long shown, long reached, long need) Measure(int condis_type, string condis, int type_id)
    {
        var data = XDataMgr.instance;
        string first = Condition(condis, 0);
        long second = Number(Condition(condis, 1));
        string? type = condis_type == k_state_task ? XStaticMgr.instance.GetTaskType(type_id)?.type : null;
        if (type == t_upgrade_any_quality_soldier)
            return (TroopsOf(Number(first), maxLevel: second).highestLevel, TroopsOf(Number(first)).highestLevel, second);

        var (reached, need) = type switch
        {
            t_pass_chapter => (data.playerChapter?.PassedChapters ?? 0, Number(first)),
            t_pass_stage => (PassedStages(), StagesUpTo(first)),
            t_upgrade_player_tolv => (data.player?.lv ?? 0, Number(first)),
            t_upgrade_item_tolv => (data.GetItem(first)?.lv ?? 0, second),
            t_upgrade_soldier_tolv => (data.GetBing(first)?.lv ?? 0, second),
            t_get_quality_soldier => (TroopsOf(Number(first)).count, second),
            t_done_day_task => (XTaskManager.instance.GetDailyFinCount(), second),
            _ => (0, long.MaxValue),
        };
        return (reached, reached, need);
    }

    /// <summary>"" beyond the last one.</summary>
    string Condition(string condis, int index)
    {
        if (!cache_condis.TryGetValue(condis, out var items)) cache_condis[condis] = items = condis.Split(',');
        return index < items.Length ? items[index] : "";
    }

    static long Number(ReadOnlySpan<char> text) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out long number) ? number : 0;

    /// <summary>The player stays in the last stage when it is won.</summary>
    static int PassedStages() => XDataMgr.instance.playerChapter is not { } at ? 0
        : XChapterController.GetCurPassStageCount() + (at.stage_state == (int)XPlayerChapter.STATE.OVER ? 1 : 0);

    /// <param name="name">chapter_stage</param>
    static long StagesUpTo(string name)
    {
        int cut = name.IndexOf('_');
        if (cut < 0 || !int.TryParse(name.AsSpan(0, cut), out int chapter) || !int.TryParse(name.AsSpan(cut + 1), out int stages))
            return long.MaxValue;
        for (int i = 1; i < chapter; i++) stages += XStaticMgr.instance.GetChapterTable(i)?.stage_num ?? 0;
        return stages;
    }

    /// <summary>The recruited troops of a quality. No LINQ: the task screen asks in every frame.</summary>
    static (int count, int highestLevel) TroopsOf(long quality, long maxLevel = long.MaxValue)
    {
        int count = 0, highestLevel = 0;
        foreach (string id in XDataMgr.instance.playerBingS?.playerbing_s ?? [])
        {
            if (XDataMgr.instance.GetBing(id) is not { isActivated: > 0 } bing) continue;
            if (XStaticMgr.instance.GetSbingzhongTable(id)?.quality != quality) continue;
            count++;
            if (bing.lv <= maxLevel) highestLevel = Math.Max(highestLevel, bing.lv);
        }
        return (count, highestLevel);
    }
}
