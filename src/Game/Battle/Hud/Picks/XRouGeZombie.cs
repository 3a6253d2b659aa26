namespace Convoy.Game;

/// <summary>The perk pick before a stage of the zombie mode.</summary>
public static class XRouGeZombie
{
    public static void Open(string stage, Action? back_cb)
    {
        if (XStaticMgr.instance.GetZombieStageTable(stage) is { num: > 0 } row)
            XRouGeUi.Open(row.rouge_show_num, row.rouge_select_num, row.rouge_id_weight_s, step: 0, back_cb, isevent: false);
        else back_cb?.Invoke();
    }
}
