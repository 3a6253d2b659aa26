/*
 * Flattens what the player owns and has reached into one dictionary of numbers, so that two
 * moments can be compared name by name. RandomPlaythrough.QuitAndComeBack takes Now before it
 * quits and again after the restart, and a single entry from Changes ends the run with a fault.
 * Now joins the balances with the three lists below, so names must differ across all four, or
 * ToDictionary throws. A value added here must therefore survive a restart up to two days later.
 */
namespace Convoy.Previews;

/// <summary>The player's currencies, levels and progress by name: what he must find again after a restart.</summary>
public static class PlayerProgress
{
    static XDataMgr Data => XDataMgr.instance;

    /// <summary>Needs a game that has finished loading.</summary>
    public static Dictionary<string, long> Now() =>
        PlayerBalances.Lasting().Concat(Army()).Concat(Campaign()).Concat(Claims()).ToDictionary();

    /// <summary>Such as "money from 700 to 0". A missing name counts as 0.</summary>
    public static List<string> Changes(Dictionary<string, long> before, Dictionary<string, long> after) =>
    [
        .. before.Keys.Union(after.Keys)
            .Where(name => before.GetValueOrDefault(name) != after.GetValueOrDefault(name))
            .Select(name => $"{name} from {before.GetValueOrDefault(name)} to {after.GetValueOrDefault(name)}"),
    ];

    /// <summary>
    /// Reads the records without testing for them, whereas PlayerBalances.Lasting yields nothing
    /// while they load; this is why Now needs a loaded game.
    /// </summary>
    static IEnumerable<(string, long)> Army()
    {
        yield return ("line-up size", Data.playerBingS!.shangzhen_bing_count);
        foreach (var (id, troop) in Data.bing_s)
        {
            yield return ($"troop {id} unlocked", troop.isUnlocked);
            // The flag as a factor hides the level until it is set: 0 times level 1 gives 0.
            yield return ($"level of troop {id}", troop.isActivated * troop.lv);
            yield return ($"equipment of troop {id}", troop.equips.Count);
        }
        // The slot is part of the name, so a troop moved from slot 1 to slot 2 shows as two
        // changes, one from 1 to 0 and one from 0 to 1.
        foreach (var (slot, troop) in Data.player_shangzhen_bing_s) yield return ($"troop {troop.sid} in slot {slot}", 1);
        foreach (var (id, vehicle) in Data.zaiju_s) yield return ($"level of vehicle {id}", vehicle.isunlock * vehicle.lv);
        foreach (var (id, item) in Data.item_s) yield return ($"level of item {id}", item.isUnlocked * item.lv);
        foreach (var (id, piece) in Data.equip!.equips) yield return ($"level of equipment {id}", piece.lv);
        yield return ("talents", Data.talent!.unlock_talent_ids.Count);
    }

    static IEnumerable<(string, long)> Campaign()
    {
        var at = Data.playerChapter!;
        yield return ("player level", Data.player!.lv);
        yield return ("experience", Data.player.exp);
        yield return ("chapter", at.chapter);
        yield return ("stage", at.stage);
        yield return ("section", at.section);
        yield return ("defeats", at.cur_stage_lose_count);
        yield return ("PvP points", Data.pvp!.point);
        yield return ("best zombie stage", Data.corpse!.best_stage);
        yield return ("cleared zombie stages", Data.corpse.pass_stage);
        foreach (string name in (string[])[XGameConsts.k_turn_on_patrol, XGameConsts.k_turn_on_shop, XGameConsts.k_turn_on_junying])
            yield return ($"switch {name}", XTurnOn.GetInt(name));
    }

    /// <summary>
    /// Collections enter as a count or a sum, since a name holds one number: award values of 1, 0
    /// and 1 give 2.
    /// </summary>
    static IEnumerable<(string, long)> Claims()
    {
        yield return ("next sign-in day", Data.player!.signin_next_id);
        yield return ("gift codes", Data.player.cdkeyids.Count);
        yield return ("next chapter reward", Data.playerChapter!.chapter_show_reward);
        yield return ("chapter packs on offer", Data.shop!.chapter_award.Count);
        yield return ("chapter packs taken", Data.shop.buy_chapters.Count);
        yield return ("next event gift", Data.playerActionGift!.gift_index);
        yield return ("PvP awards taken", Data.pvp!.dan_award.Values.Sum());
        yield return ("zombie milestones taken", Data.corpse!.getted_stage_award.Count);
    }
}
