namespace Convoy.Game;

// Fights that are decided by numbers alone: the attacker wins with more troops than the garrison, and the difference stays there.
public static partial class X4XController
{
    /// <param name="bings_hurt_add">The losses that reached the hospital, by troop id.</param>
    public readonly record struct dataPvpRetPlayer(int ret, bool is_win, OrderedMap<string, int> bings_hurt_add);

    /// <summary>Resolves an AI march that has arrived. The caller removes the march.</summary>
    public static int actionAutoFightAI(X4XMarch march, bool isSave, bool isDraw) =>
        OwnerOf(march.to) is null ? actionDoPveAI(march, isSave, isDraw) : actionDoPvpAI(march, isSave, isDraw);

    /// <summary>Against an unoccupied region. An attack that fails costs nothing: the troops return.</summary>
    public static int actionDoPveAI(X4XMarch march, bool isSave, bool isDraw)
    {
        if (Record is not { } map || Tables.Get4XRegionTable(march.to) is not { } region) return -1;
        int survivors = march.bings.Total() - region.bing_num;
        if (survivors > 0) Conquer(k_no_owner, march.owner, march.to, survivors, isDraw);
        else
        {
            Country(march.owner)?.AddMainRegionBingS(march.bings);
            if (isDraw) view?.DrawCountryViewMsg(march.from);
        }
        return Done(map, isSave);
    }

    /// <summary>Against a region of the player or of another AI country.</summary>
    public static int actionDoPvpAI(X4XMarch march, bool isSave, bool isDraw)
    {
        if (Record is not { } map || OwnerOf(march.to) is not { } defender) return -1;
        int survivors = march.bings.Total() - defender.RegionBingNum(march.to);
        if (survivors > 0) Conquer(defender.id, march.owner, march.to, survivors, isDraw);
        else
        {
            defender.regionsBingNum[march.to] = -survivors;
            if (isDraw) view?.DrawCountryViewMsg(march.from);
            if (isDraw) view?.DrawCountryViewMsg(march.to);
        }
        return Done(map, isSave);
    }

    /// <summary>The player against a region of an AI country. Ends the march; losses go to the hospital while it has room.</summary>
    public static dataPvpRetPlayer acitonDoPvpPlayer(X4XMarch march)
    {
        if (OwnerOf(march.to) is not { } defender) return new(-1, false, []);
        int garrison = defender.RegionBingNum(march.to), survivors = march.bings.Total() - garrison;
        bool isWin = survivors > 0;
        if (isWin) actionOccupyRegion(defender.id, march.owner, march.to, survivors);
        else defender.regionsBingNum[march.to] = -survivors;

        var losses = isWin ? DealInTurn(march.bings, _ => garrison-- > 0) : march.bings;
        var wounded = DealInTurn(losses, bing => actionAddHurtBing(bing, 1) == 0);
        actionRemoveMarch(k_player, march.to, true);
        return new(0, isWin, wounded);
    }

    /// <summary>Takes one troop of each id in turn, until all are taken or <paramref name="tryTake"/> refuses one.</summary>
    static OrderedMap<string, int> DealInTurn(OrderedMap<string, int> troops, Func<string, bool> tryTake)
    {
        OrderedMap<string, int> taken = [];
        int rounds = troops.Values.DefaultIfEmpty().Max();
        for (int round = 0; round < rounds; round++)
            foreach (var (bing, num) in troops)
            {
                if (round >= num) continue;
                if (!tryTake(bing)) return taken;
                taken.Increase(bing, 1);
            }
        return taken;
    }

    static bool Conquer(string old_owner, string new_owner, string region, int garrison, bool isDraw)
    {
        if (actionOccupyRegion(old_owner, new_owner, region, garrison) != 0) return false;
        view?.SetRegionOwner(region, new_owner, isDraw);
        return true;
    }
}
