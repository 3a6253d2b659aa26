namespace Convoy.Game;

// The waves of soldiers that barracks and the main base send out for as long as they stand.
public sealed partial class XBuildObjectAI
{
    // Ids of delayed calls: the next wave, and the soldiers of waves that have begun.
    int createPersonLate;
    readonly List<int> createPersonQueueLateS = [];

    /// <summary>Spawns soldiers, one per second.</summary> <param name="bing_lv">0 for the level that the building's own level gives
    /// them.</param> <param name="count_bing_num">Whether they count against the limit of enemy soldiers.</param>
    public void CreatePersonQueue(int spawn_build_num, string soldier_id, int bing_lv, bool count_bing_num)
    {
        for (int i = 0; i < spawn_build_num; i++)
        {
            int id = 0;
            id = this.Later(() =>
            {
                createPersonQueueLateS.Remove(id);
                if (BattleController.Current.Alive() is not { isOver: false } battle) return;
                if (build.SpawnFightObj(soldier_id, bing_lv, count_bing_num) is { } soldier) battle.AddFightObject(soldier);
            }, i * XShuZhi.k_spawn_build_onece_delay);
            createPersonQueueLateS.Add(id);
        }
    }

    public void CancelCreatePerson()
    {
        foreach (int id in createPersonQueueLateS) XLater.Cancel(id);
        createPersonQueueLateS.Clear();
        XLater.Cancel(createPersonLate);
        createPersonLate = 0;
    }

    void ScheduleWave()
    {
        if (XStaticMgr.instance.GetSbingzhongTable(build.soldier_id) is not { build_cd: > 0 } troop) return;
        float interval = troop.build_cd;
        if (build.Is(XStaticIdS.k_obj_id_base_build) && XStaticMgr.instance.GetJianZhuLv(build.sdata.id, build.lv) is { } level)
            interval /= 1 + level.zaobingjiasu / 100;
        const float jitter = XShuZhi.k_spawn_zhujidi_delay_offset;
        createPersonLate = this.Later(() =>
        {
            CreatePersonQueue(troop.num, troop.id, bing_lv: 0, count_bing_num: true);
            ScheduleWave();
        }, XShaiZi.Range((1 - jitter) * interval, (1 + jitter) * interval));
    }
}
