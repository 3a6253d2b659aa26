namespace Convoy.Previews;

/// <summary>Everything that the player can spend.</summary>
public static class PlayerBalances
{
    /// <summary>Empty while the records are not loaded.</summary>
    public static IEnumerable<(string Name, long Amount)> All()
    {
        var data = XDataMgr.instance;
        if (data is not { isLoading: false, player: { } player, shop: { } shop, talent: { } talent, corpse: { } zombie }) yield break;
        yield return ("money", player.money);
        yield return ("diamonds", player.diamond);
        yield return ("petrol", player.qiyou);
        yield return ("ammunition", player.danyao.GetCurSave());
        yield return ("stamina", player.tili.GetCurSave());
        yield return ("PvP tickets", Math.Min(player.ticket.GetCurSave(), player.ticket2.GetCurSave()));
        yield return ("zombie tickets", Math.Min(zombie.ticket, zombie.ticket_ad));
        yield return ("troop box keys", Math.Min(shop.bing_box_key, shop.bing_box_key2));
        yield return ("equipment box keys", Math.Min(shop.equip_box_key, shop.equip_box_key2));
        yield return ("talent stones", Math.Min(talent.talent_stone, Math.Min(talent.talent_stone2, talent.talent_stone3)));
        yield return ("blueprints", data.playerItemS!.suipian);
        foreach (long tokens in data.equip!.equips_pos_token.Values) yield return ("equipment tokens", tokens);
        foreach (var troop in data.bing_s.Values) yield return ("troop fragments", troop.suipian);
        foreach (var vehicle in data.zaiju_s.Values) yield return ("vehicle fragments", vehicle.suipian);
        foreach (int troops in data.x4x!.freebings.Values) yield return ("free troops", troops);
        foreach (int troops in data.x4x.countries.Values.SelectMany(country => country.regionsBingNum.Values)) yield return ("a garrison", troops);
    }
}
