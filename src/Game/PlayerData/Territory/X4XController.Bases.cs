namespace Convoy.Game;

// The player's buildings, and the free troops at home.
public static partial class X4XController
{
    /// <param name="num">The troops that were collected.</param>
    public readonly record struct dataBaseDone(int ret, int num);

    static long Money => XDataMgr.instance.player?.money ?? -1;

    public static int actionAddFreeBing(string bing_id, int num)
    {
        if (Record is not { } map || num > Balance.k_most_troops - map.freebings.Get(bing_id, 0)) return -1;
        map.freebings.Increase(bing_id, num);
        return Done(map, true);
    }

    /// <summary>Never goes below 0.</summary>
    public static int actionRemoveFreeBing(string sid, int num, bool isSave)
    {
        if (Record is not { } map) return -1;
        if (map.freebings.TryGetValue(sid, out int count)) map.freebings[sid] = Math.Max(0, count - num);
        return Done(map, isSave);
    }

    public static int acitonGetFreeBingAllNum() => Record?.freebings.Total() ?? 0;

    // A building goes from a ruin to an activated site, is built at level 1, and then rises one level at a time.

    public static int actionUnlockBase(string sid) => X4XBasis.Find(sid) is { isactive: <= 1 } ? actionActiveBasis(sid) : -1;

    public static int actionActiveBasis(string sid)
    {
        if (X4XBasis.Find(sid) is not { } building) return -1;
        building.isactive = 1;
        return actionBigSave();
    }

    public static int actionCheckUnlockBasis(string sid) => X4XBasis.Find(sid) is { isactive: >= 1 } ? 0 : -1;

    /// <returns>1 for an activated site, 2 for a built building, otherwise -1.</returns>
    public static int actionGetUnlockBasisState(string sid) =>
        X4XBasis.Find(sid) is { isactive: 1, isunlock: 0 or 1 } building ? building.isunlock + 1 : -1;

    /// <summary>Builds an activated site for the cost of level 1.</summary>
    public static int actionUnlockBasis(string sid)
    {
        if (X4XBasis.Find(sid) is not { isactive: >= 1, isunlock: not 1 } building || Tables.GetBasislvTable(sid, 1) is not { } level) return -1;
        if (!Spend(level.cost)) return -1;
        building.lv = building.isunlock = 1;
        return actionBigSave();
    }

    /// <param name="isforce">Free of charge.</param>
    public static int actionLvUpBasis(string sid, bool isforce)
    {
        if (X4XBasis.Find(sid) is not { } building || LevelRow(sid) is not { } level) return -1;
        if (Tables.GetBasislvTable(sid, building.lv + 1) is null || !isforce && !Spend(level.cost)) return -1;
        building.lv++;
        return actionBigSave();
    }

    /// <summary>Raises an idle building by up to that many levels, free of charge. Refused when it gains none.</summary>
    public static int gmLvUpBasis(string sid, int levels)
    {
        if (X4XBasis.Find(sid) is not { trainIng: X4XBase.k_idle }) return -1;
        int gained = 0;
        while (gained < levels && actionLvUpBasis(sid, true) == 0) gained++;
        return gained > 0 ? 0 : -1;
    }

    /// <summary>0 when the money covers the cost of the building's level.</summary>
    public static int actionCheckLvupBasis(string sid) => Money >= LevelRow(sid)?.cost ? 0 : -1;

    // An order runs, finishes and is collected. A barracks ignores the bing_id arguments: it trains its own troop.

    /// <summary>0 when the money covers an order of that many troops.</summary>
    public static int actionCheckBasisBuild(string sid, int num) =>
        FindOrder(sid, "") is { } order && Money >= (long)num * X4XBasis.GetPrice(order.Row) ? 0 : -1;

    /// <summary>Pays for an order and starts it. A running timer of the same troop is replaced.</summary>
    public static int actionBasisBuild(string sid, int num, string bing_id)
    {
        if (FindOrder(sid, bing_id) is not var (building, row, troop) || LevelRow(sid) is not { } level) return -1;
        if (!Spend((long)num * X4XBasis.GetPrice(row))) return -1;
        building.cd_timestamp[troop] = XTime.TimeStamp + X4XBasis.GetBuildTotalTime(row, level, num);
        building.train_bings.Increase(troop, num);
        building.trainIng = X4XBase.k_running;
        return actionBigSave();
    }

