namespace Convoy.Game;

// The line-up of the mode. The main one stands in while it is empty, without the troop that only calls others.
public static partial class XZombieController
{
    /// <summary>Troop ids by slot; null without a record.</summary>
    public static OrderedMap<int, string>? GetShangZhenBingS()
    {
        if (XDataMgr.instance.corpse is not { } record) return null;
        OrderedMap<int, string> line_up = [];
        foreach (var (pos, id) in record.bings_zhenrong.Count > 0 ? record.bings_zhenrong : MainLineUp())
            if (id != "") line_up[pos] = id;
        return line_up;
    }

    /// <summary>Takes the main line-up over.</summary>
    public static void actionAddDefBing()
    {
        if (XDataMgr.instance.corpse is not { } record) return;
        record.bings_zhenrong.Clear();
        foreach (var (pos, id) in MainLineUp()) record.bings_zhenrong[pos] = id;
        record.Save();
    }

    /// <summary>Puts a troop into a slot.</summary>
    public static int actionShangZhen(int pos, string bing_id)
    {
        if (XDataMgr.instance.corpse is not { } record) return -1;
        if (record.bings_zhenrong.Count == 0) actionAddDefBing();
        record.bings_zhenrong[pos] = bing_id;
        record.Save();
        return 0;
    }

    /// <summary>Empties a slot. The last troop has to stay.</summary>
    public static int actionXieXia(int pos)
    {
        if (XDataMgr.instance.corpse is not { } record || GetShangZhenBingS()!.Count < 2) return -1;
        if (record.bings_zhenrong.Count == 0) actionAddDefBing();
        if (record.bings_zhenrong.ContainsKey(pos)) record.bings_zhenrong[pos] = "";
        record.Save();
        return 0;
    }

    /// <summary>The mean level of the line-up; 0 when it is empty.</summary>
    public static int GetZhenRongAverageLv()
    {
        if (GetShangZhenBingS() is not { Count: > 0 } line_up) return 0;
        int sum = line_up.Values.Sum(id => XDataMgr.instance.GetBing(id)?.lv ?? 1);
        return (int)MathF.Round((float)sum / line_up.Count);         // a half goes to the even neighbour
    }

    /// <summary>How much stronger the zombies of the running battle are for a strong line-up.</summary>
    public static float GetIntensityPlus()
    {
        if (XGameZombie.instance == null) return 1;
        int above = XGameZombie.instance.ZhenRongAverageLv - XShuZhi.k_corpse_zombie_intensity_plus_average_lv;
        return above < 1 ? 1 : XShuZhi.k_corpse_zombie_intensity_plus_constant_1 * MathF.Log(above) + XShuZhi.k_corpse_zombie_intensity_plus_constant_2;
    }

    static OrderedMap<int, string> MainLineUp()
    {
        OrderedMap<int, string> line_up = [];
        foreach (var (pos, bing) in XDataMgr.instance.player_shangzhen_bing_s)
            if (bing.sid != XStaticIdS.k_obj_id_yuanlao_man) line_up[pos] = bing.sid;
        return line_up;
    }
}
