namespace Convoy.Game;

/// <summary>
/// Changes of the zombie record. Each gives 0 when it was made and -1 when it was refused; a refused one changes nothing.
/// </summary>
public static partial class XZombieController
{
    public static int actionLoadCorpse()
    {
        XZombie.Load();
        return 0;
    }

    public static int actionCreateCorpse()
    {
        PlayerRecord.Renew<XZombie>();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.corpse is not { } record) return -1;
        record.Save();
        return 0;
    }

    /// <summary>Once an hour the rivals get on, once a day the tickets come back. The lobby tries it in every frame.</summary>
    /// <returns>0 when the tickets came back.</returns>
    public static int actionUpdateFreeRes()
    {
        if (XDataMgr.instance.corpse is not { isfirst_sign: not 0 } record) return -1;
        int now = XTime.TimeStamp;
        if (now - record.rank_temp > XShuZhi.k_corpse_refrsh_rank_enmey_time) actionRefrshRankEnemies();
        if (!XTime.IsPassOneDay(record.ticket_temp)) return -1;
        record.ticket_temp = now;
        record.ticket = XShuZhi.k_corpse_def_ticket;
        record.ticket_ad = XShuZhi.k_corpse_ad_ticket;
        return 0;
    }
}
