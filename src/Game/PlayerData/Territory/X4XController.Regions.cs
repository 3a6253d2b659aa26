namespace Convoy.Game;

// Who holds which region, and who is on his way there.
public static partial class X4XController
{
    /// <summary>A region changes hands, with the troops that hold it from now on.</summary>
    /// <param name="old_owner">XStaticIdS.K_4x_country_no_owner when nobody held it.</param>
    public static int actionOccupyRegion(string old_owner, string new_owner, string region, int bing_num)
    {
        if (XDataMgr.instance.x4x is not { } map || map.countries.GetValueOrDefault(new_owner) is not { } owner || owner.regions.Contains(region)) return -1;
        if (old_owner != XStaticIdS.K_4x_country_no_owner)
        {
            if (map.countries.GetValueOrDefault(old_owner) is not { } loser) return -1;
            loser.regions.Remove(region);
            loser.regionsBingNum.Remove(region);
        }
        owner.regions.Add(region);
        owner.regionsBingNum[region] = bing_num;
        return Done(map, true);
    }

    /// <summary>Ends the country's march to a region.</summary>
    public static int actionRemoveMarch(string country, string to, bool isSave)
    {
        if (XDataMgr.instance.x4x is not { } map || map.countries.GetValueOrDefault(country) is not { } owner) return -1;
        int index = owner.marches.FindIndex(march => march.to == to);
        if (index >= 0) owner.marches.RemoveAt(index);
        return Done(map, isSave);
    }
}