    public static int actionBasisBuildSpeedUp(string sid, string bing_id)
    {
        if (FindOrder(sid, bing_id) is not var (building, row, troop)) return -1;
        if (building.cd_timestamp.TryGetValue(troop, out int end))
        {
            if (end < XTime.TimeStamp) return -1;
            building.cd_timestamp[troop] = end - X4XBasis.GetSpeedUpCd(row);
        }
        return actionBigSave();
    }

    /// <summary>0 when the troop has no timer, or its time is up.</summary>
    public static int actionCheckBasisBuildDone(string sid, string bing_id) =>
        FindOrder(sid, bing_id) is { IsDue: true } ? 0 : -1;

    /// <summary>Marks an order finished; the hospital is finished with its last troop. Does not save.</summary>
    public static int actionBasisBuildDone(string sid, string bing_id)
    {
        if (FindOrder(sid, bing_id) is not (var building, _, var troop) { IsDue: true }) return -1;
        if (!X4XBasis.IsHospital(sid) || building.cd_timestamp.Count <= 1) building.trainIng = X4XBase.k_finished;
        building.cd_timestamp.Remove(troop);
        return 0;
    }

    /// <summary>Marks every order finished whose time is up.</summary>
    public static int actionAllBasisBuildDone()
    {
        if (X4XBasis.Find(XStaticIdS.k_basis_yiliao) is not { } hospital) return -1;
        foreach (string sid in X4X.k_barracks)
            if (X4XBasis.Find(sid) is { trainIng: not X4XBase.k_idle }) actionBasisBuildDone(sid, "");
        foreach (var (troop, _) in hospital.train_bings)
            if (X4XBasis.GetTrainCd(troop, hospital.id) > 0) actionBasisBuildDone(hospital.id, troop);
        return 0;
    }

    /// <summary>Moves the troops of a finished order to the free troops.</summary>
    public static dataBaseDone actionBasisBuildOver(string sid, string bing_id)
    {
        if (Record is not { } map || FindOrder(sid, bing_id) is not { IsDue: true, Building: var building }) return new(-1, 0);
        int total = building.train_bings.Total();
        AddFreeTroops(map, building.train_bings);
        foreach (var (troop, num) in building.train_bings)
            if (building.bings.ContainsKey(troop) && (building.bings[troop] -= num) <= 0) building.bings.Remove(troop);
        building.train_bings.Clear();
        building.trainIng = X4XBase.k_idle;
        return new(Done(map, true), total);
    }

    /// <summary>Collects the building's order if all of it is finished, so that it can take the next one.</summary>
    /// <returns>The troops that were collected.</returns>
    public static int actionCollectBasis(string sid)
    {
        actionAllBasisBuildDone();
        return X4XBasis.Find(sid) is { trainIng: X4XBase.k_finished } ? actionBasisBuildOver(sid, "").num : 0;
    }

    /// <summary>Sends wounded troops to the hospital, as many as fit. Refused when none do.</summary>
    public static int actionAddHurtBing(string sid, int num)
    {
        if (X4XBasis.Find(XStaticIdS.k_basis_yiliao) is not { } hospital || LevelRow(hospital.id) is not { } level) return -1;
        int admitted = Math.Min(num, level.bing_num - hospital.bings.Total());
        if (admitted < 1) return -1;
        hospital.bings.Increase(sid, admitted);
        return actionBigSave();
    }

    /// <summary>The row of the building's present level; null until it is built.</summary>
    public static SBasisLvTable? LevelRow(string sid) => X4XBasis.Find(sid) is { } building ? Tables.GetBasislvTable(sid, building.lv) : null;

    static Order? FindOrder(string sid, string bing_id) =>
        X4XBasis.Find(sid) is { } building && Tables.GetBasisTable(sid) is { } row
            ? new Order(building, row, X4XBasis.IsHospital(sid) ? bing_id : row.bing_id) : null;

    static bool Spend(long money) => money > 0 && XPlayerController.actionMoney(-money, true) == 0;

    static void AddFreeTroops(X4X map, OrderedMap<string, int> troops)
    {
        foreach (var (bing, num) in troops) map.freebings.Increase(bing, num);
    }

    readonly record struct Order(X4XBase Building, SBasisTable Row, string Troop)
    {
        public bool IsDue => XTime.TimeStamp >= Building.cd_timestamp.Get(Troop, 0);
    }
}
