/*
 * Answers the badges of the territory: free march queues, news on the map, and bases that can be
 * built, improved, collected from or put to work. IsMain4xMap and Is4xBase sum up a whole screen
 * by running the single checks over all queues or bases and stopping at the first hit. Base checks
 * fetch the base through X4XBasis.Find and tell its situation from isactive, isunlock and
 * trainIng.
 */
namespace Convoy.Game;

// The territory map and its bases.
public sealed partial class XRedPoint
{
    /// <summary>The march queue is idle, or its march has arrived.</summary>
    public bool Is4xNullQueue(int index)
    {
        // Without countries no queue counts as free. The range check also catches the -1 that
        // Number gives for unreadable text.
        if (Data.x4x is not { countries.Count: > 0 } territory || index < 0 || index >= territory.queues.Count) return false;
        var queue = territory.queues[index];
        return queue.IsIdle || territory.Player?.FindJourney(queue.ID) is { HasArrived: true };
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

    public bool Is4xBaseBuild(string id) => X4XBasis.Find(id) is { isactive: 1, isunlock: 0 };
    public bool Is4xBaseDone(string id) => X4XBasis.Find(id) is { trainIng: X4XBase.k_finished };

    /// <summary>
    /// The base must be unlocked, not training, and have a further level. A remaining top-up is
    /// enough even if actionCheckLvupBasis refuses.
    /// </summary>
    public bool IsBaseLvUp(string id) =>
        X4XBasis.Find(id) is { isunlock: 1, trainIng: 0 } base_ && Tables.GetBasislvTable(id, base_.lv + 1) is not null
        && (X4XController.actionCheckLvupBasis(id) == 0 || Data.player is { bq_money_num: > 0 });

    /// <summary>The base could train, or the hospital treat, and the player has the money or can top it up.</summary>
    public bool Is4xBaseFree(string id)
    {
        if (X4XBasis.Find(id) is not { isunlock: 1, trainIng: 0 } base_ || Tables.GetBasisTable(id) is not { } row) return false;
        bool isHospital = id == XStaticIdS.k_basis_yiliao;
        // The hospital has work only while bings outnumber train_bings: with 3 and 3 the dot stays
        // off, with 3 and 2 the price decides.
        if (isHospital && base_.train_bings.Count >= base_.bings.Count) return false;
        return Data.player is { } player && (player.money >= X4XBasis.GetPrice(row) || player.bq_money_num > 0);
    }
}
