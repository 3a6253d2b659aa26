namespace Convoy.Game;

// The territory map and its bases.
public sealed partial class XRedPoint
{
    const int k_done = 2;                               // X4XBase.trainIng

    /// <summary>The march queue is idle, or its march has arrived.</summary>
    public bool Is4xNullQueue(int index)
    {
        if (Data.x4x is not { countries.Count: > 0 } territory || index < 0 || index >= territory.queues.Count) return false;
        var queue = territory.queues[index];
        if (queue.state == 0) return true;
        if (territory.countries.GetValueOrDefault(XStaticIdS.k_4x_country_player) is not { } player) return false;
        long now = XTime.TimeStampMs;
        if (queue.behave_type == XStaticIdS.k_4x_queue_type_march)
        {
            foreach (var march in player.marches)
                if (march.ID == queue.ID) return now >= march.arriveTimeMs;
        }
        else
        {
            foreach (var march in player.marchOutposts)
                if (march.ID == queue.ID) return now >= march.arriveTimeMs;
        }
        return false;
    }

    public bool IsMain4xMap()
    {
        for (int i = 0; i < (Data.x4x?.queues.Count ?? 0); i++)
            if (Is4xNullQueue(i)) return true;
        return red_outpost.Count > 0 || isnewrank;
    }

    public bool Is4xNewRank() => isnewrank;

    public bool Is4xBase()
    {
        if (Data.x4x is not { } territory) return false;
        foreach (string id in territory.bases.Keys)
            if (Is4xBaseBuild(id) || IsBaseLvUp(id) || Is4xBaseDone(id) || Is4xBaseFree(id)) return true;
        return false;
    }

    public bool Is4xBaseBuild(string id) => GetBase(id) is { isactive: 1, isunlock: 0 };
    public bool Is4xBaseDone(string id) => GetBase(id) is { trainIng: k_done };

    public bool IsBaseLvUp(string id) =>
        GetBase(id) is { isunlock: 1, trainIng: 0 } base_ && Tables.GetBasislvTable(id, base_.lv + 1) is not null
        && (X4XController.actionCheckLvupBasis(id) == 0 || Data.player is { bq_money_num: > 0 });

    /// <summary>The base could train, or the hospital treat, and the money is there or can be topped up.</summary>
    public bool Is4xBaseFree(string id)
    {
        if (GetBase(id) is not { isunlock: 1, trainIng: 0 } base_ || Tables.GetBasisTable(id) is not { } row) return false;
        bool isHospital = id == XStaticIdS.k_basis_yiliao;
        if (isHospital && base_.train_bings.Count >= base_.bings.Count) return false;
        return Data.player is { } player && (player.money >= (isHospital ? row.treat_price : row.build_price) || player.bq_money_num > 0);
    }

    static X4XBase? GetBase(string id) => Data.x4x?.bases.GetValueOrDefault(id);
}
