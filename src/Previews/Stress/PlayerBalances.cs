/*
 * Reads the loaded records as pairs of a name and an amount, afresh at each enumeration, for two
 * checks. RandomHand.Check goes through All and reports an amount below 0, while
 * PlayerProgress.Now puts Lasting into a dictionary to compare the state before and after a
 * restart. All includes Lasting, so a balance added there enters both checks.
 */
namespace Convoy.Previews;

/// <summary>Everything that the player can spend. Both lists are empty while the records are not loaded.</summary>
public static class PlayerBalances
{
    /// <summary>
    /// Shared because RandomPlaythrough.QuitAndComeBack overwrites the entry of this name with the
    /// default tank when the refill timestamp has changed.
    /// </summary>
    public const string Petrol = "petrol";

    static XDataMgr Data => XDataMgr.instance;

    public static IEnumerable<(string Name, long Amount)> All()
    {
        if (Data is not { isLoading: false, corpse: { } zombie, x4x: { } map }) yield break;
        foreach (var balance in Lasting()) yield return balance;
        // The smaller of the two reveals a negative in either: 2 and -1 give -1.
        yield return ("zombie tickets", Math.Min(zombie.ticket, zombie.ticket_ad));
        // This name repeats for each entry, as does the garrison's, so neither could go into
        // Lasting, whose names become dictionary keys.
        foreach (int troops in map.freebings.Values) yield return ("free troops", troops);
        foreach (int troops in map.countries.Values.SelectMany(country => country.regionsBingNum.Values))
            yield return ("a garrison", troops);
    }

    /// <summary>Those that a restart keeps, though a new day resets the petrol. Each has a name of its own.</summary>
    public static IEnumerable<(string Name, long Amount)> Lasting()
    {
        if (Data is not { isLoading: false, player: { } player, shop: { } shop, talent: { } talent }) yield break;
        yield return ("money", player.money);
        yield return ("diamonds", player.diamond);
        yield return (Petrol, player.qiyou);
        yield return ("ammunition", player.danyao.GetCurSave());
        yield return ("stamina", player.tili.GetCurSave());
        yield return ("PvP tickets", player.ticket.GetCurSave());
        yield return ("second PvP tickets", player.ticket2.GetCurSave());
        yield return ("troop box keys", shop.bing_box_key);
        yield return ("advanced troop box keys", shop.bing_box_key2);
        yield return ("equipment box keys", shop.equip_box_key);
        yield return ("advanced equipment box keys", shop.equip_box_key2);
        yield return ("talent stones 1", talent.talent_stone);
        yield return ("talent stones 2", talent.talent_stone2);
        yield return ("talent stones 3", talent.talent_stone3);
        yield return ("blueprints", Data.playerItemS!.suipian);
        foreach (var (slot, tokens) in Data.equip!.equips_pos_token) yield return ($"tokens of equipment slot {slot}", tokens);
        // The sid keeps the names apart; two equal names would make ToDictionary in
        // PlayerProgress.Now throw.
        foreach (var troop in Data.bing_s.Values) yield return ($"fragments of troop {troop.sid}", troop.suipian);
        foreach (var vehicle in Data.zaiju_s.Values) yield return ($"fragments of vehicle {vehicle.sid}", vehicle.suipian);
    }
}
