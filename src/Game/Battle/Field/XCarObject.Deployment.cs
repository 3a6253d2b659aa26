namespace Convoy.Game;

// Soldiers leave the vehicle one after another. Those whose turn comes while nothing fights wait for the next section.
public sealed partial class XCarObject
{
    readonly record struct car_un_soldier_data(string sid, int lv, bool count_bing_num);

    /// <summary>The delayed calls of the soldiers still inside, and whether each counts against the troop cap.</summary>
    readonly Dictionary<int, bool> listCreatePersonLate = [];

    /// <summary>How many of each kind wait for the next section.</summary>
    readonly OrderedMap<car_un_soldier_data, int> un_soldier_num_s = [];

    /// <summary>Soldiers beyond the number in the troop's row are extra ones.</summary>
    /// <param name="bing_lv">0 for the player's level of the troop.</param>
    public void CreatePerson(XGame game, string sid, int num, int bing_lv, bool count_bing_num)
    {
        int usual = XStaticMgr.instance.GetSbingzhongTable(sid)?.num ?? num;
        var kind = new car_un_soldier_data(sid, bing_lv, count_bing_num);
        for (int i = 0; i < num; i++)
        {
            bool isExNum = i >= usual;
            int later = 0;
            later = this.Later(() =>
            {
                listCreatePersonLate.Remove(later);
                if (game.isOver) un_soldier_num_s[kind] = un_soldier_num_s.Get(kind, 0) + 1;
                else game.AddFightObject(SpawnFightObj(sid, bing_lv, count_bing_num, isExNum));
            }, i * XShuZhi.k_spawn_car_delay);
            listCreatePersonLate[later] = count_bing_num;
        }
    }

    /// <summary>Sends the waiting soldiers out once the battle runs.</summary>
    public void ReCreatePersonS(XGame game)
    {
        if (un_soldier_num_s.Count == 0 || game.isOver) return;
        foreach (var (kind, count) in un_soldier_num_s) CreatePerson(game, kind.sid, count, kind.lv, kind.count_bing_num);
        un_soldier_num_s.Clear();
    }

    /// <summary>One soldier over the ramp; the caller lists him with the battle.</summary>
    public XFightObject? SpawnFightObj(string sid, int lv, bool count_bing_num, bool isExNum)
    {
        if (spawn == null) return null;
        if (lv == 0) lv = XDataMgr.instance.GetBing(sid)?.lv ?? 1;
        return spawn.Spawn(sid, true, lv, spawn.AwayFrom(Node), count_bing_num, 0, isExNum);
    }

    /// <summary>The soldiers still inside never come out, and give their places under the troop cap back.</summary>
    public void CancelCreatePerson()
    {
        foreach (var (later, isCounted) in listCreatePersonLate)
        {
            XLater.Cancel(later);
            if (isCounted) XMainFightUi.instance.Alive()?.BingDeth();
        }
        listCreatePersonLate.Clear();
    }
}
