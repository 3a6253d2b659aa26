namespace Convoy.Game;

/// <summary>The times of the base buildings, in seconds. All arithmetic is in single precision: doubles would round differently.</summary>
public static class X4XBasis
{
    public static bool IsHospital(string id) => id == XStaticIdS.k_basis_yiliao;

    /// <summary>Money for training or treating one troop.</summary>
    public static int GetPrice(SBasisTable sbasis) => IsHospital(sbasis.id) ? sbasis.treat_price : sbasis.build_price;

    /// <summary>Percent of the time left that one speed-up removes.</summary>
    public static int GetSpeedUpPer(SBasisTable sbasis) => IsHospital(sbasis.id) ? sbasis.treat_cd_per : sbasis.build_cd_per;

    /// <summary>The time for one troop. Only barracks get faster with their level.</summary>
    public static int GetCurLvCd(SBasisTable sbasis, SBasisLvTable sbasislv) =>
        IsHospital(sbasis.id) ? sbasis.treat_cd : sbasis.build_cd - Percent(sbasislv.cd_per, sbasis.build_cd);

    /// <param name="num">For a barracks, 0 means the troops of its running order.</param>
    public static int GetBuildTotalTime(SBasisTable sbasis, SBasisLvTable sbasislv, int num)
    {
        if (Find(sbasis.id) is not { } building) return 0;
        if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_build)) return XGameConsts.k_4x_guide_moive_dt;
        if (num == 0 && !IsHospital(sbasis.id)) num = building.train_bings.Total();
        return GetCurLvCd(sbasis, sbasislv) * num;
    }

    /// <summary>The time stamp at which a troop's order ends; 0 when there is none.</summary>
    /// <param name="bing_sid">Empty for the building's last timer.</param>
    public static int GetTrainCd(string bing_sid, string base_id)
    {
        if (Find(base_id)?.cd_timestamp is not { Count: > 0 } timers) return 0;
        return bing_sid == "" ? timers.GetAt(timers.Count - 1).Value : timers.Get(bing_sid, 0);
    }

    /// <summary>The time that one speed-up removes. The hospital goes by its longest treatment.</summary>
    public static int GetSpeedUpCd(SBasisTable sbasis)
    {
        int end = 0;
        if (Find(sbasis.id)?.cd_timestamp is { Count: > 0 } timers)
        {
            if (!IsHospital(sbasis.id)) end = timers.GetAt(0).Value;
            else foreach (var (_, timer) in timers) end = Math.Max(end, timer);
        }
        return Percent(GetSpeedUpPer(sbasis), end - XTime.TimeStamp);
    }

    /// <summary>Null without a record, or for an unknown id.</summary>
    public static X4XBase? Find(string id) => XDataMgr.instance.x4x?.bases.GetValueOrDefault(id);

    static int Percent(int percent, int seconds) => (int)MathF.Ceiling(percent / 100f * seconds);
}
