namespace Convoy.Game;

/// <summary>The line-up of PvP or of the zombie mode, so that screens can edit either. The mode's controller saves each change.</summary>
/// <param name="Troops">Troop ids by slot; only the filled slots are in it.</param>
/// <param name="Put">Fills a slot; returns 0, or -1 when refused.</param>
/// <param name="Remove">Empties a slot; returns 0, or -1 for the last troop.</param>
/// <param name="Banned">Troops that are not offered.</param>
public sealed record ModeLineUp(
    Func<OrderedMap<int, string>> Troops, Func<int, string, int> Put, Func<int, int> Remove, string EmptySlotBadge, string[] Banned)
{
    public const int k_slots = 4;

    public static ModeLineUp Pvp => new(
        XDataMgr.instance.GetPvpShangZhenBingS, XPvpController.actionShangZhen, XPvpController.actionXieXia, XRedPoint.k_pvp_null_slot, []);

    public static ModeLineUp Zombie => new(
        () => XZombieController.GetShangZhenBingS() ?? [], XZombieController.actionShangZhen, XZombieController.actionXieXia,
        XRedPoint.k_zombie_null_slot, XShuZhi.k_corpse_fight_ban_bings);
}
